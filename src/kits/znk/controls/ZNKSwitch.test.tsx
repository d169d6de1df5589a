import { setPlatform } from '@host/testing/host';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Switch } from 'react-native';
import { ZNKSwitch } from './ZNKSwitch';

test.each`
  platform     | colors
  ${'ios'}     | ${{ thumbColor: undefined, ios_backgroundColor: '#CDD0D1' }}
  ${'android'} | ${{ thumbColor: '#FFFFFF', ios_backgroundColor: undefined }}
`('on $platform the switch has the colours $colors', ({ platform, colors }) => {
  setPlatform(platform);
  const onChange = jest.fn();
  render(<ZNKSwitch value onChange={onChange} testID="insured" />);
  const { thumbColor, ios_backgroundColor, trackColor } = screen.UNSAFE_getByType(Switch).props;
  expect({ thumbColor, ios_backgroundColor }).toEqual(colors);
  expect(trackColor).toEqual({ false: '#CDD0D1', true: '#0194f3' });
  fireEvent(screen.getByTestId('insured'), 'valueChange', false);
  expect(onChange.mock.calls).toEqual([[false]]);
});
