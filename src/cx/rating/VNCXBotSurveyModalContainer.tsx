import { generateUuid } from '@/platform/generateUuid';
import { EmbeddedRoot } from '@/shared/embedded/EmbeddedRoot';
import { vintrelEventNotifier } from '@/shared/embedded/vintrelEventNotifier';
import { BotSurveyModal } from './BotSurveyModal';
import type { SurveyRootProps } from './VNCXChatBubbleContainer';

/** The part of the dialog that the host is told of, the same for every dialog while the app runs. */
const closeId = generateUuid();

/** The survey about the virtual assistant, with which the host fills a dialog. */
export const VNCXBotSurveyModalContainer = ({ rootTag, channelId, messageId }: SurveyRootProps) => (
  <EmbeddedRoot rootTag={rootTag}>
    <BotSurveyModal
      channelId={channelId}
      messageId={messageId}
      handleClose={() => vintrelEventNotifier.onNotify(rootTag, closeId, 'onModalClose', {})}
    />
  </EmbeddedRoot>
);
