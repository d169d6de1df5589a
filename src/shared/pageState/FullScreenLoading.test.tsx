import { render, screen } from '@testing-library/react-native';
import { getText, setLanguage } from '@/localisation/i18nFacade';
import { FullScreenLoading } from './FullScreenLoading';

afterEach(() => setLanguage('en'));

test('reads as the page loading unless told otherwise, in the language of the moment', () => {
  const { rerender } = render(<FullScreenLoading title="" message="" />);
  expect(screen.getByText('Please wait a moment')).toBeVisible();
  expect(screen.getByText('The page is loading')).toBeVisible();

  setLanguage('vi');
  rerender(<FullScreenLoading title="Hà Nội" />);
  expect(screen.getByText('Hà Nội')).toBeVisible();
  expect(screen.getByText(getText('general_loading_fullscreen_message'))).toBeVisible();

  rerender(<FullScreenLoading emptyTitle title="Hà Nội" />);
  expect(screen.queryByText('Hà Nội')).toBeNull();
  expect(screen.getByText(getText('general_loading_fullscreen_message'))).toBeVisible();
});
