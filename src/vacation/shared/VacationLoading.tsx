import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { HeaderStrip } from '@/shared/navigation/headers/HeaderStrip';
import { FullScreenLoading } from '@/shared/pageState/FullScreenLoading';
import { useHintPause } from '@/vacation/header/coachmarkQueue';

const PHRASES = 100;

const pickPhrase = () => `vacation_loading_${Math.floor(Math.random() * PHRASES) + 1}` as TextKey;

/** Covers a page that has nothing to show yet, with a traveller's moment that is another one each time. */
export function VacationLoading({ withNavigationHeader = false }) {
  useHintPause();
  const [phrase] = useState(pickPhrase);
  return (
    <View style={styles.page}>
      <FullScreenLoading
        title={getText(phrase)}
        message={getText('general_loading_fullscreen_title')}
        style={StyleSheet.absoluteFill}
      />
      {withNavigationHeader && <HeaderStrip />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
