/*
 * Shows a region selector in a coloured bar and a theme header with a share action, both below one
 * Redux provider. The selector gets no props here, so its regions have to come from the store,
 * which is filled before it is handed to the provider.
 */
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { R } from '@/kits/znk';
import { createAppStore } from '@/shared/store/createAppStore';
import { useAppStore } from '@/shared/store/useAppStore';
import { actionSetHomeApiResponse, regionReducerMap } from '@/vacation/landingPage/regionReducer';
import { VacationRegionSelector } from '@/vacation/lists/theme/VacationRegionSelector';
import { VacationThemeHeader } from '@/vacation/lists/theme/VacationThemeHeader';
import { PageSample } from '../PageSample';
import { sampleTexts } from '../sampleTexts';

const regions = [
  { value: '1', label: 'Southeast Asia' },
  { value: '2', label: 'Japan and Korea' },
  { value: '3', label: 'Australia, New Zealand and the islands of the Pacific' },
];

/**
 * The region reducers go in when the store is created, and the action follows, so the state holds
 * the regions before the first render. The selected region is the first entry itself, not a copy.
 * The function is passed to useAppStore uncalled, which leaves the moment of creation to the hook;
 * calling it in the render would build a new store each time and drop the region chosen.
 */
function createStoreWithRegions() {
  const store = createAppStore({ reducers: regionReducerMap });
  store.dispatch(actionSetHomeApiResponse({ regions, selectedRegion: regions[0] }));
  return store;
}

export default function VacationThemeHeaderSamples() {
  const { line, title, paragraph } = sampleTexts();
  return (
    <Provider store={useAppStore(createStoreWithRegions)}>
      <PageSample label="regions in the header of a page">
        <View style={styles.bar}>
          <VacationRegionSelector />
        </View>
      </PageSample>
      <PageSample label="a theme that can be shared">
        <VacationThemeHeader
          images={[{ assetType: 'IMAGE', url: '/host/pictures/beach.jpg' }]}
          openVideoPlayer={() => {}}
          title={line}
          subtitle={title}
          description={`${paragraph} ${paragraph}`}
          onShare={() => {}}
        />
      </PageSample>
    </Provider>
  );
}

const styles = StyleSheet.create({
  bar: { height: 56, justifyContent: 'center', backgroundColor: R.color.brandKarvelBlue },
});
