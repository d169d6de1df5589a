import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackArrowIcon } from '@/kits/common/pictures/BackArrowIcon';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { spokenLabel } from '@/kits/common/spokenLabel';
import { ZNKButton } from '../controls/ZNKButton';
import { ZNKText } from '../controls/ZNKText';
import { ZNKTouchableWrapper } from '../controls/ZNKTouchableWrapper';
import { ZNKUtil } from '../support/ZNKUtil';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';
import {
  MIDDLE_VIEW_VARIANTS,
  type MiddleViewVariant,
  START_COMPONENT_VARIANTS,
  type StartComponentVariant,
  startComponentVariants,
} from './navBarVariants';

const { spacing } = R;

const ICON_SIZE = 24;

interface ZNKNavBarProps {
  startComponentVariant?: StartComponentVariant | '';
  onStartComponentPress?: () => void;
  middleViewVariant?: MiddleViewVariant;
  /** Of the button where the bar has one. */
  title?: string;
  subtitle?: string;
  onButtonPress?: () => void;
  EndComponent?: ComponentType;
}

/** The header of a screen. It leaves the status bar to its owner. */
export function ZNKNavBar({
  startComponentVariant,
  onStartComponentPress,
  middleViewVariant = MIDDLE_VIEW_VARIANTS.TEXT_VIEW,
  title,
  subtitle,
  onButtonPress,
  EndComponent,
}: ZNKNavBarProps) {
  const theme = useTheme();
  const isAndroid = ZNKUtil.isAndroid();
  const layout = isAndroid ? androidStyles : centredStyles;
  const lines = isAndroid ? undefined : 1;
  const isCancel =
    (startComponentVariant || startComponentVariants[0]) === START_COMPONENT_VARIANTS.CANCEL_BUTTON;
  const StartIcon = isCancel ? CloseIcon : BackArrowIcon;

  const hasButton = middleViewVariant === MIDDLE_VIEW_VARIANTS.BUTTON_VIEW;
  const middle = hasButton ? (
    <ZNKButton
      text={title}
      variant={ZNKButton.VARIANT.SECONDARY}
      onPress={() => onButtonPress?.()}
    />
  ) : (
    <>
      <ZNKText
        accessibilityRole="header"
        numberOfLines={lines}
        style={[R.typography.title2, { color: theme.lightPrimary }]}
      >
        {title}
      </ZNKText>
      {subtitle ? (
        <ZNKText variant="ui-tiny" numberOfLines={lines} style={{ color: theme.lightSecondary }}>
          {subtitle}
        </ZNKText>
      ) : null}
    </>
  );

  return (
    <View style={[styles.bar, layout.bar, { backgroundColor: theme.brand }]}>
      <View style={layout.start}>
        <ZNKTouchableWrapper
          smartKey="navbar_close_button"
          hitSlop={spacing.s}
          onPress={() => onStartComponentPress?.()}
        >
          <View accessibilityLabel={spokenLabel(isCancel ? 'cancel' : 'back')}>
            <StartIcon width={ICON_SIZE} height={ICON_SIZE} accentColor={theme.lightPrimary} />
          </View>
        </ZNKTouchableWrapper>
      </View>
      <View style={hasButton && isAndroid ? styles.button : layout.middle}>{middle}</View>
      <View style={layout.end}>{EndComponent && <EndComponent />}</View>
    </View>
  );
}

ZNKNavBar.START_COMPONENT_VARIANTS = START_COMPONENT_VARIANTS;
ZNKNavBar.MIDDLE_VIEW_VARIANTS = MIDDLE_VIEW_VARIANTS;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingVertical: spacing.xxs,
  },
  /** As wide as its text, until that meets the other parts. */
  button: { flexShrink: 1 },
});

const androidStyles = StyleSheet.create({
  bar: { paddingHorizontal: spacing.s, alignItems: 'stretch' },
  start: { justifyContent: 'center' },
  middle: { flex: 1, justifyContent: 'center', paddingHorizontal: spacing.xs },
  end: { justifyContent: 'center' },
});

/** Above the middle, which ends where they begin. */
const floating = { position: 'absolute', top: 0, bottom: 0, zIndex: 1 } as const;

const centredStyles = StyleSheet.create({
  bar: { paddingHorizontal: 2 * spacing.s + ICON_SIZE, alignItems: 'center' },
  start: { ...floating, left: spacing.s, justifyContent: 'center' },
  middle: { flex: 1, alignItems: 'center' },
  end: { ...floating, right: spacing.s, justifyContent: 'center' },
});
