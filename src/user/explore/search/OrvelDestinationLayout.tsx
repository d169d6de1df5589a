import { ScrollView, StyleSheet, View } from 'react-native';
import { mouseDrag } from '@/kits/common/scroll/mouseDrag';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { ImageWithFallback } from '@/shared/images/ImageWithFallback';
import type { DestinationRecord } from '@/user/explore/article/articleFeed';
import { OrvelSectionHeader } from '@/user/explore/home/components/OrvelSectionHeader';

interface OrvelDestinationLayoutProps {
  data?: DestinationRecord[];
  title?: string;
  onPress: (url?: string) => void;
}

/** Pictures of places side by side. */
export function OrvelDestinationLayout({ data, title, onPress }: OrvelDestinationLayoutProps) {
  if (!data?.length) return null;
  return (
    <>
      <OrvelSectionHeader title={title} />
      <ScrollView
        {...mouseDrag}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {data.map(({ url, image }, index) => (
          <ZNKTouchableWrapper
            key={url ?? image}
            accessibilityLabel={[title, index + 1].join(' ')}
            onPress={() => onPress(url)}
          >
            <View>
              <ImageWithFallback
                source={{ uri: image }}
                resizeMode="cover"
                style={styles.picture}
              />
            </View>
          </ZNKTouchableWrapper>
        ))}
      </ScrollView>
    </>
  );
}

const { border, spacing } = appResources;

const styles = StyleSheet.create({
  strip: { gap: spacing.xs, paddingHorizontal: spacing.m },
  picture: { width: 148, height: 148, borderRadius: border.radius.default },
});
