import { render } from '@testing-library/react-native';
import { cloneElement } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { createFeatureNavigator } from '@/roots/createFeatureNavigator';
import type { createLegacyNavigator } from '@/roots/createLegacyNavigator';
import type { RootInitialProps, RouteData, ScreenMap } from '@/shared/navigation/types';
import { useOnce } from '@/shared/navigation/useOnce';
import { createAppStore } from '@/shared/store/createAppStore';
import { useAppStore } from '@/shared/store/useAppStore';

interface Opening {
  screens: ScreenMap;
  initialRoute: RouteData;
  /** Which generation of navigators the root uses. */
  create?: typeof createFeatureNavigator | typeof createLegacyNavigator;
}

function Root({
  screens,
  initialRoute,
  create = createFeatureNavigator,
  ...initialProps
}: Opening & RootInitialProps) {
  const store = useAppStore(createAppStore);
  const Navigator = useOnce(() => create(initialProps.rootTag, screens, initialRoute));
  return (
    <Provider store={store}>
      <Navigator {...initialProps} />
    </Provider>
  );
}

/**
 * Opens a root as the host would, with a navigator of its own. `redraw` hands it new properties, `recreate`
 * puts a new view in the place of the old one.
 */
export function openRoot({ rootTag = 1, ...opening }: Opening & Partial<RootInitialProps>) {
  const root = <Root rootTag={rootTag} {...opening} />;
  const view = render(root, { wrapper: View });
  return {
    ...view,
    redraw: (changes: object) => view.rerender(cloneElement(root, changes)),
    recreate: () => view.rerender(cloneElement(root, { key: 'recreated' })),
  };
}
