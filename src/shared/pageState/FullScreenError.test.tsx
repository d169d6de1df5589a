import { host } from '@host/testing/host';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ErrorStateView } from './ErrorStateView';
import { FullScreenError } from './FullScreenError';

jest.mock('@/kits/common/pictures/ServerErrorPicture', () => ({
  ServerErrorPicture: () => 'server error',
}));
jest.mock('@/kits/common/pictures/NoConnectionPicture', () => ({
  NoConnectionPicture: () => 'no connection',
}));

const MAINTENANCE_TITLE = 'Oops, the system encountered a temporary error';
const MAINTENANCE = "Sorry, we are now undergoing maintenance. Hang in there, we'll be back soon!";
const NOT_AUTHORIZED = 'Sorry, you are not authorized to open this page.';

/** Everything that is drawn, pictures too. */
const drawn = () => JSON.stringify(screen.toJSON());

const answer = (status: number) => ({ response: { status } });

test.each`
  error                       | own                   | picture            | title                             | message
  ${{ code: 'ECONNABORTED' }} | ${{}}                 | ${'no connection'} | ${'No Internet Connection Found'} | ${'Please check your Internet connection and try again'}
  ${{ code: 'ECONNABORTED' }} | ${{ title: 'Plans' }} | ${'no connection'} | ${'Plans'}                        | ${'Please check your Internet connection and try again'}
  ${answer(500)}              | ${{}}                 | ${'server error'}  | ${MAINTENANCE_TITLE}              | ${/^Unexpected server error/}
  ${answer(403)}              | ${{}}                 | ${'server error'}  | ${MAINTENANCE_TITLE}              | ${NOT_AUTHORIZED}
  ${answer(404)}              | ${{}}                 | ${'server error'}  | ${MAINTENANCE_TITLE}              | ${MAINTENANCE}
`('$error reads as "$title"', ({ error, own, picture, title, message }) => {
  render(<FullScreenError error={error} {...own} />);
  expect(screen.getByText(title)).toBeVisible();
  expect(screen.getByText(message)).toBeVisible();
  expect(drawn()).toContain(picture);
});

test('reports an answer of 403 each time that it is drawn, and no other failure', () => {
  const reported = () => host.events.map((event) => event.kind === 'error' && event.message);
  const error = answer(403);
  const report = `errorCode: 500 || errorMessage: ${NOT_AUTHORIZED}`;
  const { rerender } = render(<FullScreenError error={error} />);
  rerender(<FullScreenError error={error} />);
  rerender(<FullScreenError error={answer(500)} />);
  expect(reported()).toEqual([report, report]);
});

test('without properties it says that the system is under maintenance', () => {
  const retry = jest.fn();
  const { rerender } = render(<ErrorStateView title="" />);
  expect(screen.getByText(MAINTENANCE_TITLE)).toBeVisible();
  expect(screen.getByText(MAINTENANCE)).toBeVisible();
  expect(drawn()).toContain('server error');
  expect(screen.queryByRole('button')).toBeNull();

  rerender(<ErrorStateView type={503} retry={retry} />);
  expect(drawn()).toContain('ilMaintenaceMode');
  fireEvent.press(screen.getByText('Try Again'), { nativeEvent: {} });
  expect(retry.mock.calls).toEqual([[]]);
});
