/*
 * Shows a drawn arrow, a title, a subtitle and a retry button in the middle of the room it is
 * given. It holds no state and does not know what failed: the button calls `onPress`, wrapped in
 * `givingWay`, and the owner must replace this view when the new answer comes.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { givingWay } from '@/platform/taps/secondTap';

/** Fills a page of explore, or what is left of it, when its first answer has failed. */
export const HashtagErrorView = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.page}>
    <Svg width={80} height={80} viewBox="0 0 80 80" fill="none">
      <Path
        d="M64 28a27 27 0 1 0 2.6 16M66 12v17H49"
        stroke="#0194F3"
        strokeWidth={6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
    <ZNKText
      variant="title-2"
      ink="white"
      smartKey="hashtag_lp_general_error_title"
      style={styles.title}
    />
    <ZNKText
      variant="ui-small"
      smartKey="hashtag_lp_general_error_subtitle"
      style={styles.subtitle}
    />
    <ZNKButton
      smartKey="hashtag_lp_retry_button_text"
      onPress={givingWay(onPress)}
      style={styles.button}
    />
  </View>
);

const { color, spacing } = appResources;
/**
 * `flex: 1` fills the page only where the parent has a height to share. The side padding is a
 * share of the parent's width: at 360 it takes 36 on each side and leaves 288 for the texts.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: '10%',
    backgroundColor: color.uiDarkPrimary,
  },
  title: { marginTop: spacing.xl, marginBottom: spacing.s, textAlign: 'center' },
  subtitle: { marginBottom: spacing.s, color: color.uiLightSecondary, textAlign: 'center' },
  button: { width: 152 },
});
