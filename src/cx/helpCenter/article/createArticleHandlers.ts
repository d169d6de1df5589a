import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';
import {
  AMPLITUDE_EVENT_TYPE,
  CLICK_ACTION,
  DEEPLINK_CONTACTUS,
  DEEPLINK_HELPCENTER,
  DEEPLINK_HELPCENTER_SEARCH_PATH,
  DEEPLINK_MYINBOX,
  EVENT_SOURCE,
  EVENT_TYPE,
  PAGE_NAME,
  QUERY_SOURCE,
  ROUTE_HELPCENTER_SEARCH,
  VOTE,
} from '@/cx/shared/cxConstants';
import { cxTracker } from '@/cx/shared/cxTracker';
import type { TrackSpec } from '@/cx/shared/trackPage';
import { ZNKSnackbarContainer } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { interactionHelpers } from '@/platform/interactionHelpers';
import { safeAwait } from '@/platform/safeAwait';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import { findErrorText } from '@/platform/viewDescription/findErrorText';
import type { ViewDescriptionHandle } from '@/platform/viewDescription/types';
import type { FeatureControl } from '@/shared/featureControl/featureControlService';
import type { CompatNavigation } from '@/shared/navigation/types';
import type { VoteAnswer } from './ArticleVoteTray';
import {
  type ArticleVoteResources,
  actionSubmitForm,
  type HelpCenterArticleDetail,
} from './articleActions';
import type { TrackArticle } from './openArticleLink';
import { getVoteOption, getVoteQuestions } from './voteQuestions';
import type { KeptState } from './withKeptArticle';

/** What the handlers read at the moment of a press. */
interface ArticleSituation extends TrackSpec, KeptState {
  navigation: CompatNavigation;
  article?: HelpCenterArticleDetail;
  voteTexts?: ArticleVoteResources;
  voteTray?: FeatureControl;
}

interface ArticleParts {
  formRef: RefObject<ViewDescriptionHandle | null>;
  scrollViewRef: RefObject<ScrollView | null>;
}

const SEARCH_LINK = `${DEEPLINK_HELPCENTER}/${DEEPLINK_HELPCENTER_SEARCH_PATH}`;
const CONTACT_US_LINK = `${DEEPLINK_CONTACTUS}?source=${QUERY_SOURCE.HC_ARTICLE}`;

