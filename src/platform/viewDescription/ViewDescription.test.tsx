import { host } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, Profiler, type PropsWithChildren, useState } from 'react';
import { Text, TextInput, View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { Form } from '@/form-kit/Form';
import type { FormObject } from '@/form-kit/types';
import { HiddenNodes } from '@/view-description/components/HiddenNodes';
import type {
  DescribedForm,
  NodeProps,
  ViewDescriptionHandle,
  ViewDescriptionNode,
  ViewDescriptionProps,
} from './types';
import { ViewDescription } from './ViewDescription';

/** How often each node was drawn. */
const drawings = new Map<string | undefined, number>();

const Label = ({ id, text, onTrack }: NodeProps & { text: string }) => {
  drawings.set(id, (drawings.get(id) ?? 0) + 1);
  return <Text onPress={() => onTrack?.('click', { from: 'press' })}>{text}</Text>;
};
const Box = ({ children }: PropsWithChildren) => <View>{children}</View>;
const Picky = ({ list }: { list: string[] }) => <Text>{list.map((item) => item)}</Text>;
const Nested = ({ nodes }: { nodes: ViewDescriptionNode[] }) => <ViewDescription data={nodes} />;

/** A section that a press puts out of sight and brings back. */
function Fold({ children }: PropsWithChildren) {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <View>
      <Text onPress={() => setIsOpen(!isOpen)}>fold</Text>
      {isOpen ? children : <HiddenNodes>{children}</HiddenNodes>}
    </View>
  );
}

interface FormNodeProps extends PropsWithChildren {
  id: string;
  earlierForm?: FormObject;
  prefill?: Record<string, unknown>;
  registerForm: (form: DescribedForm) => void;
  onChange?: (values: object) => void;
}
const SampleForm = ({
  id,
  earlierForm,
  prefill,
  registerForm,
  onChange,
  children,
}: FormNodeProps) => (
  <Form
    name={id}
    earlierForm={earlierForm}
    onChange={(values) => onChange?.({ [id]: values })}
    fieldRef={(form: FormObject) => {
      registerForm(form);
      if (prefill && !earlierForm) form.setValue(prefill);
    }}
  >
    {children}
  </Form>
);
const required = (value: unknown) => (value ? undefined : 'Missing');
const SampleField = ({ id }: { id: string }) => (
  <Field name={id} rules={required} component={SampleInput} label={id} />
);
const SampleInput = ({ label, value, onChange, error }: SampleInputProps) => {
  drawings.set(label, (drawings.get(label) ?? 0) + 1);
  return (
    <View>
      <TextInput accessibilityLabel={label} value={value} onChangeText={onChange} />
      <Text>{error}</Text>
    </View>
  );
};
interface SampleInputProps {
  label: string;
  value?: string;
  onChange?: (text: string) => void;
  error?: string;
}

const componentByName = { Label, Box, Picky, Nested, Fold, SampleForm, SampleField };

const label = (text: string) => ({ id: text, componentName: 'Label', text });
const before = label('before');
const after = label('after');

const draw = (props: Partial<ViewDescriptionProps>) => (
  <ViewDescription componentByName={componentByName} {...props} />
);

const cycle: ViewDescriptionNode = { id: 'cycle', componentName: 'Box' };
cycle.children = [label('in a cycle'), cycle, cycle];
const nestedCycle: ViewDescriptionNode = { id: 'nested cycle', componentName: 'Nested' };
nestedCycle.nodes = [nestedCycle];
let deep: ViewDescriptionNode = label('too deep');
for (let depth = 0; depth < 20_000; depth++) deep = { componentName: 'Box', children: [deep] };
let nested: ViewDescriptionNode = label('too deep');
for (let depth = 0; depth < 400; depth++) nested = { componentName: 'Nested', nodes: [nested] };

// A phone reports what a boundary caught; here it would only fill the screen.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

