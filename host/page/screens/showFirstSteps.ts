/*
 * Lays a root over the whole screen and uncovers the status line behind it once the root says that
 * it is done.
 */
import type { AppScreen } from './AppScreen';
import { fillScreen } from './fillScreen';

/** The application's feed, which waits until its user has chosen topics, or won't. */
export function showFirstSteps({ element, props, run, messages }: AppScreen): number {
  const { place, status } = fillScreen(
    element,
    'Explore',
    `<main><p class="status" role="status">The app shows its feed now.</p></main>
    <div class="place" style="position: absolute; inset: 0; display: flex; background: #03121a"></div>`,
    'place',
    'status',
  );
  status.hidden = true;
  const tag = run('ZNKExploreFeedOnboarding', props, place);
  messages.listen(tag, ({ interactionType, payload }) => {
    if (interactionType !== 'onOnboardingStateChanged') return;
    // Any other state brings the root back and hides the line again, so the two are never shown
    // together by this listener.
    const isHidden = payload.state === 'HIDE_ONBOARDING';
    place.style.display = isHidden ? 'none' : 'flex';
    status.hidden = !isHidden;
  });
  return tag;
}
