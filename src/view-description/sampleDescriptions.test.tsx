import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { host } from '@host/testing/host';
import { act, render } from '@testing-library/react-native';
import AppViewDescription from './AppViewDescription';
import { AppComponentMap } from './appComponentMap';

const folder = path.resolve('host/descriptions');
const samples = readdirSync(folder).map((file) => readFileSync(path.join(folder, file), 'utf8'));

beforeEach(() => jest.useFakeTimers());

test('the samples use every component, and each can be drawn', async () => {
  const named = samples.flatMap((text) =>
    Array.from(text.matchAll(/"componentName": *"(\w+)"/g), ([, name]) => name),
  );
  expect(Object.keys(AppComponentMap).filter((name) => !named.includes(name))).toEqual([]);

  for (const text of samples.filter((sample) => Array.isArray(JSON.parse(sample)))) {
    render(<AppViewDescription data={text} />);
    await act(async () => {});
  }
  expect(host.events.filter(({ kind }) => kind === 'error')).toEqual([]);
});
