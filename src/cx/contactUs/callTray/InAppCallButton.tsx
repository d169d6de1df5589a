import { StyleSheet, View } from 'react-native';
import type { InAppCallText } from '@/cx/contactUs/callTrayRecords';
import { sorvaneColors } from '@/cx/shared/sorvaneColors';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { HeadsetIcon } from '@/kits/common/pictures/HeadsetIcon';
import { KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { ZNKLoadingIndicator, ZNKTouchableWrapper } from '@/kits/znk';

interface InAppCallButtonProps {
  /** Takes whether the call can start at once, because a booking tells what it is about. */
  handleClick: (askPermission: boolean) => void;
  loading: boolean;
  text: InAppCallText;
  isNoBIDCard: boolean;
}

export function InAppCallButton({
  handleClick,
  loading,
  text: { title, description },
  isNoBIDCard,
}: InAppCallButtonProps) {
  const { KZComponents } = useKZTheme();
  const green = KZComponents.KZStyleIconInkHighlightGreen;
  return (
    <ZNKTouchableWrapper
      disabled={loading}
      onPress={() => handleClick(!isNoBIDCard)}
      accessibilityState={{ busy: loading }}
      testID="button-in-app-call"
    >
      <View style={[styles.row, { backgroundColor: KZComponents.KZStyleSurfaceBgcolorHighlight }]}>
        <HeadsetIcon accentColor={KZComponents.KZStyleIconInkSecondary} />
        <View style={styles.texts}>
          <KZText variant="uiLarge" style={{ color: green }}>
            {title}
          </KZText>
          <KZText ink="KZStyleTextInkSecondary">{description}</KZText>
        </View>
        {loading ? (
          <View testID="icon-in-app-loading">
            <ZNKLoadingIndicator color={sorvaneColors.sorvanePrimaryColor} />
          </View>
        ) : (
          <ChevronRightIcon accentColor={green} />
        )}
      </View>
    </ZNKTouchableWrapper>
  );
}

const { KZRadius, KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: KZSize.md,
    padding: KZSize.md,
    borderRadius: KZRadius.md,
  },
  texts: { flex: 1 },
});
