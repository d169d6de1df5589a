/*
 * Lays out a booking page, runs a root in its footer and writes into a status line how many clicks
 * that root has told of. The count belongs to one call, so a screen that is opened anew starts at
 * zero.
 */
import type { AppScreen } from './AppScreen';
import { fillScreen } from './fillScreen';

/** A page of the application that ends with a button of the kit. */
export function showButton({ element, props, run, messages }: AppScreen): number {
  const { place, status } = fillScreen(
    element,
    'Your booking',
    `<main>
      <h1>Jakarta to Bandung</h1>
      <p>Saturday, 08:35, two seats by the window</p>
      <p class="status" role="status">The button wasn’t pressed yet.</p>
    </main>
    <footer><div class="place"></div></footer>`,
    'place',
    'status',
  );
  const tag = run('ZNKButton', props, place);
  let presses = 0;
  messages.listen(tag, ({ interactionType }) => {
    if (interactionType !== 'click') return;
    presses += 1;
    status.textContent = `Presses that the app was told of: ${presses}`;
  });
  return tag;
}
