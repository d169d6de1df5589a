import { callsTo, host, setPlatform } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
// biome-ignore lint/correctness/useReactNativePlatformComponents: answers in place of an Android phone.
import { NativeModules, PermissionsAndroid } from 'react-native';
import { PermissionRequester, type PermissionRequesterHandle } from './PermissionRequester';

type Flow = keyof PermissionRequesterHandle;

const screenCallbacks = {
  onOpenCamera: jest.fn(),
  onOpenGallery: jest.fn(),
  onOpenCall: jest.fn(),
  onDenyCall: jest.fn(),
};

/** Answers each kind of permission as told, "granted" when not told. Returns the kinds in order. */
function answerPermissions(answers: Record<string, string>): string[] {
  const asked: string[] = [];
  const answer = async (kind: string) => {
    asked.push(kind.replace('android.permission.', ''));
    const told = answers[asked[asked.length - 1]] ?? 'granted';
    if (told === 'failure') throw new Error('No answer');
    return told;
  };
  NativeModules.PermissionsIOS = { request: answer };
  jest.spyOn(PermissionsAndroid, 'request').mockImplementation(answer as never);
  return asked;
}

async function run(flow: Flow, texts = {}) {
  const requester = createRef<PermissionRequesterHandle>();
  render(
    <PermissionRequester
      ref={requester}
      titleCameraPermission="Camera needed"
      titleGalleryPermission="Gallery needed"
      titleCallPermission="Microphone needed"
      primaryButtonTextCall="Settings"
      secondaryButtonTextCall="Not now"
      {...screenCallbacks}
      {...texts}
    />,
  );
  await act(async () => requester.current?.[flow]());
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each`
  os           | apiLevel | flow             | answers                                          | asked                                   | called             | explained
  ${'ios'}     | ${34}    | ${'openCamera'}  | ${{}}                                            | ${['CAMERA', 'GALLERY']}                | ${'onOpenCamera'}  | ${null}
  ${'ios'}     | ${34}    | ${'openGallery'} | ${{ CAMERA: 'never_ask_again' }}                 | ${['GALLERY', 'CAMERA']}                | ${null}            | ${'Camera needed'}
  ${'ios'}     | ${34}    | ${'openCall'}    | ${{ MICROPHONE: 'denied' }}                      | ${['MICROPHONE']}                       | ${'onDenyCall'}    | ${null}
  ${'ios'}     | ${34}    | ${'openCall'}    | ${{ MICROPHONE: 'failure' }}                     | ${['MICROPHONE']}                       | ${'onDenyCall'}    | ${null}
  ${'android'} | ${33}    | ${'openCamera'}  | ${{}}                                            | ${['CAMERA']}                           | ${'onOpenCamera'}  | ${null}
  ${'android'} | ${33}    | ${'openGallery'} | ${{}}                                            | ${[]}                                   | ${'onOpenGallery'} | ${null}
  ${'android'} | ${32}    | ${'openCamera'}  | ${{ WRITE_EXTERNAL_STORAGE: 'never_ask_again' }} | ${['CAMERA', 'WRITE_EXTERNAL_STORAGE']} | ${null}            | ${'Gallery needed'}
  ${'android'} | ${32}    | ${'openCall'}    | ${{}}                                            | ${['RECORD_AUDIO']}                     | ${'onOpenCall'}    | ${null}
`(
  '$flow on $os $apiLevel, answered $answers, calls $called and explains $explained',
  async ({ os, apiLevel, flow, answers, asked, called, explained }) => {
    setPlatform(os);
    NativeModules.QVNDeviceInfo = { ...host.modules.QVNDeviceInfo, platformVersion: apiLevel };
    const kinds = answerPermissions(answers);
    await run(flow);

    expect(kinds).toEqual(asked);
    for (const [name, callback] of Object.entries(screenCallbacks)) {
      expect(callback).toHaveBeenCalledTimes(name === called ? 1 : 0);
    }
    act(() => jest.advanceTimersByTime(499));
    expect(screen.queryByText(/needed/)).toBeNull();
    act(() => jest.advanceTimersByTime(1));
    expect(screen.queryAllByText(/needed/).map((title) => title.props.children)).toEqual(
      explained ? [explained] : [],
    );
  },
);

test('the dialog leads to the settings, and its other button tells the screen of the refusal', async () => {
  setPlatform('android');
  answerPermissions({ RECORD_AUDIO: 'never_ask_again' });
  await run('openCall');
  act(() => jest.advanceTimersByTime(1000));
  fireEvent.press(screen.getByRole('button', { name: 'Settings' }));
  expect(callsTo('QVNAppSettingNavigator', 'openSettingPage')).toHaveLength(1);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Microphone needed')).toBeNull();
  expect(screenCallbacks.onDenyCall).not.toHaveBeenCalled();

  screen.unmount();
  await run('openCall');
  act(() => jest.advanceTimersByTime(1000));
  fireEvent.press(screen.getByRole('button', { name: 'Not now' }));
  expect(screenCallbacks.onDenyCall).toHaveBeenCalledTimes(1);
});
