/*
 * Adds the ID of the account to memory.deletedAccounts and reports success, without a check
 * whether such an account exists.
 */
import { sample } from '@host/sample';

interface DeleteAccount {
  data: { userBankAccountId: string };
  answer: { apiStatus: string; message: string };
}

export default sample<DeleteAccount, { deletedAccounts: string[] }>(({ data, memory }) => {
  // Before the first deletion there is no list, so it starts from an empty one.
  memory.deletedAccounts = [...(memory.deletedAccounts ?? []), data.userBankAccountId];
  return { apiStatus: 'SUCCESS', message: 'The account was deleted' };
});