/** What the controls of an article do. Made once, so that a change of the page doesn't draw the article anew. */
export function createArticleHandlers(
  latest: RefObject<ArticleSituation>,
  { formRef, scrollViewRef }: ArticleParts,
) {
  const getPageFields = () => {
    const { country, lang, currency } = latest.current;
    const pageName = PAGE_NAME.ARTICLE_DETAIL;
    return { type: cxTracker.TYPE, pageName, country, lang, currency };
  };
  const trackFunction: TrackArticle = (extra) => {
    const deepLinkURL = latest.current.navigation.getParam('deepLinkURL');
    const eventType = EVENT_TYPE.HCN_EVENT;
    cxTracker.trackEvent({ ...getPageFields(), eventType, deepLinkURL, ...extra });
  };
  const trackAmplitude: TrackArticle = (extra) => {
    const eventType = AMPLITUDE_EVENT_TYPE.HCN_ARTICLE;
    cxTracker.trackSegment({ ...getPageFields(), eventType, ...extra });
  };
  const trackClick = (deepLinkURL: string, actionCategory: string) =>
    trackFunction({ eventSource: EVENT_SOURCE.CLICK, deepLinkURL, actionCategory });

  return {
    trackFunction,
    trackAmplitude,

    /** Scrolls to a title, or to the top when there is none of this id. */
    scrollTo(titleId: string) {
      const target = formRef.current?.scrollableComponents[titleId];
      if (target && 'current' in target && target.current) formRef.current?.scrollTo(titleId);
      else scrollViewRef.current?.scrollTo({ y: 0, animated: true });
    },

    handleFormChange() {
      latest.current.isFormTouched.current = true;
    },

    async handleSubmitForm() {
      const { article, setState } = latest.current;
      const form = formRef.current;
      if (!article || !form) return;
      const error = findErrorText(form.validate());
      if (error) return showRefusal(error);
      trackClick(DEEPLINK_MYINBOX, CLICK_ACTION.SUBMIT_FORM);
      setState({ isLoading: true });
      const { formTarget = '', url } = article;
      const [answer] = await safeAwait(
        actionSubmitForm(formTarget, { formObject: form.getValues(), url }),
      );
      const isSent = answer?.submitStatus === 'SUCCESS';
      setState({ isLoading: false, showPopup: isSent });
      if (!isSent) showRefusal(answer?.message);
    },

    /** The form has been sent, and the answer will be in the inbox. */
    handlePopupOnPress() {
      // An iPhone would close the inbox in the place of the popup that is leaving.
      interactionHelpers.runAfterModalClose(
        () => latest.current.setState({ showPopup: false }),
        () => deepLinkOpener.openURL(DEEPLINK_MYINBOX),
      );
      trackClick(DEEPLINK_MYINBOX, CLICK_ACTION.POP_UP_SUBMIT);
    },

    handleOpenWebView: (webViewUrl: string) =>
      latest.current.setState({ isOpenWebView: true, webViewUrl }),
    handleCloseWebView: () => latest.current.setState({ isOpenWebView: false }),

    handleContactUsOnPress() {
      trackClick(CONTACT_US_LINK, CLICK_ACTION.CONTACT_US);
      trackAmplitude({ eventAction: EVENT_SOURCE.CLICK_CONTACT_US });
      deepLinkOpener.openURL(CONTACT_US_LINK);
    },

    handleSearchOnPress() {
      // An open search page may lie below this one, and going back to it would lose a form that is begun.
      latest.current.navigation.push(ROUTE_HELPCENTER_SEARCH);
      trackFunction({ eventSource: EVENT_SOURCE.TAP_SEARCH, deepLinkURL: SEARCH_LINK });
      trackAmplitude({ eventAction: EVENT_SOURCE.TAP_SEARCH });
    },

    handleLanguageChange(selectedLang: string) {
      // From an error the article may be back at once, with its search where the language was.
      noteChangeUnderFinger();
      latest.current.setState({ selectedLang });
    },

    /** A yes is thanked for. A no is asked for its reasons, where there is anything to ask. */
    handleVoteOnPress(voteResult: string) {
      const { state, setState, voteTexts, voteTray } = latest.current;
      if (state.isVotingDisabled) return;
      if (voteResult === VOTE.YES) {
        setState({
          currentVoteType: voteResult,
          overrideIsSubmitted: true,
          isVoteTrayVisible: true,
          isVotingDisabled: true,
        });
        trackFunction({ eventSource: EVENT_SOURCE.VOTE, voteResult });
        return;
      }
      const { withOptions, withTextInput } = getVoteQuestions(voteTray);
      const isAnythingAsked = withOptions
        ? getVoteOption(voteTexts, voteResult).length > 0
        : withTextInput;
      if (!voteTray?.enabled || !isAnythingAsked) return;
      setState({ currentVoteType: voteResult, isVoteTrayVisible: true });
    },

    handleVoteSubmit({ voteFeedback, voteComment }: VoteAnswer) {
      const { state, setState } = latest.current;
      trackFunction({
        eventSource: EVENT_SOURCE.VOTE,
        voteResult: state.currentVoteType,
        voteFeedback: JSON.stringify(voteFeedback),
        voteComment,
      });
      trackAmplitude({ eventAction: EVENT_SOURCE.VOTE });
      setState({ isVotingDisabled: true });
    },

    handleVoteDismiss: () => latest.current.setState({ isVoteTrayVisible: false }),
  };
}

export type ArticleHandlers = ReturnType<typeof createArticleHandlers>;

const showRefusal = (message?: string) =>
  ZNKSnackbarContainer.show({
    message: message || getText('general_error_internal_server_error'),
    variant: ZNKSnackbarContainer.VARIANT.ALERT,
    actionText: getText('cx_helpcenter_close_button'),
    position: 'top',
    offset: ZNKUtil.getAppBarHeight(),
    duration: 5000,
  });
