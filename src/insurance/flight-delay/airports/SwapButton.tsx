import { StyleSheet, View } from 'react-native';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { SwapIcon } from '../pictures/SwapIcon';

/** Exchanges the two ends of a route. */
export const SwapButton = ({ onPress }: { onPress: () => void }) => (
  <ZNKTouchableWrapper smartKey="ins_flight_delay_search_form_switch_button" onPress={onPress}>
    <View style={styles.button}>
      <SwapIcon width={24} height={24} accentColor={appResources.color.uiLightPrimary} />
    </View>
  </ZNKTouchableWrapper>
);

const SIZE = 40;

const styles = StyleSheet.create({
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appResources.color.uiBluePrimary,
  },
});
