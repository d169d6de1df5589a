import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface TripFrameProps {
  /** 24 points large. */
  icon: ReactNode;
  /** The texts beside the icon. */
  children: ReactNode;
  /** What a press of the card does, in words. */
  action?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The card that all states of the upcoming trips share. With an action the whole of it can be pressed. */
export function TripFrame({ icon, children, action, onPress, style }: TripFrameProps) {
  const content = (
    <>
      <View style={styles.row}>
        {icon}
        <View style={styles.texts}>{children}</View>
      </View>
      {action && (
        <View style={styles.footer}>
          <ZNKText numberOfLines={1} style={styles.action}>
            {action}
          </ZNKText>
        </View>
      )}
    </>
  );
  if (!onPress) return <View style={[tripFrame, style]}>{content}</View>;
  return (
    <ZNKTouchableWrapper onPress={onPress}>
      <View style={[tripFrame, style]}>{content}</View>
    </ZNKTouchableWrapper>
  );
}

const { border, color, spacing, typography } = appResources;

export const FOOTER_HEIGHT = 40;

export const tripFrame: ViewStyle = {
  overflow: 'hidden',
  borderWidth: border.width.thick,
  borderRadius: border.radius.default,
  borderColor: color.uiLightNeutral,
  backgroundColor: color.uiLightPrimary,
};

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', padding: spacing.s },
  texts: { flex: 1, marginLeft: spacing.s },
  footer: {
    height: FOOTER_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.s,
    backgroundColor: color.brandKarvelBlue,
  },
  action: { ...typography.uiSmall, ...typography.weightBold, color: color.uiLightPrimary },
});
