import { StyleSheet, View } from 'react-native';
import { inert } from '@/kits/common/inert';
import { ZNKButton, ZNKCardView, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

/** What every hint of explore says beside the control that it points at. A press anywhere closes the hint. */
export const ExploreTutorText = ({ message }: { message: string }) => (
  <ZNKCardView style={styles.card}>
    <ZNKText>{message}</ZNKText>
    <View {...inert} style={styles.close}>
      <ZNKButton variant="text" smartKey="explore_feed_tutor_close_text" />
    </View>
  </ZNKCardView>
);

const { s, xs, m } = appResources.spacing;
const styles = StyleSheet.create({
  card: { paddingHorizontal: s, paddingVertical: xs, marginHorizontal: m },
  close: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
});
