/*
 * Checks the widget from request to tray with a made-up answer, and the rounding of temperatures
 * on its own. The clock is set to the last evening of a year, so that the week crosses into the
 * next one and the change from daytime to evening weather can be seen to the minute.
 */
import { answerFromSamples } from '@host/testing/answerFromSamples';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createQueryClient } from '@/shared/queries/queryClient';
import { WeatherWidget } from './WeatherWidget';
import { roundTemperature } from './weatherUtils';

afterEach(() => jest.useRealTimers());

/**
 * One temperature is a number and the other a text, as the records allow both. The highest, 30.5,
 * rounds up to the 31 looked for on the chip.
 */
const day = (phrase: string) => ({
  dayWeather: { phrase },
  eveningWeather: { phrase: `${phrase} evening` },
  temperatureRange: { maxTemp: { c: 30.5 }, minTemp: { c: '22.4' } },
});

/**
 * The days are out of order on purpose. Yesterday, a day that is 0 and a day without temperatures
 * must not become rows.
 */
const output = {
  '2025-01-02': day('Windy'),
  '2024-12-31': day('Sunny'),
  '2025-01-03': 0,
  '2025-01-04': { dayWeather: { phrase: 'Windy' } },
  '2025-01-01': day('Foggy'),
  '2024-12-30': day('Stormy'),
};

test.each`
  hour  | minute | phrase
  ${18} | ${59}  | ${'Sunny'}
  ${19} | ${0}   | ${'Sunny evening'}
`('at $hour:$minute the weather is $phrase', async ({ hour, minute, phrase }) => {
  jest.useFakeTimers({ now: new Date(2024, 11, 31, hour, minute) });
  const sent = answerFromSamples('', { 'daily/geo': { output } });
  render(
    <QueryClientProvider client={createQueryClient()}>
      <WeatherWidget geoId={100} location={{ lat: 1, lon: 2 }} />
    </QueryClientProvider>,
  );
  fireEvent.press(await screen.findByText('31°C | Today, 31 Dec'));
  screen.getByText(phrase);
  // "Stormy" is in the pattern so that a row for yesterday would be caught. The 4th of January is
  // "Windy" too, so keeping it would give a third entry.
  const days = screen.getAllByText(/^(Windy|Foggy|Stormy)$/).map(({ props }) => props.children);
  expect(days).toEqual(['Foggy', 'Windy']);
  expect(sent[0].body).toMatchObject({
    geoId: 100,
    startTime: '2024-12-31',
    endTime: '2025-01-07',
  });
});

// Halves go up, so -2.5 becomes -2. Rounding -0.4 gives negative zero, which a template string
// writes as "0".
test.each`
  given     | shown
  ${30.49}  | ${'30'}
  ${-2.5}   | ${'-2'}
  ${-0.4}   | ${'0'}
  ${'31.6'} | ${'32'}
  ${'warm'} | ${'warm'}
`('$given degrees are $shown', ({ given, shown }) => {
  expect(`${roundTemperature(given)}`).toBe(shown);
});
