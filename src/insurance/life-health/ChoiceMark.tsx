import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';

/** The ring with a dot by which one of several cards is seen to be chosen. The card itself tells it to readers. */
export const ChoiceMark = ({ isChosen }: { isChosen: boolean }) => (
  <View style={[styles.ring, isChosen && styles.chosenRing]}>
    <View style={[styles.dot, isChosen && styles.chosenDot]} />
  </View>
);

const { border, color } = appResources;

const styles = StyleSheet.create({
  ring: {
    width: 15,
    height: 15,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: border.radius.rounded,
    borderWidth: border.width.bold,
    borderColor: color.uiDarkSecondary,
  },
  chosenRing: { borderColor: color.uiBlueSecondary },
  dot: {
    width: 5,
    height: 5,
    borderRadius: border.radius.rounded,
    backgroundColor: color.uiDarkSecondary,
  },
  chosenDot: { backgroundColor: color.uiBlueSecondary },
});
