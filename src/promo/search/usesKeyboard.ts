import { hasNativeDriver } from '@/kits/common/motion/hasNativeDriver';
import { isFocusVisible } from '@/platform/isFocusVisible';

/** Whether somebody moves through the page with the keys of a browser. */
export const usesKeyboard = () => !hasNativeDriver() && isFocusVisible();
