import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KZPrimitives } from '@/kits/kz';
import { DrawnLater } from '@/platform/DrawnLater';
import { ComcentBannerSlider } from './ComcentBannerSlider';

type HeadlineWithNoticesProps = Omit<ComponentProps<typeof ComcentBannerSlider>, 'onShownChange'> &
  Pick<ComponentProps<typeof View>, 'children'>;

/** Notices come late. The headline below them makes room, so that everything else stays where it is. */
export function HeadlineWithNotices({
  children,
  flatListBackgroundColor = KZPrimitives.KZBrand.primary,
  ...notices
}: HeadlineWithNoticesProps) {
  const [hasNotices, setHasNotices] = useState(false);
  return (
    <View style={{ backgroundColor: flatListBackgroundColor }}>
      <DrawnLater>
        <ComcentBannerSlider
          {...notices}
          flatListBackgroundColor={flatListBackgroundColor}
          onShownChange={setHasNotices}
        />
      </DrawnLater>
      <View style={!hasNotices && noticesRoom}>{children}</View>
    </View>
  );
}

/** The strip with its dots. */
const NOTICES_HEIGHT = 64;

/** What a headline keeps free until notices take it. */
export const { noticesRoom } = StyleSheet.create({
  noticesRoom: { paddingVertical: NOTICES_HEIGHT / 2 },
});
