import { StyleSheet, View } from 'react-native';
import { Illustration } from '@/kits/common/pictures/Illustration';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { HeaderStrip } from '@/shared/navigation/headers/HeaderStrip';

export const DestinationEmptyState = () => (
  <View style={styles.page}>
    <Illustration
      width={120}
      height={120}
      accentColor={color.brandKarvelBlue}
      tint={tint}
      lines={[map, folds, way, question]}
    />
    <ZNKText variant="title-1" style={styles.text}>
      {getText('vacation_destination_page_empty_state_title')}
    </ZNKText>
    <ZNKText variant="ui-small" ink="secondary" style={styles.text}>
      {getText('vacation_destination_page_empty_state_description')}
    </ZNKText>
    <HeaderStrip />
  </View>
);

/* A folded map with a way that is marked on it, and a question. */
const tint = 'M16 27l20-8 22 8 20-8v33a17 17 0 0 0-22 21l-20-7-20 8z';
const map = 'M56 65l-2-1-22-8-21 8V22l21-8 22 8 21-8v37';
const folds = 'M32 14v42M54 22v32';
const way = 'M18 46c4-10 9 2 13-8M38 32l5 5M43 32l-5 5';
const question = 'M70 65a3 3 0 1 1 4.5 2.6c-1 .6-1.5 1-1.5 2.2M73 73.5v.1';

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s,
    paddingHorizontal: spacing.xl,
    backgroundColor: color.uiLightPrimary,
  },
  text: { textAlign: 'center' },
});
