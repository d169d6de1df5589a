import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host } from '@host/testing/host';
import { settleQueries } from '@host/testing/settleQueries';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { CxRoot } from '@/cx/root/CxRoot';
import { forgetOpening } from '@/platform/taps/openOnce';
import { OneCustomer } from '@/roots/OneCustomer';
import { queryClient } from '@/shared/queries/queryClient';

afterEach(() => queryClient.clear());

test.each`
  query                                | opened
  ${'?bookingId=123&entryPoint=faq'}   | ${'?bookingId=123&entryPoint=faq'}
  ${'?name=A%20%26%20B&rate=100%&key'} | ${'?name=A%20%26%20B&rate=100%25'}
  ${"?name=Ayu's%20trip%20(new)!"}     | ${'?name=Ayu%27s%20trip%20%28new%29%21'}
  ${''}                                | ${'?'}
`('a link with "$query" leads to contact us with "$opened"', async ({ query, opened }) => {
  render(<CxRoot rootTag={1} deepLink={`quorvanta://help/preinteractionformmc${query}`} />);
  await waitFor(() =>
    expect(callsTo('QVNDeeplink', 'openURL')).toEqual([[`quorvanta://contactus${opened}`]]),
  );
});

test('a link that one customer followed leads the next nowhere', async () => {
  let profileId = 'ayu';
  host.modules.QVNUserProvider.getUserProfileIdAsync = async () => profileId;
  render(
    <OneCustomer>
      <CxRoot rootTag={1} deepLink="quorvanta://help/preinteractionformmc?bookingId=123" />
    </OneCustomer>,
  );
  const count = () => callsTo('QVNDeeplink', 'openURL').length;
  await waitFor(() => expect(count()).toBe(1));
  forgetOpening();
  const asked = callsTo('QVNUserProvider', 'getLoginStateAsync').length;
  profileId = 'bima';
  await act(async () => host.emit('QVN_LOGIN_STATE_CHANGED'));
  await waitFor(() =>
    expect(callsTo('QVNUserProvider', 'getLoginStateAsync').length).toBeGreaterThan(asked),
  );
  await settleQueries(queryClient);
  expect(count()).toBe(1);
});

const notices = ['cx', 'help-notices'];
const chat = ['cx', 'help-chat'];
const chatOn = { isImportantNoticeNewCTAEnabled: 'true', importantNoticeNewCTAData: chat };

test.each`
  situation                 | properties                                                                 | exceptions                                      | pages               | shown                                   | hasButton
  ${'a notice'}             | ${{ isImportantNoticeEnabled: 'TRUE', importantNoticeMerchData: notices }} | ${{}}                                           | ${['help-notices']} | ${'Volcanic ash over Bali'}             | ${true}
  ${'a chat'}               | ${chatOn}                                                                  | ${{}}                                           | ${['help-chat']}    | ${'Conversation support-7100 is ready'} | ${false}
  ${'a chat not to be had'} | ${chatOn}                                                                  | ${{ '/submitFormlessPreInteractionForm': 500 }} | ${['help-chat']}    | ${'Conversation $channelId is ready'}   | ${false}
  ${'no answer'}            | ${chatOn}                                                                  | ${{ '/page/content': 500 }}                     | ${[]}               | ${''}                                   | ${true}
  ${'nothing switched on'}  | ${{ isFindMoreHelpEnabled: 'false' }}                                      | ${{}}                                           | ${[]}               | ${''}                                   | ${true}
`('before contact us: $situation', async ({ properties, exceptions, pages, shown, hasButton }) => {
  answerFromSamples('', exceptions);
  host.modules.QVNFeatureControl.getFeature = async () => ({ enabled: true, properties });
  render(<CxRoot rootTag={1} deepLink="quorvanta://help/preinteractionimportantnotice" />);
  await screen.findByText('Your Inquiry');
  await settleQueries(queryClient);
  const views = () =>
    screen.UNSAFE_root.findAll(({ type, props }) => typeof type === 'string' && props.category);
  await waitFor(() => {
    expect(views().map(({ props }) => props.category.pageName)).toEqual(pages);
    expect(JSON.stringify(views().map(({ props }) => props.category.staticData))).toContain(shown);
  });
  expect(Boolean(screen.queryByText('Contact Customer Service'))).toBe(hasButton);
});
