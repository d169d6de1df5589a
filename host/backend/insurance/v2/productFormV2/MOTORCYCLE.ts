/*
 * Answers with the form of getAutoForm(8). The latest start date stands after the spread, so it
 * wins over one from there.
 */
import { dayAsRecord, sample } from '@host/sample';
import type { AutoProductForm } from '@/insurance/auto/autoFormActions';
import { getAutoForm } from '../../autoForm';

export default sample<{ answer: AutoProductForm }>(() => ({
  ...getAutoForm(8),
  maxPolicyStartDate: dayAsRecord(14),
}));
