import { callsTo, host } from '@host/testing/host';
import { act, render } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { ZNKSnackbarContainer, ZNKText } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { EmbeddedRoot } from './EmbeddedRoot';

const Topic = () => (
  <>
    <Text>{getText('general_button_try_again')}</Text>
    <ZNKText smartKey="general_button_close" />
  </>
);

test('parts of a host’s screen speak the user’s language, and messages pass the items of a list by', () => {
  host.settings.language = 'id';
  const open = (props: ComponentProps<typeof EmbeddedRoot>) =>
    render(
      <EmbeddedRoot {...props}>
        <Topic />
      </EmbeddedRoot>,
    );
  const page = open({ rootTag: 1 });
  const item = open({ rootTag: 2, isListItem: true });
  for (const { getByText } of [page, item]) {
    getByText('Coba Lagi');
    getByText('Tutup');
  }
  expect(callsTo('VintrelEventNotifier', 'onNotify').map(([rootTag]) => rootTag)).toEqual([1, 2]);

  act(() => ZNKSnackbarContainer.show({ message: 'Tersimpan' }));
  page.getByText('Tersimpan');
});
