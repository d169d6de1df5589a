import { type ComponentType, createContext, forwardRef, use } from 'react';
import { copyStatics } from '@/platform/copyStatics';

type SmartKeyParams = Record<string, string | number | null | undefined>;

interface Translator {
  t: (key: string, params?: SmartKeyParams) => string;
}

export interface SmartKeyContextValue {
  /** Texts that are seen. */
  i18n: Translator;
  /** Texts that are read aloud. */
  a11y: Translator;
  /** Automation drives the screens, and finds a control by its bare key too. */
  isDev: boolean;
}

export interface WithSmartKeyProps {
  /** A text key, or one for each of several properties. */
  smartKey?: string | Record<string, string>;
  smartKeyParams?: SmartKeyParams;
}

const keyAsText: Translator = { t: (key) => key };

const SmartKeyContext = createContext<SmartKeyContextValue>({
  i18n: keyAsText,
  a11y: keyAsText,
  isDev: false,
});

export const SmartKeyProvider = SmartKeyContext.Provider;
export const SmartKeyConsumer = SmartKeyContext.Consumer;

type ControlProps = Record<string, unknown>;

/** The properties of a control, those that the caller left out filled by its smart key. */
function resolveSmartKey(
  { smartKey = '', smartKeyParams, ...own }: WithSmartKeyProps & ControlProps,
  textName: string | undefined,
  { i18n, a11y, isDev }: SmartKeyContextValue,
): ControlProps {
  const fill = (name: string, value: string) => {
    if (own[name] === undefined) own[name] = value;
  };
  const identifyBy = (key: string) => {
    fill('testID', key);
    // A bare key read aloud helps nobody.
    const label = a11y.t(key, smartKeyParams);
    if (label !== key || isDev) fill('accessibilityLabel', label);
  };

  if (typeof smartKey !== 'string') {
    const { accessibilityLabel, ...textKeys } = smartKey;
    for (const name in textKeys) fill(name, i18n.t(textKeys[name], smartKeyParams));
    if (accessibilityLabel) identifyBy(accessibilityLabel);
  } else if (textName && own[textName] === undefined) {
    fill(textName, i18n.t(smartKey, smartKeyParams));
    fill('testID', smartKey);
  } else {
    identifyBy(smartKey);
  }
  return own;
}

interface SmartKeyStatics {
  /** The property that carries the control's text. Of several, a single key fills the first. */
  smartKeyName?: string | readonly string[];
}

/** Lets a control take a text key in place of its text. */
export function withSmartKey<Props extends object, Statics extends object>(
  Component: ComponentType<Props> & Statics,
) {
  const Control = Component as ComponentType<ControlProps>;
  const [textName] = [(Component as SmartKeyStatics).smartKeyName].flat();

  const SmartKeyControl = forwardRef<unknown, Props & WithSmartKeyProps>((props, ref) => {
    // Most controls come without a key, and cost no more than this.
    const given = props as WithSmartKeyProps & ControlProps;
    const own = given.smartKey ? resolveSmartKey(given, textName, use(SmartKeyContext)) : given;
    return ref ? <Control {...own} ref={ref} /> : <Control {...own} />;
  });
  return copyStatics(SmartKeyControl, Component as Statics);
}

/** The same for the text control, whose text is its children. */
export const withTextSmartKey = withSmartKey;
