import { ZNKButton } from '@/kits/znk';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import type { useHashtagInterest } from '../useHashtagInterest';

interface AddInterestButtonProps {
  /** Of the hashtag or the place. A hint draws the button once more, and both are to know the same. */
  interest: ReturnType<typeof useHashtagInterest>;
  isLoggedIn: boolean;
  /** Called in place of everything else for those who aren't logged in. */
  onLogin: () => void;
  /** Told before the topic is added. */
  onAdd: () => void;
  /** Goes with the request. */
  metadata?: Record<string, unknown>;
}

/** Adds a topic to the traveller's interests. To take it away again there is a page of its own. */
export function AddInterestButton({
  interest: { isAddedToInterest, isLoading, handleAddToInterest },
  isLoggedIn,
  onLogin,
  onAdd,
  metadata,
}: AddInterestButtonProps) {
  // Whoever logs out leaves no interest behind.
  const isAdded = isLoggedIn && isAddedToInterest;
  const add = useOneAtATime(async () => {
    if (!isLoggedIn) return onLogin();
    onAdd();
    await handleAddToInterest(metadata);
  });
  return (
    <ZNKButton
      size="small"
      variant="outline-white"
      smartKey={
        isAdded
          ? 'hashtag_landing_page_added_interest_button'
          : 'hashtag_landing_page_add_interest_button'
      }
      disabled={isLoading || isAdded}
      onPress={add}
    />
  );
}
