/*
 * Opens the food certificate's screen against sample answers, once with a meal's id and once
 * without, and compares the complete list of requests sent. The first test also follows a link
 * from the terms out to the device, and the second one waits for the tracking event of the visit.
 */
import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host } from '@host/testing/host';
import { renderScreen } from '@host/testing/render';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { insuranceMiddlewares } from '@/insurance/root/services';
import { createAppStore } from '@/shared/store/createAppStore';
import { InsuranceCertificate2 } from './InsuranceCertificate2';

beforeEach(() => {
  jest.useFakeTimers();
  // The navigator warns of the function that the screen gives to its header.
  jest.spyOn(console, 'warn').mockImplementation();
});
// Undoes the fake timers of the beforeEach, so that they don't outlast a test.
afterEach(() => jest.useRealTimers());

/**
 * Returns the record of requests at once, before the screen has finished asking. It fills up as
 * the test goes on, so check it last. Without an id the param is there but undefined.
 */
function open(insuranceBundleEatsId?: string) {
  const sent = answerFromSamples();
  const store = createAppStore({ middlewares: insuranceMiddlewares });
  renderScreen(InsuranceCertificate2, { params: { insuranceBundleEatsId }, store });
  return sent;
}

test('a meal’s insurance asks for its own plan, whose links open as they are', async () => {
  const sent = open('77');
  await screen.findByText('EATS-5201');
  fireEvent.press(screen.getByText('Terms and Condition'));
  await screen.findByText('Term & Conditions');
  fireEvent.press(await screen.findByText('all terms'));
  await waitFor(() =>
    expect(callsTo('QVNDeeplink', 'openURL')).toEqual([
      ['https://insurance.quorvanta.example/eat-well'],
    ]),
  );
  // Compares the whole list, so an additional request would fail too. The plan is asked for with
  // the id from the certificate's answer, 5201, and with the meal's id from the params, "77".
  expect(sent).toEqual([
    {
      path: '/v2/insuranceBundleEatsCertificate',
      body: { insuranceBundleId: '77', qvLocale: 'en_ID' },
    },
    {
      path: '/v2/insurancePlanDetailsEatsBundle',
      body: { insurancePlanId: 5201, insuranceBundleEatsId: '77' },
    },
  ]);
});

test('without a meal there is nothing to ask for, but a visit', async () => {
  const sent = open();
  // The screen's body is null without an id, so this title doesn't come from the page's content.
  screen.getByText('Food Poisoning Insurance');
  await waitFor(() =>
    expect(host.events.at(-1)).toMatchObject({
      properties: { pageName: 'INSURANCE_CERTIFICATE_PAGE', actionName: 'load' },
    }),
  );
  // Checked only after the load event has been seen, when the effect of the first render has
  // certainly run.
  expect(sent).toEqual([]);
});
