/*
 * Shows the parts of a help center article page, each in a labelled sample filled with localised
 * and sample texts. Parts that are controlled from outside, namely the language switcher, the
 * popup and the collapsible section, get small wrappers that hold their state, so they respond to
 * presses. The others are stateless here and get empty handlers. Each wrapper keeps its state to
 * itself, so using one sample leaves the others as they are.
 */
import { useState } from 'react';
import { ArticleLanguageSwitcher } from '@/cx/helpcenter-kit/ArticleLanguageSwitcher';
import { ArticleListItem } from '@/cx/helpcenter-kit/ArticleListItem';
import { ArticleModalInfoPopup } from '@/cx/helpcenter-kit/ArticleModalInfoPopup';
import { ArticleProductList } from '@/cx/helpcenter-kit/ArticleProductList';
import { ArticleVote } from '@/cx/helpcenter-kit/ArticleVote';
import { Collapsible } from '@/cx/helpcenter-kit/Collapsible';
import { HelpCenterBreadcrumb } from '@/cx/helpcenter-kit/HelpCenterBreadcrumb';
import { ZNKButton, ZNKCardView, ZNKText } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { PageSample } from '../PageSample';
import { sampleTexts } from '../sampleTexts';

function Languages() {
  // The switcher doesn't own the selection: whatever value it passes to onPress is stored and
  // comes back as selectedLang. The initial code is a bare language, while the list entries also
  // carry a country.
  const [code, setCode] = useState('en');
  return (
    <ArticleLanguageSwitcher
      lang={['en_ID', 'id_ID', 'th_TH', 'vi_VN', 'ms_MY']}
      selectedLang={code}
      title={getText('cx_helpcenter_language_switcher_title')}
      onPress={setCode}
    />
  );
}

function Popup() {
  const [isShown, setIsShown] = useState(false);
  // The primary button and a press on the backdrop both end here, so the popup closes the same way
  // for either.
  const close = () => setIsShown(false);
  return (
    <>
      <ZNKButton text={sampleTexts().word} onPress={() => setIsShown(true)} />
      <ArticleModalInfoPopup
        visibility={isShown}
        titleText={getText('cx_helpcenter_submit_form_success_title')}
        descriptionText={getText('cx_helpcenter_submit_form_success_description')}
        primaryButtonText={getText('cx_helpcenter_ok_button')}
        onPrimaryButtonPress={close}
        onBackdropPress={close}
      />
    </>
  );
}

/**
 * The section starts collapsed, and its parent has to flip the flag: without onPress updating it,
 * expanded would stay false and the paragraph would not be opened.
 */
function Section() {
  const { title, paragraph } = sampleTexts();
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <Collapsible title={title} expanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)}>
      <ZNKText>{paragraph}</ZNKText>
    </Collapsible>
  );
}

export default function HelpCenterArticleSamples() {
  const { word, title, line, paragraph } = sampleTexts();
  // Each text serves as both slug and title, so the three sample texts need to differ for the
  // slugs to be unique. They are a short title, a line and a whole paragraph, which shows how the
  // list copes with growing lengths.
  const articles = [title, line, paragraph].map((text) => ({ slug: text, title: text }));
  // The vote appears twice so that its enabled and disabled looks can be compared side by side.
  return (
    <>
      <PageSample label="HelpCenterBreadcrumb">
        <HelpCenterBreadcrumb
          items={[getText('cx_helpcenter_header_title'), title, line].map((text) => ({
            text,
            route: { routeName: text },
          }))}
          handlePress={() => {}}
        />
      </PageSample>
      <PageSample label="ArticleLanguageSwitcher">
        <Languages />
      </PageSample>
      <PageSample label="ArticleVote">
        <ArticleVote onPress={() => {}} isVotingDisabled={false} />
      </PageSample>
      <PageSample label="ArticleVote, disabled">
        <ArticleVote onPress={() => {}} isVotingDisabled />
      </PageSample>
      <PageSample label="ArticleModalInfoPopup">
        <Popup />
      </PageSample>
      <PageSample label="ArticleProductList">
        <ZNKCardView>
          <ArticleProductList
            icon="/host/pictures/products/flight.svg"
            title={title}
            showTitle
            index={0}
            articles={articles}
            handlePressArticle={() => {}}
            handlePressMore={() => {}}
          />
        </ZNKCardView>
      </PageSample>
      <PageSample label="Collapsible">
        <Section />
      </PageSample>
      <PageSample label="ArticleListItem">
        <ArticleListItem
          article={{ title: line, slug: word, articleOrder: 1 }}
          onPress={() => {}}
        />
      </PageSample>
    </>
  );
}
