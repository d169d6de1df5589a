import { generateSeatPickerHtml } from './generateSeatPickerHtml';

const hostile = `"'\\</script><script>alert(1)//\u2028`;

test.each`
  numberOfPax  | availableCategories    | places       | best | categories
  ${2}         | ${['Stalls', hostile]} | ${2}         | ${2} | ${['Stalls', hostile]}
  ${0}         | ${undefined}           | ${undefined} | ${0} | ${[]}
  ${undefined} | ${[]}                  | ${undefined} | ${0} | ${[]}
`(
  'for $numberOfPax people the chart picks $best seats',
  ({ places, best, categories, ...given }) => {
    const html = generateSeatPickerHtml({ publicKey: hostile, eventKey: hostile, ...given });
    const [, script, ...rest] = html
      .split(/<script[^>]*>|<\/script>/i)
      .filter((part) => part.trim());
    expect(rest).toEqual([]);
    const render = jest.fn();
    const SeatingChart = jest.fn(() => ({ render }));
    new Function('seatsio', script)({ SeatingChart });
    expect(SeatingChart.mock.calls).toEqual([
      [
        expect.objectContaining({
          publicKey: hostile,
          event: hostile,
          numberOfPlacesToSelect: places,
          selectBestAvailable: { number: best },
          availableCategories: categories,
        }),
      ],
    ]);
    expect(render).toHaveBeenCalledTimes(1);
  },
);
