import { answerFromSamples } from '@host/testing/answerFromSamples';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { navigationService } from '@/shared/navigation/navigationService';
import { VacationRoot } from '@/vacation/root/VacationRoot';
import { vacationQueryClient } from '@/vacation/root/vacationQueryClient';
import { ROUTE_VACATION_ARTICLE_ALL_LIST_PAGE } from '@/vacation/root/vacationRouteNames';

beforeEach(() => vacationQueryClient.clear());

const NEWEST = 'Bali on foot: five walks between rice and sea';

const open = (
  path = 'article/bali/100',
  exceptions: Record<string, number | object | undefined> = {},
) => {
  const sent = answerFromSamples('', exceptions);
  render(<VacationRoot rootTag={1} deepLink={`quorvanta://destination/${path}`} />);
  const getRequests = () =>
    sent.filter(({ path: end }) => end.endsWith('/articles')).map(({ body }) => body);
  return { exceptions, getRequests };
};

const press = async (name: string) =>
  fireEvent.press(await screen.findByRole('button', { name }), { nativeEvent: {} });
const choose = (role: 'checkbox' | 'radio', name: string) =>
  fireEvent.press(screen.getByRole(role, { name }));
const getChosen = () =>
  screen.getAllByRole('checkbox', { checked: true }).map((box) => box.props.accessibilityLabel);

const filterBy = async (...names: string[]) => {
  await press('FILTER');
  for (const name of names) choose('checkbox', name);
  await press('Apply');
};
const food = expect.objectContaining({
  items: expect.objectContaining({ 'Food and drink': true }),
});

test('a list goes on as it was filtered, and so does the next list of the root', async () => {
  const { getRequests } = open();
  expect(await screen.findByText(NEWEST)).toBeTruthy();
  await filterBy('Tips', 'Food and drink');
  await screen.findByTestId('filter-is-set');
  fireEvent(screen.getByText(NEWEST), 'endReached');
  await waitFor(() => expect(getRequests()).toHaveLength(3));
  const [first, ...later] = getRequests();
  expect(first).toEqual({
    geoId: '100',
    filters: null,
    sortingFilter: null,
    pageNo: 0,
    pageSize: 10,
  });
  expect(later).toMatchObject([0, 1].map((pageNo) => ({ pageNo, filters: [food, {}] })));

  await act(async () =>
    navigationService.push({ routeName: ROUTE_VACATION_ARTICLE_ALL_LIST_PAGE, params: {} }),
  );
  await waitFor(() =>
    expect(getRequests()[3]).toMatchObject({ geoId: null, pageNo: 0, filters: [food, {}] }),
  );
});

test('what is chosen and not applied is forgotten', async () => {
  const { getRequests } = open();
  await filterBy('Tips');
  await screen.findByTestId('filter-is-set');
  await press('FILTER');
  await press('RESET');
  choose('checkbox', 'Destinations');
  await press('Close');
  await waitFor(() => expect(screen.queryByRole('checkbox')).toBeNull());
  await press('FILTER');
  await waitFor(() => expect(getChosen()).toEqual(['Tips']));
  expect(getRequests()).toHaveLength(2);
});

test('a filter that fails can be tried again, one that finds nothing can be reset', async () => {
  const { exceptions, getRequests } = open();
  await screen.findByText(NEWEST);
  exceptions.articles = 400;
  await filterBy('Food and drink', 'Daniel Tan');
  const retry = await screen.findByRole('button', { name: 'Try Again' });
  exceptions.articles = undefined;
  fireEvent.press(retry, { nativeEvent: {} });
  await press('Reset Filter');
  expect(await screen.findByText(NEWEST)).toBeTruthy();
  expect(screen.queryByTestId('filter-is-set')).toBeNull();
  const [, failed, repeated] = getRequests();
  expect(repeated).toEqual(failed);
});

test('a filter without options and an article without a link leave the others as they are', async () => {
  const filters = [{ type: 'AUTHOR' }, { type: 'CATEGORY', items: { Tips: true } }];
  const items = [
    { link: 'quorvanta://explore/tips/a/1', attributes: { title: 'Ubud on foot' } },
    { attributes: { title: 'No way there' } },
  ];
  open(undefined, { articles: { articleSection: { items }, filters } });
  await press('FILTER');
  expect(getChosen()).toEqual(['Tips']);
  const below = { includeHiddenElements: true };
  screen.getByText('Ubud on foot', below);
  expect(screen.queryByText('No way there', below)).toBeNull();
});

test('articles are sorted in one way at a time', async () => {
  const { getRequests } = open();
  await press('SORT');
  choose('radio', 'Oldest');
  choose('radio', 'By title');
  await press('Done');
  await screen.findByText('A visa on arrival, step by step');
  expect(getRequests()[1].sortingFilter).toEqual({
    items: { Newest: false, Oldest: false, 'By title': true },
  });
});
