import { host } from '@host/testing/host';
import { openRoot } from '@host/testing/openRoot';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { navigationService } from '@/shared/navigation/navigationService';
import type { ScreenComponent } from '@/shared/navigation/types';
import { createFeatureNavigator } from './createFeatureNavigator';
import { createLegacyNavigator } from './createLegacyNavigator';

let articles: string[] | undefined;

const List: ScreenComponent = () => <Text>{articles?.join() ?? 'none'}</Text>;
const Article: ScreenComponent = ({ navigation }) => (
  <Text>{articles?.[navigation.getParam('place')].toUpperCase()}</Text>
);
Article.navigationOptions = { headerShown: false };

test.each([
  ['native', createFeatureNavigator],
  ['card', createLegacyNavigator],
])(
  'a screen of the %s stack that can’t be drawn says so, and is drawn anew or left',
  async (_, create) => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    articles = ['bali'];
    openRoot({ screens: { List, Article }, initialRoute: { routeName: 'List' }, create });
    await screen.findByText('bali');
    await act(async () => navigationService.push({ routeName: 'Article', params: { place: 1 } }));
    screen.getByText(/^Unexpected server error/);
    expect(host.events).toContainEqual({
      kind: 'error',
      message: expect.stringContaining('toUpperCase'),
    });

    articles = ['bali', 'lombok'];
    await act(async () => fireEvent.press(screen.getByText('Try Again')));
    await screen.findByText('LOMBOK');

    articles = ['bali'];
    await act(async () => navigationService.push({ routeName: 'Article', params: { place: 2 } }));
    const [back] = screen.getAllByLabelText('Back').slice(-1);
    await act(async () => fireEvent.press(back));
    await screen.findByText('LOMBOK');
  },
);
