import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SettingsSection } from './SettingsSection';

test.each([true, false])(
  'shows either that it loads or its settings (loading: %s)',
  (isLoading) => {
    render(
      <SettingsSection title="Options" isLoading={isLoading}>
        <Text>Cache</Text>
      </SettingsSection>,
    );
    expect(screen.getByText('Options')).toBeVisible();
    expect(screen.queryByRole('progressbar') !== null).toBe(isLoading);
    expect(screen.queryByText('Cache') !== null).toBe(!isLoading);
  },
);
