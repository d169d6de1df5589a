import type { NavigationOptions } from '@/shared/navigation/types';
import { InsuranceHeaderTitle } from './InsuranceHeaderTitle';
import { ShareAsScreenshotButton } from './ShareAsScreenshotButton';

/** Shows what the screen says of itself in its parameters: `title`, `subtitle`, `takeScreenshot`. */
export const certificateHeader: NavigationOptions = {
  headerTitle: ({ getParam }) => (
    <InsuranceHeaderTitle title={getParam('title')} subtitle={getParam('subtitle')} />
  ),
  headerRight: ({ getParam }) =>
    getParam('title') ? (
      <ShareAsScreenshotButton takeScreenshot={getParam('takeScreenshot')} />
    ) : null,
};
