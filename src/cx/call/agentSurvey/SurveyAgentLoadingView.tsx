import { StyleSheet, View } from 'react-native';
import { KZDotLoader, KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { getText } from '@/localisation/i18nFacade';

/** Covers its parent until the survey is there. */
export function SurveyAgentLoadingView() {
  const { KZStyleCardBgcolor } = useKZTheme().KZComponents;
  return (
    <View
      testID="frame-csat-survey-page-loading"
      style={[styles.frame, { backgroundColor: KZStyleCardBgcolor }]}
    >
      <KZDotLoader testID="icon-csat-survey-page-loading-dots" />
      <KZText variant="paragraphNormal" testID="label-csat-survey-page-loading-title">
        {getText('cx_agent_survey_webview_page_loading')}
      </KZText>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: KZPrimitives.KZSize.sm,
  },
});
