import { openLinkInAppBrowser } from '@/insurance/shared/inAppBrowser';
import { insuranceRequest, useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { tellAtBottom } from '@/insurance/shared/tellReason';
import { useIsOpen } from '@/insurance/shared/useIsOpen';
import { getText } from '@/localisation/i18nFacade';
import { interactionHelpers } from '@/platform/interactionHelpers';
import { safeAwait } from '@/platform/safeAwait';
import { untilOpened } from '@/platform/taps/openOnce';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';

export interface RiplayLink {
  riplayUrl?: string;
}

const fetchFWDConvertRiplay = insuranceRequest<RiplayLink, RiplayLink | undefined>(
  'FETCH_FWD_CONVERT_RIPLAY',
  '/v2/fwd/convertRiplay',
);

/**
 * Opens the summary of an insurance that is made for one customer, whom the link names. `showPopup` shows a popup that
 * asks for patience, and takes it away.
 */
export function useSummaryOfTerms(showPopup?: (isShown: boolean) => void) {
  const convert = useInsuranceRequest(fetchFWDConvertRiplay);
  const isOpen = useIsOpen();
  return useOneAtATime(async (riplayUrl: string) => {
    showPopup?.(true);
    const [answer] = await safeAwait(convert({ riplayUrl }));
    if (showPopup) {
      // An iPhone would close the summary in the place of the popup that is leaving.
      await new Promise<void>((resolve) =>
        interactionHelpers.runAfterModalClose(() => showPopup(false), resolve),
      );
    }
    if (!isOpen.current) return;
    if (answer?.riplayUrl) {
      openLinkInAppBrowser(answer.riplayUrl);
      await untilOpened();
    } else tellAtBottom(getText('general_error_internal_server_error'), 2000);
  });
}

/** Opens a document that is the same for everybody. Its address may have been broken over several lines. */
export const openDirectLink = (link: string) =>
  openLinkInAppBrowser(link.replace(/\r\n|\n|\r/g, ''));
