/*
 * Draws one benefit as a card of fixed height, with its title on a dark band and its coverages on
 * a light panel below. A press anywhere on the content hands the benefit back to the parent, which
 * decides what opens. The coverages are keyed by title, so titles must differ within one benefit.
 */
import { StyleSheet, View } from 'react-native';
import type { SpeedyBenefit } from '@/insurance/shared/speedyAnswers';
import { ZNKCardView, ZNKImage, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { IMAGE_CDN_HOST } from '@/shared/images/resizeImageByUrl';

interface BenefitCardProps {
  benefit: SpeedyBenefit;
  /**
   * Gets the benefit itself, so one handler can serve a whole row of cards.
   */
  onPress: (benefit: SpeedyBenefit) => void;
}

/**
 * Exported so that a layout around the card can use the same height as the style below.
 */
export const BENEFIT_CARD_HEIGHT = 240;

const BACKGROUND = `https://${IMAGE_CDN_HOST}/imageResource/2021/06/10/1623306406317-a5bf20fd7a99ac25763752654be0534e.png`;

/** What add-on insurance pays in one case. All of it can be pressed. */
export const BenefitCard = ({ benefit, onPress }: BenefitCardProps) => (
  <ZNKCardView elevation="raised" style={styles.card}>
    <ZNKTouchableWrapper isFeedbackEnabled={false} onPress={() => onPress(benefit)}>
      <View style={styles.content}>
        <ZNKText style={styles.title}>{benefit.benefitTitle}</ZNKText>
        <View style={styles.body}>
          <ZNKImage source={{ uri: BACKGROUND }} resizeMode="cover" style={styles.background} />
          <View style={styles.coverages}>
            {benefit.coverageList?.map(({ coverageIcon, coverageTitle, coverageSubtitle }) => (
              <View key={coverageTitle} style={styles.coverage}>
                <View style={styles.iconPlace}>
                  <ZNKImage source={{ uri: coverageIcon }} resizeMode="cover" style={styles.icon} />
                </View>
                <View style={styles.texts}>
                  <ZNKText style={styles.coverageTitle}>{coverageTitle}</ZNKText>
                  <ZNKText style={styles.coverageSubtitle}>{coverageSubtitle}</ZNKText>
                </View>
              </View>
            ))}
          </View>
          <ZNKText style={styles.readMore}>{benefit.benefitReadMore}</ZNKText>
        </View>
      </View>
    </ZNKTouchableWrapper>
  </ZNKCardView>
);

/**
 * These constants stand below the component, which is fine because it reads the styles only when
 * it renders, after the module has loaded.
 */
const { border, color, spacing, typography } = appResources;

/**
 * Visible only behind the title, since the body below it has a light background of its own.
 */
const CARD_COLOR = '#3C2E85';

/**
 * The body fills what the title leaves of the 240, and coverages that do not fit are cut off, so
 * the "read more" line stays at the bottom. The background is positioned absolutely and rendered
 * first, which keeps it behind the texts. An icon of 24 in a place of 40 leaves 16 before the
 * text.
 */
const styles = StyleSheet.create({
  card: { height: BENEFIT_CARD_HEIGHT, backgroundColor: CARD_COLOR },
  content: { flex: 1 },
  title: {
    ...typography.uiSmall,
    ...typography.weightBold,
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xs,
    color: color.uiLightPrimary,
  },
  body: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: border.radius.default,
    borderTopRightRadius: border.radius.default,
    backgroundColor: color.uiLightPrimary,
  },
  background: { position: 'absolute', left: 0, right: 0, bottom: 0, width: '100%', height: 180 },
  coverages: { flex: 1, overflow: 'hidden', padding: spacing.s, gap: spacing.xs },
  coverage: { flexDirection: 'row' },
  iconPlace: { width: 40 },
  icon: { width: 24, height: 24 },
  texts: { flex: 1 },
  coverageTitle: { ...typography.uiTiny, color: color.uiDarkSecondary },
  coverageSubtitle: {
    ...typography.uiTiny,
    ...typography.weightMedium,
    color: color.uiDarkPrimary,
  },
  readMore: {
    ...typography.uiSmall,
    ...typography.weightBold,
    padding: spacing.xs,
    textAlign: 'center',
    color: color.uiBluePrimary,
  },
});
