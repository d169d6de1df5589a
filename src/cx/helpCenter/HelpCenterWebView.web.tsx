import { getText } from '@/localisation/i18nFacade';
import type { HelpCenterWebViewProps } from './HelpCenterWebView';

/** A browser has the customer's session already, and lets nobody follow the links in a frame. */
export const HelpCenterWebView = ({ helpCenterUrl }: HelpCenterWebViewProps) => (
  <iframe
    src={helpCenterUrl}
    title={getText('cx_helpcenter_header_title')}
    style={{ flex: 1, width: '100%', border: 0 }}
  />
);
