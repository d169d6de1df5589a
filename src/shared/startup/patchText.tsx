import type { ComponentType } from 'react';
import type { TextInputProps, TextProps } from 'react-native';
import { getLanguage } from '@/localisation/i18nFacade';
import { copyStatics } from '@/platform/copyStatics';
import { isAndroid, isiOS, isWeb } from '@/platform/operatingSystem';
import { textHabits } from './textHabits';

const karvel = { fontFamily: 'karvel' };
const karvelText = { fontFamily: 'Karvel Text' };
const karvelThai = { fontFamily: 'Karvel Thai' };

/** For letters that are drawn by other means than a text of the runtime. */
export function brandTypeface(language: string) {
  if (isWeb()) return undefined;
  if (isAndroid()) return karvel;
  return language === 'th' ? karvelThai : karvelText;
}

const fixedSize = { allowFontScaling: false };

/** The same component in the brand's typeface, whatever its style asks for, and with the habits of the platform. */
function withBrandLook<Props>(Original: ComponentType<Props>): ComponentType<Props> {
  const Component = Original as ComponentType<TextProps>;
  function BrandText({ style, ...props }: TextProps) {
    const language = getLanguage();
    const habits = textHabits(language, props);
    return (
      <Component
        {...props}
        {...(isiOS() && fixedSize)}
        {...habits}
        style={[habits?.style, style, brandTypeface(language)]}
      />
    );
  }
  return copyStatics(BrandText, Original) as ComponentType<unknown> as ComponentType<Props>;
}

/** Replaces a member when it is first read, so that a start loads no component. */
function replaceMember<Owner extends object, Name extends keyof Owner>(
  owner: Owner,
  name: Name,
  replace: (original: Owner[Name]) => Owner[Name],
): void {
  const original = Object.getOwnPropertyDescriptor(owner, name);
  let replaced: Owner[Name] | undefined;
  Object.defineProperty(owner, name, {
    configurable: true,
    enumerable: true,
    get: () => {
      replaced ??= replace(original?.get ? original.get.call(owner) : original?.value);
      return replaced;
    },
  });
}

interface TextComponents {
  Text: ComponentType<TextProps>;
  TextInput: ComponentType<TextInputProps>;
  Animated: {
    Text: ComponentType;
    createAnimatedComponent(component: ComponentType<TextProps>): ComponentType;
  };
}

/**
 * Draws every text and every text input of the runtime in the brand's typeface, those of libraries too.
 * On the web they keep the typefaces that the styles name.
 */
export function patchText(): void {
  // The module itself: an import would hand out a copy of its members.
  const reactNative: TextComponents = require('react-native');
  replaceMember(reactNative, 'Text', withBrandLook);
  replaceMember(reactNative, 'TextInput', withBrandLook);
  replaceMember(reactNative, 'Animated', (animated) => {
    replaceMember(animated, 'Text', () => animated.createAnimatedComponent(reactNative.Text));
    return animated;
  });
}
