import { StyleSheet, View } from 'react-native';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { HeaderStrip } from '@/shared/navigation/headers/HeaderStrip';
import { FullScreenError } from '@/shared/pageState/FullScreenError';
import type { ServiceError } from '@/shared/services/ServiceError';
import { useHintPause } from '@/vacation/header/coachmarkQueue';
import { VacationNotice } from './VacationNotice';

const texts = {
  general: ['vacation_error_general_title', 'vacation_error_general_message'],
  articles: ['vacation_error_article_list_title', 'vacation_error_article_list_message'],
  destinations: [
    'vacation_error_destination_list_title',
    'vacation_error_destination_list_message',
  ],
} satisfies Record<string, [title: TextKey, message: TextKey]>;

interface VacationErrorViewProps {
  error?: ServiceError | null;
  /** Called by the try-again button, which is there only with it. */
  retry?: () => void;
  /** What couldn't be shown. */
  subject?: keyof typeof texts;
  /** Whether the page's header is see-through. */
  withNavigationHeader?: boolean;
}

/**
 * Fills the place of a page that has failed, which must have a height. An answer that never came is a lost
 * connection.
 */
export function VacationErrorView({
  error,
  retry,
  subject = 'general',
  withNavigationHeader = false,
}: VacationErrorViewProps) {
  useHintPause();
  const [title, message] = texts[subject];
  const isAnswered = error?.response && error.code !== 'ECONNABORTED';
  return (
    <View style={styles.place}>
      {isAnswered ? (
        <VacationNotice
          title={getText(title)}
          message={getText(message)}
          buttonText={getText('general_button_try_again')}
          onPress={retry}
        />
      ) : (
        <FullScreenError retry={retry} style={styles.noConnection} />
      )}
      {withNavigationHeader && <HeaderStrip />}
    </View>
  );
}

const styles = StyleSheet.create({ place: { flex: 1 }, noConnection: { width: '100%' } });
