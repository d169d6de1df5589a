import { openLinkInAppBrowser } from '@/insurance/shared/inAppBrowser';
import { insuranceRequest, useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { tellAtBottom } from '@/insurance/shared/tellReason';
import { useIsOpen } from '@/insurance/shared/useIsOpen';
import { getText } from '@/localisation/i18nFacade';
import { safeAwait } from '@/platform/safeAwait';

export interface RiplayLink {
  riplayUrl?: string;
}

const fetchFWDConvertRiplay = insuranceRequest<RiplayLink, RiplayLink | undefined>(
  'FETCH_FWD_CONVERT_RIPLAY',
  '/v2/fwd/convertRiplay',
);

/** Opens the summary of an insurance that is made for one customer, whom the link names. */
export function useSummaryOfTerms() {
  const convert = useInsuranceRequest(fetchFWDConvertRiplay);
  const isOpen = useIsOpen();
  return async (riplayUrl: string) => {
    const [answer] = await safeAwait(convert({ riplayUrl }));
    if (!isOpen.current) return;
    if (answer?.riplayUrl) openLinkInAppBrowser(answer.riplayUrl);
    else tellAtBottom(getText('general_error_internal_server_error'), 2000);
  };
}

/** Opens a document that is the same for everybody. Its address may have been broken over several lines. */
export const openDirectLink = (link: string) =>
  openLinkInAppBrowser(link.replace(/\r\n|\n|\r/g, ''));
