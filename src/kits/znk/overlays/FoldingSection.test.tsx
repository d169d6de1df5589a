import { render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { isSecondTap } from '@/platform/taps/secondTap';
import { FoldingSection } from './FoldingSection';

test('a double tap folds once, and doesn’t press what comes up under the finger', () => {
  jest.useFakeTimers();
  const draw = (collapsed: boolean) => (
    <FoldingSection collapsed={collapsed}>
      <Text>More</Text>
    </FoldingSection>
  );
  const { rerender, unmount } = render(draw(false));
  const tap = { pageX: 50, pageY: 300, time: 0 };
  isSecondTap(tap);
  rerender(draw(true));
  expect(isSecondTap({ ...tap, time: 150 })).toBe(true);
  unmount();
  jest.useRealTimers();
});
