import { answerRequests } from '@host/testing/backend';
import { host, setPlatform } from '@host/testing/host';
import { renderScreen } from '@host/testing/render';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { HELPCENTER_SHARED_REDUCER } from '@/cx/shared/cxConstants';
import { HelpCenterSharedReducer } from '@/cx/shared/helpCenterShared';
import type { RouteParams } from '@/shared/navigation/types';
import { createAppStore } from '@/shared/store/createAppStore';
import { ContactUsCallPage } from './ContactUsCallPage';

const number = (displayName: string, keyword: string, status?: string) => ({
  displayName,
  keyword,
  metadata: { status },
});

const vipNumbers = { status: 200, data: { results: [{ displayName: '+62 155' }] } };
const texts = {
  status: 200,
  data: {
    results: {
      phone_number_local_title: 'In your country',
      phone_number_international_title: 'Abroad',
    },
  },
};
const withNumbers = (...results: object[]) => ({ status: 200, data: { results } });

async function openPage(params: RouteParams, ...answers: Parameters<typeof answerRequests>) {
  const sent = answerRequests(...answers);
  const reducers = {
    [HELPCENTER_SHARED_REDUCER]: () => ({
      ...HelpCenterSharedReducer(undefined, { type: '' }),
      country: 'ID',
    }),
  };
  renderScreen(ContactUsCallPage, { params, store: createAppStore({ reducers }) });
  await act(async () => {});
  return sent;
}

const params = { entryPoint: 'contactUsLanding', bookingId: 118042 };

test.each`
  params                                  | enabled  | pressed      | dialled
  ${params}                               | ${true}  | ${'+62 142'} | ${'+62 142,2,118042'}
  ${params}                               | ${true}  | ${'+62 155'} | ${'+62 155'}
  ${params}                               | ${false} | ${'+62 142'} | ${'+62 142'}
  ${{ ...params, entryPoint: 'article' }} | ${true}  | ${'+62 142'} | ${'+62 142'}
  ${{}}                                   | ${true}  | ${'+62 142'} | ${'+62 142'}
`(
  'opened with $params, the menu of the call centre $enabled, $pressed dials $dialled',
  async ({ params, enabled, pressed, dialled }) => {
    setPlatform('android');
    const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
    host.modules.QVNFeatureControl.getFeature = async () => ({
      enabled,
      properties: { contactUsLanding: '2' },
    });
    const numbers = withNumbers(number('+62 142', 'phone_id'), number('+62 155', 'phone_id_vip'));
    await openPage(params, vipNumbers, numbers, texts);
    fireEvent.press(screen.getByText(pressed));
    await act(async () => {});
    expect(openURL.mock.calls).toEqual([[`tel:${dialled}`]]);
    expect(host.events.at(-1)).toMatchObject({
      name: 'cx.contactUs',
      properties: { pageName: 'CALLPAGE', country: 'ID', eventSource: `click_${pressed}` },
    });
    openURL.mockClear();
  },
);

test('numbers that don’t come can be asked for again, and a number that is offline stays to be seen', async () => {
  const numbers = withNumbers(number('+65 142', 'phone_en_sg', 'Offline'));
  const userAccess = 'PRIORITY_CONTACT_US';
  const empty = { status: 200 };
  // Not every country has numbers for customers with priority access.
  const answers = [empty, empty, texts, empty, numbers, texts];
  const sent = await openPage({ userAccess }, ...answers);
  fireEvent.press(screen.getByRole('button', { name: /try again|retry|refresh/i }));
  await act(async () => {});

  expect(sent).toHaveLength(6);
  expect(screen.getByText('Call Us')).toBeOnTheScreen();
  expect(screen.getByText(/Priority customer service/i)).toBeOnTheScreen();
  expect(screen.getByText('Abroad')).toBeOnTheScreen();
  expect(screen.queryByText('In your country')).toBeNull();
  expect(screen.getByRole('button', { name: /142/ })).toBeDisabled();
});
