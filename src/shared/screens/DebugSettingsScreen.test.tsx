import { renderScreen } from '@host/testing/render';
import { fireEvent, screen } from '@testing-library/react-native';
import { createAppStore } from '@/shared/store/createAppStore';
import { DebugSettingsScreen } from './DebugSettingsScreen';

test('the navigation cache can be switched on and off again', async () => {
  const store = createAppStore();
  renderScreen(DebugSettingsScreen, { store });
  expect(await screen.findByText('RN debug settings')).toBeVisible();
  expect(screen.queryByLabelText('Menu')).toBeNull();

  for (const enableNavigationCache of [true, false]) {
    fireEvent.press(screen.getByText(/^Enable navigation cache/));
    expect(store.getState().debugSetting).toEqual({ enableNavigationCache });
  }
});
