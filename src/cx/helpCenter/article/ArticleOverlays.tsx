import { useState } from 'react';
import { ArticleModalInfoPopup } from '@/cx/helpcenter-kit/ArticleModalInfoPopup';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { HandledModal, ModalHandler } from '@/platform/HandledModal';
import { LoadingPopup } from '@/shared/modals/LoadingPopup';
import { ModalWithHeader } from '@/shared/modals/ModalWithHeader';
import { WebPage } from '@/shared/web/WebPage';
import type { ArticleDetailScreenState } from './withKeptArticle';

interface ArticleOverlaysProps {
  state: ArticleDetailScreenState;
  onCloseWebView: () => void;
  /** The customer has read that the form is sent. */
  onPressPopup: () => void;
}

/** What covers an article: a form on its way, the news that it has arrived, and web pages. */
export function ArticleOverlays({ state, onCloseWebView, onPressPopup }: ArticleOverlaysProps) {
  const [modals] = useState(() => new ModalHandler());
  const webViewTitle = getText('cx_helpcenter_webview_title');
  return (
    <>
      <HandledModal
        Modal={LoadingPopup}
        visibilityPropName="visible"
        handler={modals}
        isVisible={state.isLoading}
        message={getText('general_loading_fullscreen_title')}
      />
      <HandledModal
        Modal={ArticleModalInfoPopup}
        visibilityPropName="visibility"
        handler={modals}
        isVisible={state.showPopup}
        titleText={getText('cx_helpcenter_submit_form_success_title')}
        descriptionText={getText('cx_helpcenter_submit_form_success_description')}
        primaryButtonText={getText('cx_helpcenter_ok_button')}
        onPrimaryButtonPress={onPressPopup}
      />
      <ModalWithHeader
        isVisible={state.isOpenWebView}
        title={webViewTitle}
        themeColor={appResources.color.brandKarvelBlue}
        onCloseButtonPress={onCloseWebView}
      >
        <WebPage uri={state.webViewUrl} title={webViewTitle} withSession />
      </ModalWithHeader>
    </>
  );
}
