import { Provider } from 'react-redux';
import { createLegacyNavigator } from '@/roots/createLegacyNavigator';
import type { RootInitialProps } from '@/shared/navigation/types';
import { useOnce } from '@/shared/navigation/useOnce';
import { createAppStore } from '@/shared/store/createAppStore';
import { useAppStore } from '@/shared/store/useAppStore';
import { DefaultView } from './DefaultView';

const screens = { DEFAULT_ROOT: DefaultView };

/** Stands in for a feature's root until the package of that feature has been loaded. */
export function DefaultRoot(props: RootInitialProps) {
  const store = useAppStore(createAppStore);
  const Navigator = useOnce(() =>
    createLegacyNavigator(props.rootTag, screens, { routeName: 'DEFAULT_ROOT' }),
  );
  return (
    <Provider store={store}>
      <Navigator {...props} />
    </Provider>
  );
}
