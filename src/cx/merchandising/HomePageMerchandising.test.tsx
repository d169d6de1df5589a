import { render, screen } from '@testing-library/react-native';
import { MinimizedCallContext } from '@/cx/call/MinimizedCallContext';
import { HomePageMerchandising } from './HomePageMerchandising';

const pages = {
  HCNImportantNoticeMerchData: ['cx', 'notices'],
  HCNFindMoreHelpMerchData: ['cx', 'more'],
};
const on = { isImportantNoticeEnabled: 'true', isFindMoreHelpEnabled: 'true' };

test.each`
  situation                | enabled  | properties                                             | ongoingCall | shown
  ${'both are on'}         | ${true}  | ${{ ...pages, ...on }}                                 | ${false}    | ${['notices', 'more']}
  ${'only a text is on'}   | ${true}  | ${{ ...pages, ...on, isImportantNoticeEnabled: true }} | ${false}    | ${['more']}
  ${'a page has no name'}  | ${true}  | ${{ ...pages, ...on, HCNFindMoreHelpMerchData: null }} | ${false}    | ${['notices']}
  ${'the setting is off'}  | ${false} | ${{ ...pages, ...on }}                                 | ${false}    | ${[]}
  ${'a call is under way'} | ${true}  | ${{ ...pages, ...on }}                                 | ${true}     | ${[]}
`('when $situation, these pages are shown: $shown', ({ ongoingCall, shown, ...feature }) => {
  const call = { state: { ongoingCall }, dispatch() {} };
  render(
    <MinimizedCallContext value={call as never}>
      <HomePageMerchandising feature={feature} />
    </MinimizedCallContext>,
  );
  const views = screen.UNSAFE_root.findAll(
    ({ type, props }) => typeof type === 'string' && props.category,
  );
  expect(views.map(({ props }) => props.category.pageName)).toEqual(shown);
});
