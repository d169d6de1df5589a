import { answerFromSamples } from '@host/testing/answerFromSamples';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { ExploreRoot } from '../ExploreRoot';
import { HashtagCustomizePreferencePage } from './HashtagCustomizePreferencePage';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const settle = () => act(() => jest.advanceTimersByTimeAsync(500));

async function open(customer = '', exceptions: Record<string, number | object | undefined> = {}) {
  const sent = answerFromSamples(customer, exceptions);
  render(
    <ExploreRoot rootTag={1}>
      <HashtagCustomizePreferencePage />
    </ExploreRoot>,
  );
  await settle();
  return sent;
}

const press = async (name: string) => {
  fireEvent.press(screen.getAllByRole('button', { name })[0]);
  await settle();
};

const interestItems = [{ id: '1', topicId: 'beaches', title: '#beaches' }];

test.each([
  ['20', true],
  ['place-2', true],
  ['19', false],
  ['', false],
  [null, false],
])('behind the place %p there is more: %p', async (nextCursor, hasMore) => {
  const sent = await open('', { 'interest/list': { interestItems, nextCursor } });
  fireEvent(screen.UNSAFE_getByType(FlatList) as never, 'endReached');
  await settle();
  expect(sent.map(({ body }) => body.cursor)).toEqual(hasMore ? [null, nextCursor] : [null]);
});

test('a removed interest stays where it was, also for a row that is drawn anew, and can be added again', async () => {
  const exceptions: Record<string, number | undefined> = {};
  const sent = await open('', exceptions);
  exceptions.remove = 404;
  await press('Remove, #beaches');
  expect(screen.queryByRole('button', { name: /^Add/ })).toBeNull();
  exceptions.remove = undefined;
  await press('Remove, #beaches');

  const list = screen.UNSAFE_getByType(FlatList);
  const [{ uniqueId }] = list.props.data;
  const row = list.props.renderItem({ item: list.props.data[0], index: 0 });
  expect([uniqueId !== undefined, row.props.isAdded]).toEqual([true, false]);
  await press('Add, #beaches');
  expect(sent.slice(-2)).toEqual(
    ['remove', 'add'].map((change) => ({
      path: `/v2/explore/interest/${change}`,
      body: { topicId: 'beaches', metadata: { funnel_source: 'HASHTAG_PREFERENCE_PAGE' } },
    })),
  );
  expect(screen.getAllByRole('button', { name: /^Remove, / })).toHaveLength(3);
});

test('without interests there are topics to choose, or a page that says so', async () => {
  const sent = await open('new-explorer');
  expect(screen.queryByText('Skip')).toBeNull();
  for (const topic of ['beaches', 'foodie', 'japan', 'Explore Now']) await press(topic);
  expect(screen.getAllByRole('button', { name: /^Remove, / })).toHaveLength(3);
  expect(sent[2].body.metadata).toEqual({
    funnel_source: 'ONBOARDING_EMPTY_STATE_PREFERENCE_PAGE',
  });

  screen.unmount();
  await open('new-explorer', { onboarding: { topicGroups: [] } });
  screen.getByText('It’s a bit quiet in here...');
});
