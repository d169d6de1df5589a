import type { PropsWithChildren } from 'react';
import { SmartKeyProvider } from '@/kits/znk';
import { findText } from '@/localisation/i18nFacade';

interface SmartKeyTextsProps {
  /** Automation drives the screens, and finds a control by its bare key too. */
  isAutomated?: boolean;
}

/** Gives the controls inside the texts of their smart keys, in the user's language. */
export const SmartKeyTexts = ({
  isAutomated = false,
  children,
}: PropsWithChildren<SmartKeyTextsProps>) => (
  <SmartKeyProvider value={isAutomated ? automated : usual}>{children}</SmartKeyProvider>
);

const texts = { t: findText };
const usual = { i18n: texts, a11y: texts, isDev: false };
const automated = { ...usual, isDev: true };
