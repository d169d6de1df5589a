/*
 * Fetches the hashtags of a place and draws them as a row of chips, each a sign beside a label.
 * The row is there from the start and keeps its height, so the chips fill it without moving the
 * page. A press hands the link and its click event to `useTrackedLink` together.
 */
import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { LineIcon } from '@/kits/common/pictures/LineIcon';
import { PressArea } from '@/kits/common/press/PressArea';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { TopicQuery } from '../exploreDiscoveryApi';
import { fetchHashtagByTopic } from '../geoDiscoveryApi';
import { geoLandingPageEvents } from '../geoLandingPageTracking';
import { unescapePlace } from '../useHeaderInfo';
import { PlaceRow } from './PlaceRow';
import { placeIcons } from './placeIcons';
import { useTrackedLink } from './useTrackedLink';

/** The hashtags of the place that `allQueryParams` names. */
export function GeoHashtagChips({ allQueryParams }: { allQueryParams: TopicQuery }) {
  // The key holds the parameters as the page has them, while the request gets them unescaped. With
  // `retry` off, one failure is final for this mount: `hashtags` stays undefined and the row stays
  // empty. A fetched answer isn't refreshed while mounted, nor kept afterwards.
  const { data: hashtags } = useQuery({
    queryKey: ['explore-hashtags', allQueryParams],
    // An answer without hashtags becomes an empty array, since undefined would count as a failed
    // query.
    queryFn: async () => (await fetchHashtagByTopic(unescapePlace(allQueryParams)))?.hashtags ?? [],
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
    retry: false,
  });
  const openHashtag = useTrackedLink();
  return (
    <PlaceRow minHeight={HEIGHT}>
      {hashtags?.map(({ label, deeplink }, index) => (
        <PressArea
          // biome-ignore lint/suspicious/noArrayIndexKey: two hashtags may share a link, and none changes its place
          key={`${deeplink}-${index}`}
          accessibilityRole="link"
          pressedOpacity={0.5}
          onPress={() =>
            openHashtag(
              deeplink,
              geoLandingPageEvents.geoLPClickHashtag({ attribute: { hashtag: label } }),
            )
          }
          style={styles.chip}
        >
          <View style={styles.sign}>
            <LineIcon
              width={16}
              height={16}
              accentColor={color.uiLightPrimary}
              path={placeIcons.hash}
            />
          </View>
          <View style={styles.label}>
            <ZNKText variant="ui-small" ink="white" numberOfLines={1}>
              {label}
            </ZNKText>
          </View>
        </PressArea>
      ))}
    </PlaceRow>
  );
}

/**
 * Height of the row and the chips, and also the width of the sign, which makes the sign a square
 * of 32 around a 16 wide icon. The label is then at least 96 wide, and a whole chip at least 128.
 * It has to stand above the styles, which read it as the module loads.
 */
const HEIGHT = 32;

const { border, color, spacing } = appResources;
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    height: HEIGHT,
    borderRadius: border.radius.default,
    overflow: 'hidden',
  },
  sign: {
    width: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.uiDarkNeutral,
  },
  /** Three times as wide as the sign, and more for a long name. */
  label: {
    minWidth: 3 * HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.xs,
    backgroundColor: color.uiDarkStain,
  },
});
