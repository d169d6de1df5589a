import { type RefObject, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlusIcon } from '@/kits/common/pictures/PlusIcon';
import { ZNKImage, ZNKTouchableWrapper } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import type { AppCoachmarkHandle } from '@/shared/coachmark/AppCoachmark';
import { ExploreHint } from '../components/ExploreHint';
import { EXPLORE_COACHMARK_SUBMISSION_BUTTON } from '../exploreFeedConstants';
import { SubmissionTray } from './SubmissionTray';
import { useSubmissionMode } from './useSubmissionMode';

interface ExploreSubmissionButtonProps {
  /** Gets the hint that explains the button, for whoever decides when. */
  coachmarkRef?: RefObject<AppCoachmarkHandle | null>;
  onButtonPressed?: () => void;
  /** Told which kind of post was chosen. */
  onSubmissionTypePressed?: (type: string) => void;
  /** The parent reaches the lower edge of the screen, where some iPhones have their home bar. */
  isAtScreenEnd?: boolean;
}

/**
 * The button for a new post, over the lower right corner of its parent. Remote settings decide whether there is one.
 * It is for those who are logged in.
 */
export function ExploreSubmissionButton({
  coachmarkRef,
  onButtonPressed,
  onSubmissionTypePressed,
  isAtScreenEnd = false,
}: ExploreSubmissionButtonProps) {
  const mode = useSubmissionMode();
  const [isTrayOpen, setIsTrayOpen] = useState(false);
  const openLink = useOpeningPress((link: string) => {
    onButtonPressed?.();
    deepLinkOpener.openURL(link);
  });
  if (!mode) return null;

  const openTray = () => {
    onButtonPressed?.();
    setIsTrayOpen(true);
  };
  return (
    <>
      <View
        style={[
          styles.place,
          mode.image && styles.pictureCorner,
          isAtScreenEnd && ZNKUtil.isIphoneX() && styles.raised,
        ]}
      >
        <ExploreHint
          coachmarkRef={coachmarkRef}
          coachmarkKey={EXPLORE_COACHMARK_SUBMISSION_BUTTON}
          messageKey="explore_feed_coachmark_submit"
        >
          <ZNKTouchableWrapper
            isFeedbackEnabled={false}
            accessibilityLabel={getText('explore_feed_submission_title')}
            onPress={() => (mode.link ? openLink(mode.link) : openTray())}
          >
            {mode.image ? (
              <ZNKImage source={{ uri: mode.image }} style={styles.picture} />
            ) : (
              <View style={styles.round}>
                <PlusIcon accentColor={color.uiLightPrimary} />
              </View>
            )}
          </ZNKTouchableWrapper>
        </ExploreHint>
      </View>
      {mode.entryPoints && (
        <SubmissionTray
          isOpen={isTrayOpen}
          entryPoints={mode.entryPoints}
          onClose={() => setIsTrayOpen(false)}
          onTypePressed={onSubmissionTypePressed}
        />
      )}
    </>
  );
}

const { color, spacing } = appResources;
const styles = StyleSheet.create({
  place: { position: 'absolute', right: spacing.l, bottom: spacing.l, zIndex: 1 },
  pictureCorner: { right: spacing.xxs, bottom: spacing.xxs },
  raised: { marginBottom: spacing.m },
  picture: { width: 92, height: 82 },
  round: { padding: spacing.m, borderRadius: 100, backgroundColor: color.uiBluePrimary },
});
