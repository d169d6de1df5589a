/**
 * Lets TypeScript accept imported `.webp` files as React Native image sources.
 */
declare module '*.webp' {
  import type { ImageSourcePropType } from 'react-native';

  const picture: ImageSourcePropType;
  export default picture;
}
