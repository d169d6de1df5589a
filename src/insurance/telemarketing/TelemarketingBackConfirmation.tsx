import { type PropsWithChildren, useState } from 'react';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import { getText } from '@/localisation/i18nFacade';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import type { CompatNavigation } from '@/shared/navigation/types';
import { takeCallProposal } from './callProposal';
import { TelemarketingConfirmationModal } from './TelemarketingConfirmationModal';
import { TelemarketingTracking } from './TelemarketingTracking';
import { type PageIdentifier, TITLE_MAP } from './telemarketingPageConstants';
import { type PageBackOptions, usePageBack } from './usePageBack';

interface TelemarketingBackConfirmationProps {
  pageIdentifier: PageIdentifier;
  /** Whether a call is offered before the page is left. */
  overrideBackButton: boolean;
  navigation: CompatNavigation;
  insuranceProductSpec?: InsuranceProductSpec;
  /** In place of the title that its kind of page has. */
  title?: string;
  /** For a page that has a way back of its own. */
  goBack?: () => void;
}

/**
 * Stands around a page's content, and has its header and its way back: to who leaves it offers a call, once in thirty
 * days for each kind of page.
 */
export function TelemarketingBackConfirmation({
  pageIdentifier,
  overrideBackButton,
  navigation,
  insuranceProductSpec,
  title = getText(TITLE_MAP[pageIdentifier]),
  goBack = () => navigation.goBack(),
  children,
}: PropsWithChildren<TelemarketingBackConfirmationProps>) {
  const [isModalVisible, setIsModalVisible] = useState(false);
  const [tracking] = useState(
    () => new TelemarketingTracking({ productSpec: insuranceProductSpec }),
  );

  // A second press waits for nothing: the phone still looks up when a call was offered last.
  const leave = useOneAtATime(async () => {
    if (!overrideBackButton || !(await takeCallProposal(pageIdentifier))) {
      goBack();
      return;
    }
    tracking.trackProductListModalBackConfirmationLoad();
    setIsModalVisible(true);
  });

  return (
    <>
      {/* Listens before the content does: a tray that opens with the page is asked first. */}
      <PageBack navigation={navigation} title={title} goBack={leave} />
      {children}
      <TelemarketingConfirmationModal
        isVisible={isModalVisible}
        onClose={() => setIsModalVisible(false)}
        onLeave={goBack}
        insuranceProductSpec={insuranceProductSpec}
      />
    </>
  );
}

function PageBack(options: PageBackOptions) {
  usePageBack(options);
  return null;
}
