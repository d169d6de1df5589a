/*
 * Shows a chat whose last message is a root, launched with a survey's details as a JSON text.
 */
import type { AppScreen } from './AppScreen';
import { fillScreen } from './fillScreen';

/** A chat with customer service, whose last message is a survey. */
export function showSurveyBubble({ element, props, run }: AppScreen): number {
  const { place } = fillScreen(
    element,
    'Quorvanta Support',
    `<main>
      <p>Your refund of Rp 1.240.000 is on its way. It arrives within three working days.</p>
      <p>Thank you for your patience. Have a good trip!</p>
      <div class="place" style="display: flex; width: calc(80vw - 12px); max-width: 82%; margin-top: 16px"></div>
    </main>`,
    'place',
  );
  // `detail` is taken out to be merged field by field into that text: a given `variant` replaces
  // just the variant. The other properties replace whole launch properties.
  const { detail, ...given } = props as { detail?: object };
  const launch = {
    channelId: 'support-2041',
    messageId: 'message-77',
    vintrelCxDetail: JSON.stringify({
      type: 'CRM_CLOSED_TICKET_SURVEY',
      variant: 'WITHOUT_BUTTON',
      ticketId: '5120046',
      caseNumber: '00781254',
      ...detail,
    }),
  };
  return run('VNCXChatBubbleContainer', { ...launch, ...given }, place);
}
