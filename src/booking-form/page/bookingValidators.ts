import { getText } from '@/localisation/i18nFacade';
import { getBookingContact } from '../bookingDataSelector';
import type { AddOnSectionType } from '../bookingFormConstants';
import type { ProfileCardHandle } from '../ProfileCard';
import { findTravelerFault } from '../travelerSlots';
import type { SectionState } from './bookingContexts';

/** Brings a card into view and marks it. */
function pointAt(
  { scrollViewRef }: SectionState,
  card: ProfileCardHandle | null | undefined,
  message: string,
): void {
  if (card) scrollViewRef.current?.aboveScrollToComponent(card.getTopViewRef());
  card?.showError(message);
}

/** Each check tells whether something is missing, which it has then shown to the customer. */
export function validateContact(state: SectionState): boolean {
  state.contactRef.current?.removeError();
  if (getBookingContact(state.bookingData)) return false;
  pointAt(state, state.contactRef.current, getText('trip_booking_form_error_fill_contact_details'));
  return true;
}

export function validateTraveler(state: SectionState): boolean {
  // Of two namesakes the other one may have been put right.
  for (const card of state.travelerRefs.list()) card.removeError();
  const fault = findTravelerFault(state.bookingResponse, state.bookingData);
  if (!fault) return false;
  pointAt(state, state.travelerRefs.get(fault.position), getText(fault.text));
  return true;
}

export function validateAddOn(
  { widgetRefs, scrollViewRef }: SectionState,
  section: AddOnSectionType,
): boolean {
  const incomplete = widgetRefs[section].list().find((widget) => !widget.validate());
  if (!incomplete) return false;
  const page = scrollViewRef.current;
  const scrollTo =
    section === 'GENERAL' ? page?.belowScrollToComponent : page?.aboveScrollToComponent;
  scrollTo?.(incomplete.getTopViewRef());
  return true;
}

/** All that stands above the price, in the order of the page. Stops at the first thing that is missing. */
export const validateAbove = (state: SectionState): boolean =>
  validateContact(state) ||
  validateTraveler(state) ||
  validateAddOn(state, 'MANDATORY') ||
  validateAddOn(state, 'OPTIONAL');
