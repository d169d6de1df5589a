import { isAndroid } from '@/platform/operatingSystem';

/**
 * For a field that rewrites letters and digits while they are typed. Many of Android's keyboards hold on to a word until
 * it is complete, and put all of it in again after each change. Only for a password do they give letter by letter.
 */
export const codeInput = () =>
  ({
    autoCapitalize: 'characters',
    autoCorrect: false,
    keyboardType: isAndroid() ? 'visible-password' : 'default',
  }) as const;
