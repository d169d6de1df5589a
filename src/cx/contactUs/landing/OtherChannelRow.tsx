import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { UnavailableLabel } from './UnavailableLabel';

interface OtherChannelRowProps {
  titleText?: string;
  subtitleText?: string;
  actionText?: string;
  Icon: ReactNode;
  onPress: () => void;
  disabled?: boolean;
  /** Whether the row is disabled for a moment only. */
  isloading?: boolean;
  testID?: string;
}

/** One way to reach customer service. */
export function OtherChannelRow({
  titleText,
  subtitleText,
  actionText,
  Icon,
  onPress,
  disabled = false,
  isloading = false,
  testID,
}: OtherChannelRowProps) {
  const { KZComponents } = useKZTheme();
  return (
    <ZNKTouchableWrapper onPress={onPress} disabled={disabled} testID={testID}>
      <View
        style={[
          styles.row,
          {
            borderBottomColor: KZComponents.KZStyleLineBordercolorSubtle,
            backgroundColor: disabled ? KZComponents.KZStyleSurfaceBgcolorDisabled : 'transparent',
          },
        ]}
      >
        {Icon}
        <View style={styles.texts}>
          <KZText
            ink={disabled ? 'KZStyleTextInkMuted' : 'KZStyleTextInkPrimary'}
            numberOfLines={3}
          >
            {titleText}
          </KZText>
          <KZText ink="KZStyleTextInkSecondary" numberOfLines={2}>
            {subtitleText}
          </KZText>
        </View>
        {disabled && !isloading ? (
          <UnavailableLabel />
        ) : (
          <KZText
            variant="uiNormalEm"
            ink="KZStyleTextInkAction"
            numberOfLines={2}
            style={styles.action}
          >
            {actionText}
          </KZText>
        )}
      </View>
    </ZNKTouchableWrapper>
  );
}

const { KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: KZSize.md,
    padding: KZSize.lg,
    borderBottomWidth: appResources.border.width.thin,
  },
  texts: { flex: 1 },
  action: { maxWidth: '30%' },
});
