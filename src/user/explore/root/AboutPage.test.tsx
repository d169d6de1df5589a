import { answerFromSamples } from '@host/testing/answerFromSamples';
import { host } from '@host/testing/host';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { UserRoot } from './UserRoot';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const openWith = (travelLicense: string) => {
  answerFromSamples('', { 'resource/content': { GeneralLayout: { travelLicense } } });
  render(<UserRoot rootTag={1} />);
};

test('the licences of travel stand in lines, those of packages open', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  openWith('|Licence 7 | Member of ASITA||');
  await screen.findByText('Licence 7');
  screen.getByText('Member of ASITA');

  expect(screen.queryByText(/Copyright \(c\) Dan Abramov/)).toBeNull();
  fireEvent.press(await screen.findByText('redux'));
  await screen.findByText(/Copyright \(c\) Dan Abramov/);
  fireEvent.press(screen.getByText('https://redux.js.org'));
  expect(openURL).toHaveBeenCalledWith('https://redux.js.org');
});

test('without any licences the page tells about the application alone', async () => {
  host.modules.QVNFileReader.readFile = async () => ({ output: '' });
  openWith('travelLicense');
  await screen.findByText(`Copyright © ${new Date().getFullYear()} Quorvanta`);
  expect(screen.queryByText('travelLicense')).toBeNull();
  screen.getByText('Open Source Licenses');
});
