import { ImageBackground, type ImageProps, StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { kitSizes } from './kitSizes';
import { type FieldIcon, SearchBar } from './SearchBar';

interface HomepageSearchBannerProps {
  onPressSearch: () => void;
  imageBanner: ImageProps['source'];
  placeholder: string;
  imageIcon: FieldIcon;
}

/** The top of the home page. Its title gives way to what else is there; the field stays at the lower edge. */
export function HomepageSearchBanner({
  onPressSearch,
  imageBanner,
  placeholder,
  imageIcon,
}: HomepageSearchBannerProps) {
  return (
    <ImageBackground source={imageBanner} style={styles.banner}>
      <View style={styles.headline}>
        <ZNKText
          variant="title-1"
          ink="white"
          smartKey="cx_helpcenter_sub_header_title"
          style={styles.title}
        />
      </View>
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
    width: '100%',
    height: kitSizes.bannerHeight,
    flexShrink: 1,
    overflow: 'hidden',
    padding: appResources.spacing.m,
    paddingTop: 0,
    /** Until the picture is there, the white title needs a ground too. */
    backgroundColor: appResources.color.brandKarvelBlue,
  },
  headline: { flex: 1, justifyContent: 'center' },
  title: { textAlign: 'center' },
});
