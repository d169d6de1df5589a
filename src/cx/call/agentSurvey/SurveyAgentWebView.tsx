import { StyleSheet } from 'react-native';
import { ContactUsErrorPage } from '@/cx/shared/ContactUsErrorPage';
import { useKZTheme } from '@/kits/kz';
import { getText } from '@/localisation/i18nFacade';
import { WebPage } from '@/shared/web/WebPage';
import { SurveyAgentLoadingView } from './SurveyAgentLoadingView';

interface SurveyAgentWebViewProps {
  title: string;
  /** Missing while nobody knows whether the survey may be shown. */
  sanitizedUrl?: string;
  isPageError: boolean;
  refetch: () => void;
}

/** The survey, or why there is none yet. */
export function SurveyAgentWebView({
  title,
  sanitizedUrl,
  isPageError,
  refetch,
}: SurveyAgentWebViewProps) {
  if (isPageError) return <SurveyError retry={refetch} />;
  if (!sanitizedUrl) return <SurveyAgentLoadingView />;
  return (
    <WebPage
      title={title}
      uri={sanitizedUrl}
      loading={<SurveyAgentLoadingView />}
      renderError={(reload) => <SurveyError retry={reload} />}
      testID="frame-csat-survey-page-webview"
    />
  );
}

function SurveyError({ retry }: { retry: () => void }) {
  const { KZStyleCardBgcolor } = useKZTheme().KZComponents;
  return (
    <ContactUsErrorPage
      title={getText('cx_agent_survey_webview_page_error_title')}
      subTitle={getText('cx_agent_survey_webview_page_error_subtitle')}
      ctaLabel={getText('cx_agent_survey_webview_page_error_button')}
      onClick={retry}
      style={[styles.error, { backgroundColor: KZStyleCardBgcolor }]}
    />
  );
}

const styles = StyleSheet.create({ error: { ...StyleSheet.absoluteFill, height: 'auto' } });
