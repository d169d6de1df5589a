import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ComcentBannerSlider } from '@/cx/contactUs/notices/ComcentBannerSlider';
import { noticesRoom } from '@/cx/contactUs/notices/HeadlineWithNotices';
import { SearchLink } from '@/cx/helpCenter/SearchLink';
import { searchBandStyles } from '@/cx/helpcenter-kit/SearchBar';
import { DrawnLater } from '@/platform/DrawnLater';
import type { CompatNavigation } from '@/shared/navigation/types';

interface SearchWithNoticesProps {
  navigation: CompatNavigation;
  onPressSearch: () => void;
}

/** Notices come late. The search above them makes room, so that the article stays where it is. */
export function SearchWithNotices({ navigation, onPressSearch }: SearchWithNoticesProps) {
  const [hasNotices, setHasNotices] = useState(false);
  return (
    <>
      <View style={[styles.band, !hasNotices && noticesRoom]}>
        <SearchLink onPress={onPressSearch} />
      </View>
      <DrawnLater>
        <ComcentBannerSlider
          navigation={navigation}
          isBackgroundColorTransparent
          flatListBackgroundColor="white"
          onShownChange={setHasNotices}
        />
      </DrawnLater>
    </>
  );
}

const { backgroundColor } = searchBandStyles.band;
const styles = StyleSheet.create({ band: { backgroundColor } });
