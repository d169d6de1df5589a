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
  // Read at each drawing: some languages need higher lines.
  const { title1, title2, uiTiny } = appResources.typography;
  const titleStyle = subtitle
    ? [title2, styles.title, isAndroid() ? styles.tight : styles.natural]
    : [title1, styles.title];
  return (
    <View style={[styles.lines, isAndroid() ? styles.start : styles.centre, style]}>
      <ZNKText
        smartKey="header_title"
        accessibilityRole={children ? 'header' : undefined}
        numberOfLines={1}
        style={titleStyle}
      >
        {children || ''}
      </ZNKText>
      {subtitle ? (
        <ZNKText smartKey="header_subtitle" numberOfLines={1} style={[uiTiny, styles.subtitle]}>
          {subtitle}
        </ZNKText>
      ) : null}
    </View>
  );
}

const { color, opacity } = appResources;
const styles = StyleSheet.create({
  lines: { flexDirection: 'column', justifyContent: 'center' },
  start: { alignItems: 'flex-start' },
  centre: { alignItems: 'center' },
  title: { color: color.uiLightPrimary },
  tight: { lineHeight: 16 },
  natural: { lineHeight: fontLineHeight },
  subtitle: { color: opacity.washedOut(color.uiLightPrimary) },
});
