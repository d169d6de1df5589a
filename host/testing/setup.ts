import { clearAllMockStorages } from '@react-native-async-storage/async-storage/jest';
import type { PropsWithChildren } from 'react';
import { loadSlices } from '@/shared/store/sliceStorage';
import { installHost } from './host';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest'),
);
jest.mock('@react-native-clipboard/clipboard', () => ({ setString: jest.fn() }));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
// Gestures are the phone's own; a test sees what the card stack draws.
jest.mock('react-native-gesture-handler', () => ({
  PanGestureHandler: ({ children }: PropsWithChildren) => children,
  GestureHandlerRootView: require('react-native').View,
  State: {},
}));

// Modules read the host while they load, before the first test starts.
installHost();
beforeEach(async () => {
  clearAllMockStorages();
  await loadSlices();
  installHost();
});
