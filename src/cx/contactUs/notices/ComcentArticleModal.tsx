import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMinimizedCallUtil } from '@/cx/call/useMinimizedCallUtil';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { KZButton, KZPrimitives, KZText } from '@/kits/kz';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { useLatest } from '@/platform/useLatest';
import { ContactUsModal } from './ContactUsModal';
import type { CommunicationArticle } from './communicationCenterService';
import { type ComcentTrackerOptions, useComcentBannerTracker } from './useComcentBannerTracker';

interface ComcentArticleModalProps extends ComcentTrackerOptions {
  isVisible: boolean;
  articleData?: CommunicationArticle;
  handleToggleTray: (isOpen: boolean) => void;
}

/** Two modals must not be open at once, so the question that may follow waits until this one has left. */
const MODAL_EXIT = 500;
const LINK_DELAY = 100;

/** A whole notice, and the way to all that is known about it. */
export function ComcentArticleModal({
  isVisible,
  articleData: article,
  handleToggleTray,
  ...trackerOptions
}: ComcentArticleModalProps) {
  const { handleTrackClickReadMore, handleTrackClickUnderstood } =
    useComcentBannerTracker(trackerOptions);
  const latestCallUtil = useLatest(useMinimizedCallUtil({}));
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const close = () => handleToggleTray(false);

  function openArticle() {
    if (!article) return;
    handleTrackClickReadMore(article);
    const link = `quorvanta://flight/force_majeure/${article.articleId}`;
    timer.current = setTimeout(() => deepLinkOpener.openURL(link), LINK_DELAY);
  }

  function readMore() {
    close();
    clearTimeout(timer.current);
    timer.current = setTimeout(
      () => latestCallUtil.current.handlePressMiddleware(openArticle),
      MODAL_EXIT,
    );
  }

  function confirm() {
    if (!article) return;
    close();
    handleTrackClickUnderstood(article);
  }

  return (
    <ContactUsModal
      show={isVisible}
      title={article?.articleTitle ?? ''}
      onDismiss={close}
      footerContainer={
        <View style={styles.footer}>
          <KZButton
            size="LARGE"
            stretchable
            label={getText('cx_contactus_read_more')}
            TrailingIcon={ChevronRightIcon}
            onPress={readMore}
          />
          <KZButton
            size="LARGE"
            role="SECONDARY"
            stretchable
            label={getText('cx_contactus_understood')}
            onPress={confirm}
          />
        </View>
      }
    >
      <View testID="frame-commcent-modal" style={styles.body}>
        <KZText variant="paragraphNormal" testID="label-commcent-description">
          {article?.articleDescription}
        </KZText>
        <View>
          <KZText variant="uiNormal" testID="label-last-updated">
            {getText('cx_contactus_last_updated_at')}
          </KZText>
          <KZText variant="paragraphSmall" testID="label-commcent-last-updated">
            {article?.lastUpdateAt}
          </KZText>
        </View>
      </View>
    </ContactUsModal>
  );
}

const { KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  body: { gap: KZSize.lg, paddingHorizontal: KZSize.lg, paddingBottom: KZSize.lg },
  footer: { gap: KZSize.sm, paddingHorizontal: KZSize.lg, paddingBottom: KZSize.lg },
});
