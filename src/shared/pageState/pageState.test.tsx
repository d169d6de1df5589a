import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Component, useEffect } from 'react';
import { Button, Text } from 'react-native';
import { type PageStatePaths, type PageStateProps, pageState, usePageState } from './pageState';
import type { PageStateConfig } from './pageStateKit';
import { withPageStateProvider } from './withPageStateProvider';

interface Request {
  page: number;
  succeed(): void;
  fail(error: object): void;
}

let requests: Request[];
beforeEach(() => {
  requests = [];
});

const fetchPage = (page: number) =>
  new Promise<void>((succeed, fail) => requests.push({ page, succeed, fail }));

/** A class screen marks its operations as fields. */
class ArticleListScreen extends Component<PageStateProps & { paths: PageStatePaths }> {
  fetchArticles = this.props.pageOperation((page: number) => fetchPage(page), this.props.paths);

  componentDidMount() {
    this.fetchArticles(1);
  }

  render() {
    return (
      <>
        <Button title="Articles" onPress={() => this.fetchArticles(2)} />
        <Button title="Never mind" onPress={this.props.resetPageState} />
      </>
    );
  }
}

const ArticleList = pageState(ArticleListScreen);

/** A function screen uses a hook. */
function NearbyList() {
  const { pageOperation } = usePageState();
  useEffect(() => {
    pageOperation(fetchPage, { error: 'articles.error' })(7);
  }, [pageOperation]);
  return <Text>Nearby</Text>;
}

const overrides: PageStateConfig = {
  page: { loading: () => <Text>Fetching</Text> },
  articles: {
    error: ({ error, retry }) => <Button title={`Retry after ${error.code}`} onPress={retry} />,
  },
};

interface PageProps {
  paths?: PageStatePaths;
  withNearby?: boolean;
}

const Page = ({ paths, withNearby }: PageProps) => (
  <>
    {paths && <ArticleList paths={paths} />}
    {withNearby && <NearbyList />}
  </>
);
const PlainPage = withPageStateProvider()(Page);
const ArticlePage = withPageStateProvider(overrides)(Page);

const paths = { loading: 'page.loading', error: 'articles.error' };

test('covers a screen while it loads, and when that failed until the same request succeeds', async () => {
  render(<ArticlePage paths={paths} />);
  expect(screen.getByText('Fetching')).toBeVisible();
  await act(async () => requests[0].succeed());
  expect(screen.queryByText('Fetching')).toBeNull();

  fireEvent.press(screen.getByText('Articles'));
  await act(async () => requests[1].fail({ code: 'E1' }));
  expect(screen.queryByText('Fetching')).toBeNull();
  fireEvent.press(screen.getByText('Retry after E1'), { nativeEvent: {} });
  expect(screen.getByText('Fetching')).toBeVisible();
  await act(async () => requests[2].fail({ code: 'E2' }));
  fireEvent.press(screen.getByText('Never mind'));

  expect(screen.queryByText(/Fetching|Retry/)).toBeNull();
  expect(requests.map(({ page }) => page)).toEqual([1, 2, 2]);
});

test('of overlapping runs the latest decides, and another operation hides no failure', async () => {
  render(<ArticlePage paths={paths} withNearby />);
  fireEvent.press(screen.getByText('Articles'));
  const [firstArticles, nearby, secondArticles] = requests;
  await act(async () => firstArticles.fail({ code: 'LATE' }));
  expect(screen.getByText('Fetching')).toBeVisible();

  await act(async () => nearby.fail({ code: 'NEARBY' }));
  await act(async () => secondArticles.succeed());
  fireEvent.press(screen.getByText('Retry after NEARBY'));
  expect(screen.queryByText(/Fetching|Retry/)).toBeNull();
  expect(requests[3].page).toBe(7);
});

test('a screen takes its views along when it goes, and shows nothing afterwards', async () => {
  const { rerender } = render(<ArticlePage paths={paths} />);
  rerender(<ArticlePage />);
  expect(screen.queryByText('Fetching')).toBeNull();
  await act(async () => requests[0].fail({ code: 'E1' }));
  expect(screen.queryByText(/Retry/)).toBeNull();
});

test('overrides replace single views of their own provider', async () => {
  const basePaths = { loading: 'page.loading', error: 'page.error' };
  const { unmount } = render(<ArticlePage paths={basePaths} />);
  await act(async () => requests[0].fail({}));
  expect(screen.getByText('No Internet Connection Found')).toBeVisible();
  unmount();

  render(<PlainPage paths={basePaths} />);
  expect(screen.getByText('The page is loading')).toBeVisible();
});

test('a snackbar that is closed resets the page', async () => {
  render(<PlainPage paths={{ error: 'snackbar.error' }} />);
  await act(async () => requests[0].fail({}));
  fireEvent.press(screen.getByLabelText('Close'));
  expect(screen.queryByLabelText('Close')).toBeNull();
});
