import { ScrollView, StyleSheet, View } from 'react-native';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { SurveyGenericBanner } from './SurveyGenericBanner';
import { SurveySuccessPicture } from './SurveySuccessPicture';
import { sheetStyle } from './surveyLayout';
import type { SurveyContent } from './surveyService';

interface SurveyEndViewProps {
  content?: SurveyContent;
  /** Whether an answer had arrived before the latest one. */
  wasSubmittedBefore: boolean;
  onBannerPress: () => void;
  goBack: () => void;
}

/** Thanks for the answer. */
export function SurveyEndView({
  content: { endScreenTitle, endScreenSubtitle, genericBanner } = {},
  wasSubmittedBefore,
  onBannerPress,
  goBack,
}: SurveyEndViewProps) {
  return (
    <ScrollView
      alwaysBounceVertical={false}
      style={sheetStyle}
      contentContainerStyle={styles.content}
    >
      <View style={styles.thanks}>
        <SurveySuccessPicture />
        <ZNKText variant="title-1" style={styles.text}>
          {wasSubmittedBefore ? getText('survey_already_submitted_title') : endScreenTitle}
        </ZNKText>
        <ZNKText ink="secondary" style={[styles.text, styles.subtitle]}>
          {wasSubmittedBefore ? getText('survey_already_submitted_subtitle') : endScreenSubtitle}
        </ZNKText>
        <View style={styles.button}>
          <ZNKButton text={getText('survey_nps_back_button')} onPress={() => goBack()} />
        </View>
      </View>
      {genericBanner && (
        <>
          <SurveyGenericBanner {...genericBanner} onPress={onBannerPress} />
          <View style={styles.belowBanner} />
        </>
      )}
    </ScrollView>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  thanks: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s,
    padding: spacing.m,
  },
  text: { textAlign: 'center' },
  subtitle: { width: '80%' },
  button: { marginTop: spacing.xs },
  /** As much as a small phone has to spare. */
  belowBanner: { flexGrow: 1000, maxHeight: 200 },
});
