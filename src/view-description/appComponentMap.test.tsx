import { host } from '@host/testing/host';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createComponentMap } from '@/platform/viewDescription/createComponentMap';
import type { ViewDescriptionNode } from '@/platform/viewDescription/types';
import AppViewDescription from './AppViewDescription';
import { AppComponentMap } from './appComponentMap';
import { DefaultComponentMap } from './defaultComponentMap';

jest.mock('@react-native-clipboard/clipboard', () => ({ setString: jest.fn() }));
jest.mock('react-native-webview', () => ({ WebView: () => null }));

/** Of the wrong type wherever some component reads them. */
const wrongFields = {
  id: 4,
  ...Object.fromEntries(
    ['children', 'trigger', 'list', 'options', 'header', 'body', 'rules', 'style', 'api'].map(
      (field) => [field, 'a text'],
    ),
  ),
  ...Object.fromEntries(
    ['title', 'label', 'text', 'htmlText', 'content', 'imageUrl', 'value', 'steppers'].map(
      (field) => [field, { a: 1 }],
    ),
  ),
  ...Object.fromEntries(['items', 'deepLink', 'imageUrls', 'action'].map((field) => [field, 7])),
};

/** As servers write what they leave out. */
const emptyFields = Object.fromEntries(
  [...Object.keys(wrongFields), 'color', 'defaultValue', 'descendant', 'source', 'styleSheet'].map(
    (field) => [field, null],
  ),
);

const after = { id: 'after', componentName: 'Title', text: 'the rest of the page' };

function drawAndPressAll(node: ViewDescriptionNode): void {
  render(<AppViewDescription data={[node, after]} />);
  const controls = screen.UNSAFE_root.findAll(({ props }) => typeof props.onPress === 'function');
  for (const control of controls) fireEvent.press(control);
  expect(screen.getByText('the rest of the page')).toBeTruthy();
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

test.each(Object.keys(AppComponentMap))(
  '%s takes a node without fields, with empty and with wrong ones',
  (componentName) => {
    drawAndPressAll({ id: 'bare', componentName });
    drawAndPressAll({ ...emptyFields, componentName });
    expect(screen.queryByText(/null|undefined|NaN/)).toBeNull();
    expect(host.events.filter(({ kind }) => kind === 'error')).toEqual([]);
    drawAndPressAll({ ...wrongFields, componentName } as unknown as ViewDescriptionNode);
  },
);

test('a map on another one changes its own entries only, and loads none', () => {
  const load = jest.fn(() => () => null);
  const map = createComponentMap({ Video: load }, DefaultComponentMap);
  const names = Object.keys(DefaultComponentMap);
  expect(Object.keys(map)).toEqual(names);
  expect(names).toHaveLength(47);
  expect(load).not.toHaveBeenCalled();
  expect(map.Video).toBe(map.Video);
  expect(load).toHaveBeenCalledTimes(1);
  expect(map.Title).toBe(DefaultComponentMap.Title);
});
