import { StyleSheet, View } from 'react-native';
import { useOverlayTitle } from '@/kits/common/overlay/overlayTitle';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { KZText, useKZTheme } from '@/kits/kz';
import { KZPrimitives } from '@/kits/kz/theme/KZPrimitives';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

interface SheetHeaderProps {
  title?: string;
  subtitle?: string;
  /** Whether it continues the blue under the status bar. */
  isBlue?: boolean;
  onClose?: () => void;
}

/** The top of a full-screen modal: how to close it, then what it is about. */
export function SheetHeader({ title, subtitle, isBlue = false, onClose }: SheetHeaderProps) {
  const { KZComponents } = useKZTheme();
  const ink = isBlue ? 'KZStyleTextInkPrimaryInvert' : 'KZStyleTextInkPrimary';
  return (
    <View style={[styles.header, isBlue ? styles.blue : styles.plain]}>
      <ZNKTouchableWrapper
        accessibilityLabel={getText('general_button_close')}
        hitSlop={KZSize.sm}
        onPress={onClose}
      >
        <View>
          <CloseIcon width={24} height={24} accentColor={KZComponents[ink]} />
        </View>
      </ZNKTouchableWrapper>
      <View style={styles.titles}>
        <KZText {...useOverlayTitle()} variant="titleSmall" ink={ink} numberOfLines={1}>
          {title}
        </KZText>
        {subtitle ? (
          <KZText ink="KZStyleTextInkSecondary" numberOfLines={1}>
            {subtitle}
          </KZText>
        ) : null}
      </View>
    </View>
  );
}

const { KZBorder, KZSize } = KZPrimitives;
const { color } = appResources;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: KZSize.md,
    minHeight: 56,
    paddingHorizontal: KZSize.lg,
    paddingVertical: KZSize.sm,
  },
  blue: { backgroundColor: color.brandKarvelBlue },
  plain: {
    borderBottomWidth: KZBorder.width.thin,
    borderColor: color.borderSubtle,
    backgroundColor: color.uiLightPrimary,
  },
  titles: { flex: 1 },
});
