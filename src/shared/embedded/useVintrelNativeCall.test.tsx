import { host } from '@host/testing/host';
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Text } from 'react-native';
import { getText } from '@/localisation/i18nFacade';
import { type NativeCallTable, useVintrelNativeCall } from './useVintrelNativeCall';
import { useVintrelRoot } from './useVintrelRoot';

interface RootProps {
  rootTag: number;
  table: NativeCallTable;
}

function Part({ rootTag, table }: RootProps) {
  useVintrelNativeCall(rootTag, table);
  return null;
}

function Root(props: RootProps) {
  useVintrelRoot(props.rootTag);
  return (
    <>
      <Text>{getText('general_button_close')}</Text>
      <Part {...props} />
      <Part rootTag={props.rootTag} table={{ ofAnotherPart: {} }} />
    </>
  );
}

const messages = () =>
  host.calls
    .filter(({ module }) => module === 'VintrelEventNotifier')
    .map(({ method, args }) => [method, ...args]);

async function call(functionName: string, args: object = {}, rootTag = 41): Promise<unknown[][]> {
  host.calls.length = 0;
  const event = `VINTREL_NATIVE_CALL_${rootTag}`;
  await act(async () => DeviceEventEmitter.emit(event, { functionName, callbackId: 3, ...args }));
  return messages();
}

const table: NativeCallTable = {
  echo: { action: (args, answer) => ({ args, answer }) },
  asksNothing: { preAction: () => '', action: (_args, answer) => String(answer) },
  asks: { preAction: ({ value }) => [value], action: (_args, answer) => answer },
  givesNull: { action: () => null },
  givesNothing: { action: () => undefined },
  fails: {
    action() {
      throw new Error('no such form');
    },
  },
};

const post = (name: string, data: unknown) => ['onPostEvent', 41, 3, name, data];

test.each<[name: string, args: object, expected: unknown[][]]>([
  ['echo', { value: 'Jak' }, [post('echo', { args: { value: 'Jak' }, answer: undefined })]],
  ['asksNothing', {}, [post('asksNothing', 'undefined')]],
  ['asks', { value: 1 }, [['onPreEvent', 41, 3, 'asks', [1]], post('asks', 'the host’s answer')]],
  ['givesNull', {}, [post('givesNull', null)]],
  ['givesNothing', {}, [post('givesNothing', {})]],
  ['ofAnotherPart', {}, [post('ofAnotherPart', {})]],
  ['fails', {}, []],
  ['toString', {}, []],
])('the host calls %s', async (name, args, expected) => {
  jest.spyOn(console, 'warn').mockImplementation();
  host.modules.VintrelEventNotifier.onPreEvent = async (...question) => {
    host.calls.push({ module: 'VintrelEventNotifier', method: 'onPreEvent', args: question });
    return 'the host’s answer';
  };
  render(<Root rootTag={41} table={table} />);
  expect(await call(name, args)).toEqual(expected);
  expect(await call('givesNull')).toEqual([post('givesNull', null)]);
});

test('a root speaks the user’s language, says once that it is there, and answers while it is', async () => {
  host.settings.language = 'id';
  const root = render(<Root rootTag={41} table={{ tell: { action: () => 'first' } }} />);
  screen.getByText('Tutup');
  root.rerender(<Root rootTag={41} table={{ tell: { action: () => 'latest' } }} />);
  expect(messages()).toEqual([['onNotify', 41, 'internal', 'render', {}]]);

  expect(await call('tell')).toEqual([post('tell', 'latest')]);
  expect(await call('tell', {}, 4)).toEqual([]);
  root.unmount();
  expect(await call('tell')).toEqual([]);
});
