import { hasNativeDriver } from '@/kits/common/motion/hasNativeDriver';
import { isFocusVisible } from '@/kits/common/press/isFocusVisible';

/** Whether somebody moves through the page with the keys of a browser. */
export const usesKeyboard = () => !hasNativeDriver() && isFocusVisible();
