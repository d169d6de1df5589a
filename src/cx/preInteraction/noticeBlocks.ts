import {
  type MerchandisingSlotConfig,
  readMerchandisingSlot,
} from '@/cx/merchandising/readMerchandisingSlot';
import { FEATURE_HC_IMPORTANT_NOTICE, GET_PIF_FORMLESS_CHANNELID } from '@/cx/shared/cxConstants';
import { toBoolean } from '@/cx/shared/cxUtils';
import { helpCenterRequest } from '@/cx/shared/helpCenterService';
import { safeAwait } from '@/platform/safeAwait';
import { featureControlService } from '@/shared/featureControl/featureControlService';

interface Channel {
  /** Names the conversation that a chat from here belongs to. */
  channelId?: string | null;
}

export interface NoticeBlocks {
  importantNotice: MerchandisingSlotConfig;
  findMoreHelp: MerchandisingSlotConfig;
  callToAction: MerchandisingSlotConfig & { params: { channelId: string | null } };
}

const openChannel = helpCenterRequest<undefined, Channel>(GET_PIF_FORMLESS_CHANNELID);

/** Each request opens a new channel. */
export async function fetchChannelId(): Promise<Channel> {
  const [channel] = await safeAwait(openChannel(undefined));
  return channel ?? { channelId: null };
}

export const fetchFeatureHCImportantNotice = () =>
  featureControlService.getFeature(FEATURE_HC_IMPORTANT_NOTICE);

/** What the page shows. Whatever fails is switched off. */
export async function fetchNoticeBlocks(): Promise<NoticeBlocks> {
  const [[feature], { channelId = null }] = await Promise.all([
    safeAwait(fetchFeatureHCImportantNotice()),
    fetchChannelId(),
  ]);
  const properties = (feature?.enabled && feature.properties) || {};
  const readSlot = (isOn: unknown, page: unknown) => readMerchandisingSlot(toBoolean(isOn), page);
  return {
    importantNotice: readSlot(
      properties.isImportantNoticeEnabled,
      properties.importantNoticeMerchData,
    ),
    findMoreHelp: readSlot(properties.isFindMoreHelpEnabled, properties.findMoreHelpMerchData),
    callToAction: {
      ...readSlot(properties.isImportantNoticeNewCTAEnabled, properties.importantNoticeNewCTAData),
      params: { channelId },
    },
  };
}
