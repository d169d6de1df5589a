import { answerFromSamples } from '@host/testing/answerFromSamples';
import { host } from '@host/testing/host';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { InsuranceRoot } from '@/insurance/root/InsuranceRoot';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const name = { id: 'name', title: 'Name', fieldType: 'TEXT', isEnabled: true, field: {} };
const getProductForm = { components: [{ ...name, isMandatory: true }] };
const spec = { productType: 'FLIGHT', productSubType: 'FLIGHT_VISA', insuranceSpecFlight: {} };

const getSubmitLabels = () =>
  host.events.flatMap((event) =>
    'properties' in event && event.properties.actionCategory === 'submit_button'
      ? [JSON.parse(String(event.properties.actionLabel))]
      : [],
  );

test.each([
  ['no cover', { status: 'INVALID' }, 'Something went wrong, please try again!', []],
  ['a failure', 500, 'Something went wrong, please try again!', [{ status: false }]],
  ['plans', { status: 'VALID', insuranceProductSpec: spec }, 'Select Plan', [{ status: true }]],
])('the answers lead to %s', async (_, submitProductForm, text, labels) => {
  const sent = answerFromSamples('', { getProductForm, submitProductForm });
  render(<InsuranceRoot rootTag={1} deepLink="quorvanta://insurance/travel/visa-protection" />);
  fireEvent.press(await screen.findByText('Search'));
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Sari');
  fireEvent.press(screen.getByText('Search'));
  await screen.findByText(text);
  await waitFor(() => expect(getSubmitLabels()).toMatchObject(labels));
  expect(sent.filter(({ path }) => path === '/v2/submitProductForm')).toMatchObject([
    {
      body: { productSubType: 'FLIGHT_VISA', answers: [{ id: 'name', inputFieldAnswer: 'Sari' }] },
    },
  ]);
});
