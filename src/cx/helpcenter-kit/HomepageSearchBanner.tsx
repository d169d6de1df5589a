import { ImageBackground, type ImageProps, StyleSheet } from 'react-native';
import { R, ZNKText } from '@/kits/znk';

import { kitSizes } from './kitSizes';
import { type FieldIcon, SearchBar } from './SearchBar';

interface HomepageSearchBannerProps {
  onPressSearch: () => void;
  imageBanner: ImageProps['source'];
  placeholder: string;
  imageIcon: FieldIcon;
}

/** The top of the home page. */
export function HomepageSearchBanner({
  onPressSearch,
  imageBanner,
  placeholder,
  imageIcon,
}: HomepageSearchBannerProps) {
  return (
    <ImageBackground source={imageBanner} style={styles.banner}>
      <ZNKText
        variant="title-1"
        ink="white"
        smartKey="cx_helpcenter_sub_header_title"
        style={styles.title}
      />
      <SearchBar
        setContainerStyle={false}
        onPress={onPressSearch}
        placeholder={placeholder}
        imageIcon={imageIcon}
      />
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  banner: {
    width: kitSizes.bannerWidth,
    height: kitSizes.bannerHeight,
    justifyContent: 'center',
    gap: R.spacing.m,
    paddingHorizontal: R.spacing.m,
  },
  title: { textAlign: 'center' },
});
