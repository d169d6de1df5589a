import { useState } from 'react';
import { ZNKSnackbarContainer } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { addToInterest, removeFromInterest } from './exploreDiscoveryApi';

const adding = {
  request: addToInterest,
  success: 'hashtag_landing_page_added_interest_success',
  error: 'hashtag_landing_page_added_interest_error',
} as const;
const removing = {
  request: removeFromInterest,
  success: 'hashtag_landing_page_remove_interest_success',
  error: 'hashtag_landing_page_remove_interest_error',
} as const;

/**
 * Adds a topic to the traveller's interests or takes it away, and tells how it went. Buttons are to be disabled
 * while `isLoading` is true.
 */
export function useHashtagInterest(
  topicId: string | undefined,
  isAddedAtFirst: boolean,
  /** Hears of every change, also after the button has gone. */
  onChange?: (isAdded: boolean) => void,
) {
  const [isAddedToInterest, setIsAddedToInterest] = useState(isAddedAtFirst);
  const [isLoading, setIsLoading] = useState(false);

  const change =
    ({ request, success, error }: typeof adding | typeof removing) =>
    async (metadata?: Record<string, unknown>) => {
      setIsLoading(true);
      const answer = await request({ topicId, metadata });
      setIsLoading(false);
      if (answer) {
        setIsAddedToInterest(request === addToInterest);
        onChange?.(request === addToInterest);
      }
      ZNKSnackbarContainer.show({
        message: getText(answer ? success : error),
        variant: answer ? 'POSITIVE' : 'ALERT',
        position: 'top',
        duration: 3000,
      });
    };
  return {
    isAddedToInterest,
    isLoading,
    handleAddToInterest: change(adding),
    handleRemoveFromInterest: change(removing),
  };
}
