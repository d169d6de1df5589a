/*
 * Shows a chat with a root below it and takes the root's place away when it asks to be closed.
 */
import type { AppScreen } from './AppScreen';
import { fillScreen } from './fillScreen';

/** A chat with the virtual assistant, over which a dialog asks how it went. */
export function showSurveyDialog({ element, props, run, messages }: AppScreen): number {
  const { place, status } = fillScreen(
    element,
    'VEXO',
    `<main>
      <p>You can change the date of your flight until two hours before it leaves.</p>
      <p class="status" role="status"></p>
    </main>
    <div class="place" style="display: flex; height: 480px; border-top: 1px solid #e6eaed"></div>`,
    'place',
    'status',
  );
  const launch = { channelId: 'vexo-318', messageId: 'message-12', vintrelCxDetail: '{}' };
  const tag = run('VNCXBotSurveyModalContainer', { ...launch, ...props }, place);
  messages.listen(tag, ({ interactionType }) => {
    if (interactionType !== 'onModalClose') return;
    // Hides the place without ending the root, which keeps its tag and its listener. Nothing here
    // shows it again.
    place.style.display = 'none';
    status.textContent = 'The app has closed the dialog.';
  });
  return tag;
}
