import { answerFromSamples } from '@host/testing/answerFromSamples';
import { holdAnswers } from '@host/testing/standInRequests';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Form } from '@/form-kit/Form';
import type { FormObject } from '@/form-kit/types';
import { insuranceMiddlewares } from '@/insurance/root/services';
import { createAppStore } from '@/shared/store/createAppStore';
import { AddressFields } from './AddressFields';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const place = (...way: string[]) => ({ id: way.join('/'), name: way.at(-1) ?? '' });

function open(fields = {}) {
  answerFromSamples();
  let form: FormObject | undefined;
  render(
    <Provider store={createAppStore({ middlewares: insuranceMiddlewares })}>
      <Form
        fieldRef={(given) => {
          form = given;
        }}
      >
        <AddressFields countryId="ID" {...fields} />
      </Form>
    </Provider>,
  );
  return () => form?.getShownValue();
}

const openList = (name: RegExp) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));
const leaveBy = (text: string) =>
  act(async () => {
    fireEvent.press(screen.getByText(text));
    await jest.advanceTimersByTimeAsync(1000);
  });
const choose = async (field: RegExp, name: string) => {
  await openList(field);
  await screen.findByText(name);
  await leaveBy(name);
};

test('another place empties the smaller ones, the same one none', async () => {
  const getValues = open({
    defaults: { province: place('Bali'), city: place('Bali', 'Gianyar') },
    locked: ['district'],
  });
  expect(screen.getByRole('button', { name: /^Sub District/ })).toBeDisabled();
  await choose(/^Province/, 'Bali');
  expect(getValues()).toMatchObject({ city: place('Bali', 'Gianyar') });
  await choose(/^Province/, 'Jawa Barat');
  expect(getValues()).toEqual({ province: place('Jawa Barat') });
  await choose(/^City/, 'Bogor');
  expect(getValues()).toMatchObject({ city: place('Jawa Barat', 'Bogor') });
});

test('places of an earlier province never stand under a later one', async () => {
  open({ defaults: { province: place('Bali') } });
  const answerLate = holdAnswers(({ body }) => String(body).includes('"Bali"'));
  await openList(/^City/);
  await leaveBy('Close');
  await choose(/^Province/, 'Jawa Barat');
  await openList(/^City/);
  await screen.findByText('Bogor');
  await act(async () => answerLate());
  expect(screen.queryByText('Gianyar')).toBeNull();
  screen.getByText('Bogor');
});
