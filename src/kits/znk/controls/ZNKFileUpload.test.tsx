import { fireEvent, render, screen } from '@testing-library/react-native';
import { DoneIcon } from '@/kits/common/pictures/DoneIcon';
import { ErrorIcon } from '@/kits/common/pictures/ErrorIcon';
import { ZNKFileUpload } from './ZNKFileUpload';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each`
  percentage   | error           | icon         | button      | isEnabled | below
  ${undefined} | ${undefined}    | ${undefined} | ${'Upload'} | ${true}   | ${['Up to 5 MB']}
  ${0}         | ${'Too large'}  | ${ErrorIcon} | ${'Retry'}  | ${true}   | ${['Too large']}
  ${40}        | ${undefined}    | ${undefined} | ${'Upload'} | ${false}  | ${['40%', 'Up to 5 MB']}
  ${40}        | ${'Connection'} | ${ErrorIcon} | ${'Retry'}  | ${false}  | ${['40%', 'Connection']}
  ${100}       | ${undefined}    | ${DoneIcon}  | ${'Upload'} | ${true}   | ${['100%', 'Up to 5 MB']}
  ${100}       | ${'Too large'}  | ${DoneIcon}  | ${'Retry'}  | ${true}   | ${['100%', 'Too large']}
  ${120}       | ${undefined}    | ${undefined} | ${'Upload'} | ${true}   | ${['120%', 'Up to 5 MB']}
`(
  'at $percentage percent with the error $error',
  ({ percentage, error, icon, button, isEnabled, below }) => {
    const onPressUpload = jest.fn();
    render(
      <ZNKFileUpload
        fileName="passport.jpg"
        helper="Up to 5 MB"
        currentPercentage={percentage}
        error={error}
        onPressUpload={onPressUpload}
      />,
    );
    const icons = [DoneIcon, ErrorIcon].filter(
      (Icon) => screen.UNSAFE_queryAllByType(Icon).length > 0,
    );
    expect(icons).toEqual(icon ? [icon] : []);
    const texts = screen.getAllByText(/./).map((text) => [text.props.children].flat().join(''));
    expect(texts).toEqual([button, ...below]);

    fireEvent.press(screen.getByText(button));
    expect(onPressUpload).toHaveBeenCalledTimes(isEnabled ? 1 : 0);
  },
);
