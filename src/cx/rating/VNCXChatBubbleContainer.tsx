import { useMemo } from 'react';
import { EmbeddedRoot } from '@/shared/embedded/EmbeddedRoot';
import { AgentSurveyBubble } from './AgentSurveyBubble';
import { type CxSurveyDetail, VNCXTypes } from './useAgentSurvey';

export interface SurveyRootProps {
  rootTag: number;
  /** What the host knows of the survey, as JSON. */
  vintrelCxDetail?: string;
  channelId: string;
  messageId: string;
}

/** The survey that the host shows as a message of a chat. */
export function VNCXChatBubbleContainer({
  rootTag,
  vintrelCxDetail,
  channelId,
  messageId,
}: SurveyRootProps) {
  const detail = useMemo(() => readDetail(vintrelCxDetail), [vintrelCxDetail]);
  return (
    <EmbeddedRoot rootTag={rootTag} isListItem>
      {detail.type && Object.hasOwn(VNCXTypes, detail.type) ? (
        <AgentSurveyBubble
          key={messageId}
          vintrelCxDetail={detail}
          channelId={channelId}
          messageId={messageId}
        />
      ) : null}
    </EmbeddedRoot>
  );
}

function readDetail(text = ''): CxSurveyDetail {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}
