/*
 * Runs the feed above two tab buttons and turns their presses into calls to the root. Whether the
 * feed is the current tab is kept in the style of its place alone.
 */
import type { AppScreen } from './AppScreen';
import { fillScreen } from './fillScreen';

/** The application's explore tab. Its feed hears when the tab is pressed again, left, or back. */
export function showFeed({ element, props, run, messages }: AppScreen): number {
  const { place, home, explore } = fillScreen(
    element,
    'Quorvanta',
    `<div class="place" style="display: flex; flex: 1; min-height: 0"></div>
    <footer style="display: flex; gap: 8px">
      <button class="next home">Home</button>
      <button class="next explore">Explore</button>
    </footer>`,
    'place',
    'home',
    'explore',
  );
  const tag = run('ZNKExploreFeedListContainer', { isLoggedIn: true, ...props }, place);
  home.onclick = () => {
    // Hidden, the feed still keeps its size and stays in the document.
    place.style.visibility = 'hidden';
    messages.call(tag, 'onSelectAnotherTab');
  };
  explore.onclick = () => {
    // Read before the next line clears it, or each press would count as a reselection.
    const isShown = place.style.visibility !== 'hidden';
    place.style.visibility = '';
    messages.call(tag, isShown ? 'onCurrentTabReselected' : 'onExploreTabSelected');
  };
  return tag;
}
