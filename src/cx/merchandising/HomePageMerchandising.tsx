import { useContext } from 'react';
import { MinimizedCallContext } from '@/cx/call/MinimizedCallContext';
import { NativeMerchandisingView } from '@/merchandising/NativeMerchandisingView';
import type { FeatureControl } from '@/shared/featureControl/featureControlService';
import { readMerchandisingSlot } from './readMerchandisingSlot';

/** Notices and further help at the end of the help center's first page. During a call there are none. */
export function HomePageMerchandising({ feature }: { feature?: FeatureControl }) {
  const { ongoingCall } = useContext(MinimizedCallContext).state;
  if (ongoingCall || !feature?.enabled) return null;

  const { properties = {} } = feature;
  const slots = {
    notice: readMerchandisingSlot(
      properties.isImportantNoticeEnabled === 'true',
      properties.HCNImportantNoticeMerchData,
    ),
    help: readMerchandisingSlot(
      properties.isFindMoreHelpEnabled === 'true',
      properties.HCNFindMoreHelpMerchData,
    ),
  };
  return Object.entries(slots).map(
    ([name, { isEnabled, ...page }]) =>
      isEnabled && <NativeMerchandisingView key={name} {...page} />,
  );
}
