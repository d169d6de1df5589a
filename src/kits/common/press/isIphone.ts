import { isiOS } from '@/platform/operatingSystem';
import { hasNativeDriver } from '../motion/hasNativeDriver';

/** Whether an iPhone draws, and not a browser that shows an iPhone's screens. */
export const isIphone = () => isiOS() && hasNativeDriver();
