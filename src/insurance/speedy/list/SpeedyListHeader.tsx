import { StyleSheet, View } from 'react-native';
import { KZText } from '@/kits/kz';
import { KZPrimitives } from '@/kits/kz/theme/KZPrimitives';
import { getText } from '@/localisation/i18nFacade';
import { isiOS } from '@/platform/operatingSystem';
import { BackTouchable } from '@/shared/navigation/headers/BackTouchable';

interface SpeedyListHeaderProps {
  /** Of the booking that the insurance is added to. */
  bookingId: string;
  onBackPress: () => void;
}

/** The left part of the screen's header, and all that it has. */
export const SpeedyListHeader = ({ bookingId, onBackPress }: SpeedyListHeaderProps) => (
  <View style={[styles.row, isiOS() && styles.rowOniOS]}>
    <BackTouchable onPress={onBackPress} style={styles.back} />
    <View style={styles.titles}>
      <KZText
        accessibilityRole="header"
        numberOfLines={1}
        variant="titleSmall"
        ink="KZStyleTextInkPrimaryInvert"
      >
        {getText('ins_speedy_list_title')}
      </KZText>
      {bookingId ? (
        <KZText numberOfLines={1} ink="KZStyleTextInkSecondaryOncolorbgInvert">
          {getText('ins_speedy_list_booking_id', { bookingId })}
        </KZText>
      ) : null}
    </View>
  </View>
);

const { KZSize } = KZPrimitives;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: KZSize.xl4 },
  rowOniOS: { paddingBottom: KZSize.md },
  back: { paddingVertical: KZSize.md, paddingRight: KZSize.lg },
  titles: { flexShrink: 1 },
});
