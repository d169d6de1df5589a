import { StyleSheet, View } from 'react-native';
import { LoginPicture } from '@/kits/common/pictures/LoginPicture';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { deepLinkOpener } from '@/platform/deepLinkOpener';

interface ExploreLoginPromptProps {
  isLoggedIn: boolean;
  /** Called before the application opens the page to log in, or to register. */
  onPressButton?: () => void;
}

/** Ends the lists of those who aren't logged in, and so see no further posts. */
export function ExploreLoginPrompt({ isLoggedIn, onPressButton }: ExploreLoginPromptProps) {
  if (isLoggedIn) return null;
  const open = (link: string) => () => {
    onPressButton?.();
    deepLinkOpener.openURL(link);
  };
  return (
    <View style={styles.card}>
      <LoginPicture width={48} height={64} accentColor={color.uiLightSecondary} />
      <View style={styles.texts}>
        <ZNKText variant="title-2" ink="white" smartKey="explore_feed_login_prompt_title" />
        <ZNKText
          variant="ui-small"
          smartKey="explore_feed_login_prompt_description"
          style={styles.description}
        />
        <View style={styles.buttons}>
          <ZNKButton
            variant={ZNKButton.VARIANT.OUTLINE_WHITE}
            smartKey="general_login_button"
            onPress={open('quorvanta://login')}
          />
          <ZNKButton
            smartKey="general_register_button"
            onPress={open('quorvanta://user/register')}
          />
        </View>
      </View>
    </View>
  );
}

const { border, color, elevation, spacing } = appResources;
const styles = StyleSheet.create({
  card: {
    ...elevation.container,
    flexDirection: 'row',
    margin: spacing.m,
    padding: spacing.m,
    borderRadius: border.radius.default,
    backgroundColor: color.uiDarkStain,
  },
  texts: { flex: 1, marginLeft: spacing.s },
  description: { marginTop: spacing.xxs, color: color.uiLightSecondary },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs, marginTop: spacing.m },
});
