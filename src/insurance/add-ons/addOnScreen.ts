import type { NavigationOptionsArgument, ScreenComponent } from '@/shared/navigation/types';
import { wrapScreen } from '@/shared/screens/wrapScreen';

/**
 * Makes the page of an add-on a screen. What customers tell there of themselves reaches the insurer alone, so of its
 * parameters tracking gets only what is insured.
 */
export const addOnScreen = <Screen extends ScreenComponent>(
  Page: Screen,
  getTitle: (navigation: NavigationOptionsArgument['navigation']) => string | undefined,
) =>
  Object.assign(wrapScreen(Page), {
    navigationOptions: ({ navigation }: NavigationOptionsArgument) => ({
      title: getTitle(navigation),
    }),
    trackedParams: ['productType', 'productSubType'],
  });