test.each<[fault: string, data: unknown, drawn: string[], reports: number]>([
  [
    'an unknown component',
    [before, { componentName: 'New', children: [label('in it')] }, { componentName: 'New' }, after],
    ['before', 'in it', 'after'],
    1,
  ],
  [
    'names of the language itself',
    [before, { componentName: 'constructor' }, { componentName: '__proto__' }, after],
    ['before', 'after'],
    2,
  ],
  [
    'a name that is no text',
    [before, { componentName: { toString: null } }, {}, after],
    ['before', 'after'],
    2,
  ],
  ['no nodes among nodes', [before, null, 'text', 7, [after], after], ['before', 'after'], 3],
  [
    'a text where children belong',
    [before, { componentName: 'Box', children: 'text' }, after],
    ['before', 'after'],
    1,
  ],
  [
    'a text where a list belongs',
    [before, { componentName: 'Picky', list: 'text' }, after],
    ['before', 'after'],
    1,
  ],
  [
    'a record where a text belongs',
    [before, { ...label('x'), text: { a: 1 } }, after],
    ['before', 'after'],
    1,
  ],
  [
    'a missing field',
    [before, { componentName: 'Picky', children: [label('in it')] }, after],
    ['before', 'in it', 'after'],
    1,
  ],
  [
    'the same id twice',
    [before, { ...label('before'), text: 'again' }, after],
    ['before', 'again', 'after'],
    0,
  ],
  ['a node within itself', [before, cycle, after], ['before', 'in a cycle', 'after'], 1],
  ['a node in its own trigger', [before, nestedCycle, after], ['before', 'after'], 1],
  ['a tree without an end', [before, deep, after], ['before', 'after'], 1],
  ['descriptions in each other without an end', [before, nested, after], ['before', 'after'], 1],
  [
    'half a text',
    JSON.stringify([before, after, label('lost')]).slice(0, -20),
    ['before', 'after'],
    2,
  ],
  ['no JSON', '<html>Bad gateway</html>', [], 1],
  [
    'names that others own',
    JSON.parse(
      '[{"componentName":"Label","id":"a","text":"before","key":"k","ref":"r","onTrack":"t","style":"s","__proto__":{"text":"x"},"styleSheet":"red"}]',
    ),
    ['before'],
    0,
  ],
  ['a single node', before, ['before'], 0],
  ['nothing', null, [], 0],
])('%s leaves the rest of the page', (_fault, data, drawn, reports) => {
  const view = render(draw({ data: data as ViewDescriptionProps['data'] }));
  for (const text of screen.queryAllByText(/./)) fireEvent.press(text);
  view.rerender(draw({ data: data as ViewDescriptionProps['data'], page: 'drawn again' }));
  expect(screen.queryAllByText(/./).map((text) => text.props.children)).toEqual(drawn);
  expect(host.events.filter(({ kind }) => kind === 'error')).toHaveLength(reports);
});

test('a node reports an event with its own tracking, under the values of its component', () => {
  const onTrack = jest.fn();
  const onInteraction = jest.fn();
  const trackingSpec = { click: { eventName: 'CARD', from: 'server', place: 1 } };
  const tracked = { ...label('tracked'), trackingSpec };
  const data = [
    tracked,
    {
      componentName: 'Nested',
      nodes: [{ ...tracked, text: 'nested' }],
      trackingSpec: { click: {} },
    },
  ];
  render(draw({ data, onTrack, onInteraction }));
  fireEvent.press(screen.getByText('tracked'));
  fireEvent.press(screen.getByText('nested'));
  const payload = { eventName: 'CARD', from: 'press', place: 1 };
  expect(onTrack.mock.calls).toEqual([
    ['click', payload],
    ['click', payload],
  ]);
  expect(onInteraction).toHaveBeenLastCalledWith('click', { from: 'press', id: 'tracked' });
});

const field = (id: string) => ({ id, componentName: 'SampleField', type: 'FIELD' });
const form = (id: string, ...children: ViewDescriptionNode[]) => ({
  id,
  componentName: 'SampleForm',
  type: 'FORM',
  children,
});

