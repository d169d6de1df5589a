import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { isAndroid } from '@/platform/operatingSystem';
import { fontLineHeight } from './fontLineHeight';

export interface HeaderTitleProps {
  children?: string | null;
  subtitle?: string;
}

/** A screen's title in its header, over a smaller line when there is a subtitle. */
export function TitleLines({
  children,
  subtitle,
  style,
}: HeaderTitleProps & { style: StyleProp<ViewStyle> }) {
  const titleStyle = subtitle
    ? [styles.titleOverSubtitle, isAndroid() ? styles.tight : styles.natural]
    : styles.title;
  return (
    <View style={[styles.lines, isAndroid() ? styles.start : styles.centre, style]}>
      <ZNKText
        smartKey="header_title"
        accessibilityRole="header"
        numberOfLines={1}
        style={titleStyle}
      >
        {children || ''}
      </ZNKText>
      {subtitle ? (
        <ZNKText smartKey="header_subtitle" numberOfLines={1} style={styles.subtitle}>
          {subtitle}
        </ZNKText>
      ) : null}
    </View>
  );
}

const { color, opacity, typography } = appResources;
const styles = StyleSheet.create({
  lines: { flexDirection: 'column', justifyContent: 'center' },
  start: { alignItems: 'flex-start' },
  centre: { alignItems: 'center' },
  title: { ...typography.title1, color: color.uiLightPrimary },
  titleOverSubtitle: { ...typography.title2, color: color.uiLightPrimary },
  tight: { lineHeight: 16 },
  natural: { lineHeight: fontLineHeight },
  subtitle: { ...typography.uiTiny, color: opacity.washedOut(color.uiLightPrimary) },
});
