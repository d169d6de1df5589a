import type { AppScreen } from './AppScreen';
import { fillScreen } from './fillScreen';

/** A page of the application with a described part. */
export function showDescription({ element, props, run }: AppScreen): number {
  const { place } = fillScreen(
    element,
    'Good to know',
    '<main><div class="place"></div></main>',
    'place',
  );
  return run('VNTAViewDescription', props, place);
}
