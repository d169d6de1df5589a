import { act, render, screen } from '@testing-library/react-native';
import { ConfirmationModal } from '@/shared/modals/ConfirmationModal';
import { LoadingPopup } from '@/shared/modals/LoadingPopup';
import { HandledModal, ModalHandler } from './HandledModal';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const handler = new ModalHandler();

type Wish = 'question' | 'waiting' | 'thanks';

const dialogs = (...wishes: Wish[]) => (
  <>
    <HandledModal
      Modal={ConfirmationModal}
      handler={handler}
      isVisible={wishes.includes('question')}
      title="Send it?"
      primaryButtonText="Yes"
    />
    <HandledModal
      Modal={LoadingPopup}
      visibilityPropName="visible"
      handler={handler}
      isVisible={wishes.includes('waiting')}
      message="Sending"
    />
    {wishes.includes('thanks') && (
      <HandledModal
        Modal={ConfirmationModal}
        handler={handler}
        isVisible
        title="Thank you"
        primaryButtonText="OK"
      />
    )}
  </>
);

/** Also what is on its way out. */
const seen = () =>
  screen
    .queryAllByText(/Send it|Sending|Thank/, { includeHiddenElements: true })
    .map(({ props }) => props.children);

test('one modal shows at a time, in the order of the wishes, and a withdrawn wish holds nobody up', () => {
  const { rerender } = render(dialogs());
  const show = (...wishes: Wish[]) => rerender(dialogs(...wishes));
  /** The first leaves, and then the next comes. */
  const finishMoving = () => {
    act(() => jest.advanceTimersByTime(1000));
    act(() => jest.advanceTimersByTime(100));
  };

  show('question');
  expect(seen()).toEqual(['Send it?']);
  finishMoving();

  show('waiting');
  expect(seen()).toEqual(['Send it?']);
  finishMoving();
  expect(seen()).toEqual(['Sending']);

  // What was asked for during the exit comes after the one that already waits.
  show('waiting', 'thanks');
  show('thanks');
  show('waiting', 'thanks');
  finishMoving();
  expect(seen()).toEqual(['Thank you']);
  show('waiting');
  finishMoving();
  expect(seen()).toEqual(['Sending']);

  show('waiting', 'question');
  show('waiting');
  show();
  show('waiting');
  finishMoving();
  expect(seen()).toEqual(['Sending']);
});
