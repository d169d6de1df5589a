import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text, TextInput, View } from 'react-native';
import { Field } from './Field';
import { Form, type FormProps } from './Form';
import { HiddenFields } from './HiddenFields';
import { normalizer, normalizerMerger } from './normalizer';
import { TextControl } from './TextControl';
import type { FieldObject, FormObject } from './types';
import { validators } from './validators';

// The kit's input moves its label and its border.
beforeEach(() => jest.useFakeTimers());

interface InputProps {
  label: string;
  value?: string;
  onChange?: (text: string) => void;
  error?: string;
}
const Input = ({ label, value, onChange, error }: InputProps) => (
  <View>
    <TextInput accessibilityLabel={label} value={value ?? ''} onChangeText={onChange} />
    <Text>{error}</Text>
  </View>
);
const { required, minLength } = validators;
const shownValue = (label: string) => screen.getByLabelText(label).props.value;

function drawForm(children: FormProps['children'], props?: FormProps): FormObject {
  let form: FormObject | undefined;
  render(
    <Form
      {...props}
      fieldRef={(given) => {
        form = given;
        props?.fieldRef?.(given);
      }}
    >
      {children}
    </Form>,
  );
  return form as FormObject;
}

test('each failing field shows its first message, until it is right', () => {
  const form = drawForm(
    <>
      <Field name="name" label="Name" component={Input} rules={[required, minLength(3)]} />
      <Field name="city" label="City" component={Input} rules={required} defaultValue="Bandung" />
      <Field name="hidden" rules={required} />
      <Form name="phone">
        <Field name="number" label="Number" component={Input} rules={minLength(5)} />
      </Form>
    </>,
  );
  const missing = 'Please fill this required field';
  act(() => {
    expect(form.validate()).toEqual({ name: missing, hidden: missing });
  });
  expect(screen.getAllByText(missing)).toHaveLength(1);

  fireEvent.changeText(screen.getByLabelText('Name'), 'Ay');
  fireEvent.changeText(screen.getByLabelText('Number'), '12');
  expect(screen.getByText('minimum length is 3 digit')).toBeTruthy();
  fireEvent.changeText(screen.getByLabelText('Name'), 'Ayu');
  expect(screen.queryByText(/minimum/)).toBeNull();

  act(() => form.setValueField('hidden', 1));
  act(() => {
    expect(form.validateField('phone')).toEqual({ number: 'minimum length is 5 digit' });
  });
  fireEvent.changeText(screen.getByLabelText('Number'), '12345');
  act(() => {
    expect(form.validate()).toBeUndefined();
  });
});

test('an error of a form as a whole stands at the field that it names', () => {
  const form = drawForm(
    <Form name="phone" errorField="number">
      <Field name="prefix" label="Prefix" component={Input} />
      <Field name="number" label="Number" component={Input} />
    </Form>,
  );
  act(() => form.setErrorField('phone', 'Not in use'));
  expect(screen.getByText('Not in use')).toBeTruthy();
  act(() => form.setErrorField('phone', null));
  expect(screen.queryByText('Not in use')).toBeNull();
});

test('values are set by name, merged into inner forms and handed out as copies', () => {
  const onChange = jest.fn();
  const form = drawForm(
    <>
      <Field name="name.first" label="First" component={Input} defaultValue="Ayu" />
      <Field name="trip" defaultValue={{ days: [1, 2] }} />
      <Form name="international">
        <Field name="from" label="From" component={Input} />
        <Field name="to" label="To" component={Input} defaultValue="Bali" />
      </Form>
    </>,
    { onChange },
  );
  act(() => form.setValue({}));
  expect(onChange).not.toHaveBeenCalled();
  act(() => form.setValue({ 'name.first': 'Budi', international: { from: 'Jakarta' } }));
  const values = {
    'name.first': 'Budi',
    trip: { days: [1, 2] },
    international: { from: 'Jakarta', to: 'Bali' },
  };
  expect(onChange.mock.calls).toEqual([[values]]);
  expect(shownValue('From')).toBe('Jakarta');

  form.getValue<typeof values>().trip.days.push(3);
  form.getValue<typeof values>().international.to = 'Lombok';
  expect(form.getValue()).toEqual(values);

  act(() => form.reset());
  expect(form.getValue()).toEqual({
    'name.first': 'Ayu',
    trip: { days: [1, 2] },
    international: { from: undefined, to: 'Bali' },
  });
});

