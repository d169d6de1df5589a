import { v4 } from 'react-native-uuid/dist/v4';

/** A new text that names one thing among all others, such as a page whose events belong together. */
export const generateUuid = (): string => v4();
