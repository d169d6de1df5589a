/*
 * Draws one pressable row with a title and a chevron. The title is either shown as it is or used
 * as a key to fetch the text from the content service, with a shimmer in its place during the
 * fetch.
 */
import { StyleSheet, View } from 'react-native';
import { ShimmerBox } from '@/kits/common/motion/ShimmerBox';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { useContentResource } from '@/shared/content/useContentResource';

interface BookingCardArticleRowProps {
  title: string;
  onPress: () => void;
  /**
   * Goes into the test id only; it has no effect on order or looks.
   */
  index: number;
  disabled: boolean;
  /** Whether the title names a text of the content service. */
  isTitleKey?: boolean;
  /**
   * Limits the title's width, so that a long one wraps, to two lines at most, and leaves room for
   * the chevron.
   */
  maxWidthText: number;
}

export function BookingCardArticleRow({
  title,
  onPress,
  index,
  disabled,
  isTitleKey = false,
  maxWidthText,
}: BookingCardArticleRowProps) {
  const { KZComponents } = useKZTheme();
  // Hooks must run on every render, so a plain title switches the request off through "enabled"
  // instead of skipping the call. The title is also the key under which the answer is read; if it
  // has no text there, the row stays blank but can still be pressed.
  const { data: texts, isFetching } = useContentResource({
    key: { ContactUsPage: [title] },
    enabled: isTitleKey,
  });
  return (
    <ZNKTouchableWrapper
      disabled={disabled}
      onPress={onPress}
      testID={`card-booking-article-list-${index}`}
    >
      <View style={[styles.row, { borderBottomColor: KZComponents.KZStyleLineBordercolorSubtle }]}>
        {isFetching ? (
          <ShimmerBox width={100} height={16} />
        ) : (
          <KZText variant="paragraphSmall" numberOfLines={2} style={{ maxWidth: maxWidthText }}>
            {isTitleKey ? (texts?.ContactUsPage?.[title] ?? '') : title}
          </KZText>
        )}
        <ChevronRightIcon width={16} height={16} accentColor={KZComponents.KZStyleIconInkPrimary} />
      </View>
    </ZNKTouchableWrapper>
  );
}

const { KZBorder, KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // The same for a title of one line and of two.
    minHeight: 45,
    paddingHorizontal: KZSize.md,
    borderBottomWidth: KZBorder.width.thin,
  },
});