test('a change reaches the form, then the field, then whoever draws by the values', () => {
  const steps: unknown[] = [];
  let form: FormObject;
  const changeTo = jest.fn((value) => steps.push(['field', value, form.getValueField('kind')]));
  form = drawForm(
    ({ values, isDirty, hasError }): ReactNode => (
      <>
        <Field
          name="kind"
          label="Kind"
          component={Input}
          onChange={changeTo}
          normalize={(text: string) => text.toUpperCase()}
        />
        {values.kind === 'RETURN' && <Field name="back" label="Back" component={Input} />}
        <Text>{`${isDirty} ${hasError}`}</Text>
      </>
    ),
    { onChange: (values) => steps.push(['form', values]) },
  );
  expect(screen.getByText('false false')).toBeTruthy();
  // It waits for the field that only a return has.
  act(() => form.setValueField('back', 'Sunday'));
  expect(form.getValue()).toEqual({ kind: undefined });
  steps.length = 0;

  fireEvent.changeText(screen.getByLabelText('Kind'), 'return');
  expect(steps).toEqual([
    ['field', 'RETURN', 'RETURN'],
    ['form', { kind: 'RETURN' }],
  ]);
  expect(shownValue('Back')).toBe('Sunday');
  expect(screen.getByText('true false')).toBeTruthy();

  fireEvent.changeText(screen.getByLabelText('Back'), 'Monday');
  fireEvent.changeText(screen.getByLabelText('Kind'), 'single');
  expect(screen.queryByLabelText('Back')).toBeNull();
  expect(form.getValue()).toEqual({ kind: 'SINGLE', back: 'Monday' });
  expect(form.getShownValue()).toEqual({ kind: 'SINGLE' });
  fireEvent.changeText(screen.getByLabelText('Kind'), 'return');
  expect(shownValue('Back')).toBe('Monday');
});

test('an input shows what the form holds, however much was typed or emptied', () => {
  let field: FieldObject | undefined;
  drawForm(
    <Field
      name="weight"
      label="Weight"
      component={TextControl}
      defaultValue="70"
      normalize={normalizerMerger(normalizer.numberOnly, normalizer.maxLength(3))}
      fieldRef={(given) => {
        field = given;
      }}
    />,
  );
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Weight'), text);
  type('12a34');
  expect([field?.getValue(), shownValue('Weight')]).toEqual(['123', '123']);
  type('123x');
  expect([field?.getValue(), shownValue('Weight')]).toEqual(['123', '123']);
  act(() => field?.setValue());
  expect([field?.getValue(), shownValue('Weight')]).toEqual([undefined, '']);
  act(() => field?.reset());
  expect(shownValue('Weight')).toBe('70');
});

test('what is only hidden is checked and sent; what a condition takes away is neither', () => {
  const contact = (
    <Form name="contact">
      <Field name="email" label="Email" component={Input} rules={required} />
    </Form>
  );
  const places: Record<string, ReactNode> = {
    shown: contact,
    hidden: <HiddenFields>{contact}</HiddenFields>,
  };
  const form = drawForm(({ values, hasError }) => (
    <>
      <Field name="place" label="Place" component={Input} defaultValue="hidden" />
      {places[values.place as string]}
      <Text>{hasError ? 'wrong' : 'right'}</Text>
    </>
  ));
  const moveTo = (place: string) => fireEvent.changeText(screen.getByLabelText('Place'), place);
  const validate = () => {
    let errors: unknown;
    act(() => {
      errors = form.validate();
    });
    return errors;
  };
  // Though nobody has seen it yet.
  expect(screen.queryByLabelText('Email')).toBeNull();
  expect(validate()).toEqual({ contact: { email: 'Please fill this required field' } });
  moveTo('shown');
  expect(screen.getByText('Please fill this required field')).toBeTruthy();
  moveTo('away');
  expect(screen.getByText('right')).toBeTruthy();
  expect(validate()).toBeUndefined();
  expect(form.getShownValue()).toEqual({ place: 'away' });

  moveTo('shown');
  fireEvent.changeText(screen.getByLabelText('Email'), 'ayu@mail.com');
  moveTo('hidden');
  expect(form.getShownValue()).toEqual({
    place: 'hidden',
    contact: { email: 'ayu@mail.com' },
  });
});

test('a field holds only what it accepts, whoever fills it in', () => {
  const form = drawForm(
    <Field
      name="name"
      label="Name"
      component={Input}
      rules={required}
      defaultValue={{ first: 'Ayu' }}
      accepts={(value) => typeof value === 'string'}
    />,
    { fieldRef: (given) => given.setValue({ name: ['Ayu'] }) },
  );
  expect(form.getValue()).toEqual({ name: undefined });
  act(() => form.setValueField('name', 7));
  act(() => {
    expect(form.validate()).toEqual({ name: 'Please fill this required field' });
  });
  act(() => form.setValueField('name', 'Ayu'));
  expect(shownValue('Name')).toBe('Ayu');
});

test('a normaliser knows what the field held before', () => {
  const form = drawForm(
    <Field
      name="plate"
      label="Plate"
      component={Input}
      normalize={normalizerMerger(normalizer.maxLength(5), (text: string, held?: string) =>
        text.length === 4 && text.length > (held ?? '').length ? `${text} ` : text,
      )}
    />,
  );
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Plate'), text);
  type('123');
  type('1234');
  expect(form.getValueField('plate')).toBe('1234 ');
  type('1234');
  expect(form.getValueField('plate')).toBe('1234');
});

test('a given value sets the field when it changes, and not when the page is drawn again', () => {
  let form: FormObject | undefined;
  const page = (city: string) => (
    <Form
      fieldRef={(given) => {
        form = given;
      }}
    >
      <Field name="cities" value={[city]} defaultValue={[]} />
    </Form>
  );
  const view = render(page('Bandung'));
  expect(form?.getValue()).toEqual({ cities: ['Bandung'] });
  act(() => form?.setValue({ cities: ['Bogor'] }));
  view.rerender(page('Bandung'));
  expect(form?.getValue()).toEqual({ cities: ['Bogor'] });
  view.rerender(page('Solo'));
  expect(form?.getValue()).toEqual({ cities: ['Solo'] });
});
