import { useState } from 'react';
import { deleteBankAccount } from '@/insurance/claim/claimActions';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { tellAtBottom } from '@/insurance/shared/tellReason';
import { ZNKSnackbarContainer } from '@/kits/znk';
import { safeAwait } from '@/platform/safeAwait';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import { getRefusalText } from '@/shared/services/getRefusalText';
import type { SavedBankAccount } from './paymentRecords';

/** Deletes a saved account once the customer has agreed in a dialog. */
export function useAccountDeletion(onDeleted: () => void) {
  const sendDeletion = useInsuranceRequest(deleteBankAccount);
  /** Still to be seen while the dialog closes. */
  const [account, setAccount] = useState<SavedBankAccount>();
  const [isAsking, setIsAsking] = useState(false);
  const [isDeleting, setIsDeleting] = useState(false);

  const deleteAccount = useOneAtATime(async ({ userBankAccountId }: SavedBankAccount) => {
    setIsDeleting(true);
    const [answer, failure] = await safeAwait(
      sendDeletion({ userBankAccountId: String(userBankAccountId) }),
    );
    setIsDeleting(false);
    setIsAsking(false);
    if (answer?.apiStatus !== 'SUCCESS') {
      tellAtBottom(getRefusalText(failure ?? answer, 'ins_general_error'));
      return;
    }
    if (answer.message) {
      ZNKSnackbarContainer.show({
        variant: ZNKSnackbarContainer.VARIANT.POSITIVE,
        message: answer.message,
        position: 'bottom',
        duration: 3000,
      });
    }
    onDeleted();
  });

  return {
    ask(chosen: SavedBankAccount) {
      setAccount(chosen);
      setIsAsking(true);
    },
    dialog: {
      isVisible: isAsking,
      account,
      isLoading: isDeleting,
      onConfirm: () => account && deleteAccount(account),
      onCancel: () => setIsAsking(false),
    },
  };
}
