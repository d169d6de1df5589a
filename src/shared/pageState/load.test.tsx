import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Component } from 'react';
import { Button, Text } from 'react-native';
import { type LoadProps, load } from './load';
import { useLoad } from './useLoad';

interface Request {
  query: string;
  succeed(value: string): void;
  fail(error: object): void;
}

let requests: Request[];
beforeEach(() => {
  requests = [];
});

const request = (query: string) =>
  new Promise<string>((succeed, fail) => requests.push({ query, succeed, fail }));

interface ShownState {
  isLoading: boolean;
  isError: boolean;
  error?: { code?: string };
  result?: string;
}

/** Reads as "loading, E1, the last result", or "idle". */
const describeState = ({ isLoading, isError, error, result }: ShownState) =>
  [isLoading && 'loading', isError && error?.code, result].filter(Boolean).join(', ') || 'idle';

/** A class screen marks its operations as fields. */
class ProductFormScreen extends Component<LoadProps<string> & { vehicle: string }> {
  static navigationOptions = { title: 'Product form' };

  fetchForm = this.props.load.operation(() => request('form'), 'productForm');
  fetchPrice = this.props.load.operation(
    (accessory: string) => request(`${this.props.vehicle} with ${accessory}`),
    'estimatedPrice',
  );

  render() {
    const { load } = this.props;
    return (
      <>
        <Text>{describeState(load)}</Text>
        <Text>{load.getLoadingByKey('productForm') && 'Waiting for the form'}</Text>
        <Text>{load.getErrorByKey('estimatedPrice') && 'No price'}</Text>
        <Button title="Form" onPress={() => this.fetchForm()} />
        <Button title="Price" onPress={() => this.fetchPrice('roof box')} />
        <Button title="Retry" onPress={load.retry} />
      </>
    );
  }
}

const ProductForm = load(ProductFormScreen);

/** A function screen uses a hook. */
function ArticleSearch({ language }: { language: string }) {
  const { trigger, retry, ...state } = useLoad((word: string) => request(`${word} in ${language}`));
  return (
    <>
      <Text>{describeState(state)}</Text>
      <Button title="Search" onPress={() => trigger('beach')} />
      <Button title="Retry" onPress={retry} />
    </>
  );
}

const press = (title: string) => fireEvent.press(screen.getByText(title), { nativeEvent: {} });

test('a class screen is given the state of its operations, together and by key', async () => {
  expect(ProductForm.navigationOptions).toBe(ProductFormScreen.navigationOptions);
  render(<ProductForm vehicle="car" />);
  expect(screen.getByText('idle')).toBeVisible();

  press('Form');
  press('Price');
  expect(screen.getByText('loading')).toBeVisible();
  expect(screen.getByText('Waiting for the form')).toBeVisible();
  await act(async () => requests[1].fail({ code: 'E1' }));
  expect(screen.getByText('loading, E1')).toBeVisible();
  await act(async () => requests[0].succeed('form'));
  expect(screen.getByText('E1, form')).toBeVisible();

  press('Form');
  expect(screen.getByText('loading, form')).toBeVisible();
  expect(screen.getByText('No price')).toBeVisible();
  await act(async () => requests[2].succeed('new form'));
  expect(screen.getByText('new form')).toBeVisible();
  expect(screen.queryByText('Waiting for the form')).toBeNull();
});

test('retry repeats the failed request, and only the latest run is shown', async () => {
  const { rerender } = render(<ArticleSearch language="en" />);
  press('Search');
  await act(async () => requests[0].fail({ code: 'E1' }));
  expect(screen.getByText('E1')).toBeVisible();

  rerender(<ArticleSearch language="id" />);
  press('Retry');
  press('Search');
  await act(async () => requests[2].succeed('new'));
  await act(async () => requests[1].succeed('old'));
  expect(screen.getByText('new')).toBeVisible();
  expect(requests.map(({ query }) => query)).toEqual(['beach in en', 'beach in id', 'beach in id']);
});
