import { type RefObject, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlusIcon } from '@/kits/common/pictures/PlusIcon';
import { ZNKImage, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import type { AppCoachmarkHandle } from '@/shared/coachmark/AppCoachmark';
import { ConnectedCoachmark } from '@/shared/coachmark/ConnectedCoachmark';
import { ExploreTutorText } from '../components/ExploreTutorText';
import { EXPLORE_COACHMARK_SUBMISSION_BUTTON } from '../exploreFeedConstants';
import { SubmissionTray } from './SubmissionTray';
import { useSubmissionMode } from './useSubmissionMode';

interface ExploreSubmissionButtonProps {
  /** Gets the hint that explains the button, for whoever decides when. */
  coachmarkRef?: RefObject<AppCoachmarkHandle | null>;
  onButtonPressed?: () => void;
  /** Told which kind of post was chosen. */
  onSubmissionTypePressed?: (type: string) => void;
}

/**
 * The button for a new post, over the lower right corner of its parent. Remote settings decide whether there is one.
 * It is for those who are logged in.
 */
export function ExploreSubmissionButton({
  coachmarkRef,
  onButtonPressed,
  onSubmissionTypePressed,
}: ExploreSubmissionButtonProps) {
  const mode = useSubmissionMode();
  const [isTrayOpen, setIsTrayOpen] = useState(false);
  if (!mode) return null;

  const press = () => {
    onButtonPressed?.();
    if (mode.link) deepLinkOpener.openURL(mode.link);
    else setIsTrayOpen(true);
  };
  return (
    <>
      <View style={[styles.place, mode.image && styles.pictureCorner]}>
        <ConnectedCoachmark
          coachmarkRef={coachmarkRef}
          coachmarkKey={EXPLORE_COACHMARK_SUBMISSION_BUTTON}
          renderContent={() => (
            <ExploreTutorText message={getText('explore_feed_coachmark_submit')} />
          )}
        >
          <ZNKTouchableWrapper
            isFeedbackEnabled={false}
            accessibilityLabel={getText('explore_feed_submission_title')}
            onPress={press}
          >
            {mode.image ? (
              <ZNKImage source={{ uri: mode.image }} style={styles.picture} />
            ) : (
              <View style={styles.round}>
                <PlusIcon accentColor={color.uiLightPrimary} />
              </View>
            )}
          </ZNKTouchableWrapper>
        </ConnectedCoachmark>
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
  picture: { width: 92, height: 82 },
  round: { padding: spacing.m, borderRadius: 100, backgroundColor: color.uiBluePrimary },
});
