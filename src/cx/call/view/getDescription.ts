import { getText } from '@/localisation/i18nFacade';
import type { InAppCallTexts } from '../inAppCallContent';
import type { CallStatus } from '../useMinimizedCall';

/** What a customer reads while waiting for less than so many seconds. */
const waitingTexts: [seconds: number, key: keyof InAppCallTexts][] = [
  [10, 'Header_Message_Below_Ten_Seconds'],
  [20, 'Header_Message_Below_Twenty_Seconds'],
  [30, 'Header_Message_Below_Thirty_Seconds'],
  [45, 'Header_Message_Below_FourtyFive_Seconds'],
  [60, 'Header_Message_Below_One_Minute'],
  [90, 'Header_Message_Below_OneHalf_Minutes'],
  [300, 'Header_Message_Below_Five_Minutes'],
  [600, 'Header_Message_Below_Ten_Minutes'],
  [Number.POSITIVE_INFINITY, 'Header_Message_Over_Ten_Minutes'],
];

export function getDescription(
  stopwatch: number,
  statusCall: CallStatus,
  texts?: InAppCallTexts,
): string | undefined {
  if (statusCall === 'END_CALL') return getText('cx_helpcenter_outbound_call_desc_ended');
  const entry = waitingTexts.find(([seconds]) => stopwatch < seconds);
  return entry && texts?.[entry[1]];
}
