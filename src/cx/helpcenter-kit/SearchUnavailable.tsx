import { isValidElement, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKImage, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { ZNKImageProps } from '@/platform/ZNKImage';
import { kitSizes } from './kitSizes';

interface SearchUnavailableProps {
  /** A photo, or a drawn picture. */
  imageUnavailable: ZNKImageProps['source'] | ReactElement;
  noResultTitleText: string;
  noResultContentText: string;
}

/** Shown when a search found nothing. */
export function SearchUnavailable({
  imageUnavailable,
  noResultTitleText,
  noResultContentText,
}: SearchUnavailableProps) {
  return (
    <View style={styles.column}>
      {isValidElement(imageUnavailable) ? (
        imageUnavailable
      ) : (
        <ZNKImage
          source={imageUnavailable as ZNKImageProps['source']}
          resizeMode="contain"
          style={styles.image}
        />
      )}
      <ZNKText style={[styles.text, styles.title]}>{noResultTitleText}</ZNKText>
      <ZNKText style={styles.text}>{noResultContentText}</ZNKText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    height: kitSizes.searchUnavailableHeight,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: appResources.spacing.m,
  },
  image: { width: 250, height: 250 },
  /** A browser gives a long word its own width otherwise. */
  text: { maxWidth: '100%', textAlign: 'center' },
  title: { ...appResources.typography.weightBold, marginVertical: appResources.spacing.l },
});
