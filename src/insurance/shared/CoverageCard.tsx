import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { ZNKImage, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { HtmlListItem } from './HtmlListItem';
import { ImageOrFallback } from './ImageOrFallback';
import { ShieldIcon } from './pictures/ShieldIcon';
import type { SpeedyCoverageDetail } from './speedyAnswers';

/** What a plan pays in one case, red when it pays nothing. */
export function CoverageCard({ data }: { data: SpeedyCoverageDetail }) {
  const { width } = useWindowDimensions();
  const { coverageClaimTitle, coverageClaimIcon } = data;
  const tint = data.notCovered ? color.uiRedSecondary : FRAME_COLOR;
  return (
    <View style={[styles.frame, { borderColor: tint }]}>
      <View style={styles.corner}>
        <Svg width={154} height={43} viewBox="0 0 154 43">
          <Path d="M80 0c16 0 20 43 42 43h32V0z" fill={tint} />
        </Svg>
      </View>
      <View style={styles.header}>
        <View style={styles.titles}>
          <ZNKText style={[styles.title, data.notCovered && { color: tint }]}>
            {data.coverageTitle}
          </ZNKText>
          {data.coverageSubtitle ? (
            <ZNKText style={styles.subtitle}>{data.coverageSubtitle}</ZNKText>
          ) : null}
        </View>
        <View style={[styles.iconPlace, { width: width / 5 }]}>
          <ImageOrFallback
            source={{ uri: data.coverageIcon }}
            resizeMode="cover"
            style={styles.icon}
            fallbackComponent={<ShieldIcon width={20} height={20} accentColor="#3B44AB" />}
          />
        </View>
      </View>
      {data.coverageDescription?.map((line) => (
        <HtmlListItem key={line} label={line} />
      ))}
      {coverageClaimTitle ? (
        <View style={styles.claim}>
          <View style={styles.claimTitle}>
            {coverageClaimIcon ? (
              <ZNKImage
                source={{ uri: coverageClaimIcon }}
                resizeMode="contain"
                style={styles.claimIcon}
              />
            ) : null}
            <ZNKText style={[styles.claimText, styles.shrinking]}>{coverageClaimTitle}</ZNKText>
          </View>
          <ZNKText style={styles.claimText}>
            {[data.coverageClaimDescription].flat().join('\n')}
          </ZNKText>
        </View>
      ) : null}
    </View>
  );
}

const FRAME_COLOR = '#BCBFE2';

const { border, color, spacing, typography } = appResources;

const tiny = { ...typography.uiTiny, color: color.uiDarkPrimary };

const styles = StyleSheet.create({
  frame: {
    borderWidth: 1,
    borderRadius: border.radius.default,
    padding: spacing.s,
    overflow: 'hidden',
  },
  corner: { position: 'absolute', top: 0, right: -1 },
  header: { flexDirection: 'row', alignItems: 'flex-start', minHeight: 43 - spacing.s },
  titles: { flex: 1 },
  title: { ...typography.uiSmall, ...typography.weightBold, color: color.uiDarkPrimary },
  subtitle: tiny,
  iconPlace: { alignItems: 'flex-end' },
  icon: { width: 20, height: 20 },
  claim: {
    marginTop: spacing.s,
    padding: spacing.xs,
    borderRadius: border.radius.default,
    backgroundColor: color.uiYellowLight,
  },
  claimTitle: { flexDirection: 'row', alignItems: 'center' },
  claimIcon: { width: 24, height: 24, marginRight: spacing.xs },
  claimText: tiny,
  shrinking: { flexShrink: 1 },
});