test('forms lie in the values, errors and prefill as their nodes do, and outlive a fold', () => {
  const handle = createRef<ViewDescriptionHandle>();
  const onChange = jest.fn();
  const contact = form('contact', field('name.first'), form('home', field('street')));
  const data = [
    { componentName: 'Fold', children: [contact] },
    { componentName: 'Nested', nodes: [form('other', field('__proto__'))] },
  ];
  const prefill = { contact: { 'name.first': 'Ayu', home: { street: 'Dago' } } };
  render(draw({ ref: handle, data, prefill, onChange }));
  const { validate, getValues, getForms } = handle.current as ViewDescriptionHandle;

  expect(getValues().contact).toEqual(prefill.contact);
  expect(validate().contact).toBeNull();
  fireEvent.changeText(screen.getByLabelText('__proto__'), 'x');
  expect(JSON.stringify(getValues().other)).toBe('{"__proto__":"x"}');

  fireEvent.changeText(screen.getByLabelText('street'), '');
  const changed = { 'name.first': 'Ayu', home: { street: '' } };
  expect(onChange).toHaveBeenLastCalledWith({ contact: changed });
  expect(validate()).toEqual({ contact: { home: { street: 'Missing' } }, other: null });

  fireEvent.changeText(screen.getByLabelText('street'), 'Braga');
  fireEvent.press(screen.getByText('fold'));
  expect(screen.queryByLabelText('street')).toBeNull();
  expect(getValues().contact).toMatchObject({ home: { street: 'Braga' } });
  fireEvent.press(screen.getByText('fold'));
  expect(screen.getByLabelText('street').props.value).toBe('Braga');

  act(() => getForms().home.setError({ street: 'No such street' }));
  expect(screen.getByText('No such street')).toBeTruthy();
});

test('a change draws its own field, and a page that is drawn again draws nothing', () => {
  const data = [form('contact', field('one'), field('two')), label('still')];
  const view = render(draw({ data, onTrack: () => {} }));
  drawings.clear();
  fireEvent.changeText(screen.getByLabelText('one'), 'a');
  view.rerender(draw({ data, onTrack: () => {} }));
  expect([...drawings]).toEqual([['one', 1]]);
});

test('ten thousand nodes appear bit by bit', () => {
  const nodes = Array.from({ length: 100 }, (_, row) => ({
    id: `row ${row}`,
    componentName: 'Box',
    children: Array.from({ length: 100 }, (_, column) => label(`${row}/${column}`)),
  }));
  drawings.clear();
  const drawnAtOnce: number[] = [];
  render(
    <Profiler id="page" onRender={() => drawnAtOnce.push(drawings.size)}>
      {draw({ data: JSON.stringify(nodes) })}
    </Profiler>,
  );
  const steps = drawnAtOnce.map((count, step) => count - (drawnAtOnce[step - 1] ?? 0));
  expect(Math.max(...steps)).toBeLessThan(1000);
  expect(drawings.size).toBe(10_000);
  expect(Math.max(...drawings.values())).toBe(1);
});

const Target = ({ id, registerScrollableComponent, scrollTo }: NodeProps) => {
  const view = {
    measureLayout: (_: unknown, found: (x: number, y: number) => void) => found(0, 800),
  };
  registerScrollableComponent?.(id as string)(view as unknown as View);
  return <Text onPress={() => scrollTo?.('target')()}>target</Text>;
};

test('a scroll view moves to a container that a node or the page names', () => {
  const handle = createRef<ViewDescriptionHandle>();
  const scrollRef = { scrollTo: jest.fn() };
  const page = (given: ViewDescriptionProps['scrollRef']) => (
    <ViewDescription
      ref={handle}
      componentByName={{ Target }}
      data={[{ id: 'target', componentName: 'Target' }]}
      scrollRef={given}
      offset={-40}
    />
  );
  const view = render(page(scrollRef));
  fireEvent.press(screen.getByText('target'));
  view.rerender(page({ current: scrollRef }));
  handle.current?.scrollTo('target');
  handle.current?.scrollTo('nowhere');
  const moved = { y: 760, animated: true };
  expect(scrollRef.scrollTo.mock.calls).toEqual([[moved], [moved]]);
  expect(Object.keys(handle.current?.scrollableComponents ?? {})).toEqual(['target']);
});
