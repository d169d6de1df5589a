import type { ComponentType } from 'react';
import type { StyleProp, TextInputProps, TextProps, TextStyle } from 'react-native';
import { getLanguage } from '@/localisation/i18nFacade';
import { copyStatics } from '@/platform/copyStatics';
import { isAndroid, isiOS, isWeb } from '@/platform/operatingSystem';

const karvel = { fontFamily: 'karvel' };
const karvelText = { fontFamily: 'Karvel Text' };
const karvelThai = { fontFamily: 'Karvel Thai' };

function brandTypeface() {
  if (isAndroid()) return karvel;
  return getLanguage() === 'th' ? karvelThai : karvelText;
}

/** The same component in the brand's typeface, whatever its style asks for. */
function withBrandTypeface<Props extends object>(Original: ComponentType<Props>) {
  function BrandText({ style, ...props }: Props & { style?: StyleProp<TextStyle> }) {
    const scaling = isiOS() ? { allowFontScaling: false } : undefined;
    return <Original {...(props as Props)} {...scaling} style={[style, brandTypeface()]} />;
  }
  return copyStatics(BrandText, Original);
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
 * A browser keeps the typefaces that the styles name.
 */
export function patchText(): void {
  if (isWeb()) return;
  // The module itself: an import would hand out a copy of its members.
  const reactNative: TextComponents = require('react-native');
  replaceMember(reactNative, 'Text', withBrandTypeface);
  replaceMember(reactNative, 'TextInput', withBrandTypeface);
  replaceMember(reactNative, 'Animated', (animated) => {
    replaceMember(animated, 'Text', () => animated.createAnimatedComponent(reactNative.Text));
    return animated;
  });
}
