/*
 * Holds the English texts under the keys that the other languages share, so `general_button_close`
 * gives "Close". The table tests also use it as the reference for the placeholders and tags of
 * each translation.
 */
import type { TranslationTable } from '../TranslationTable';

/**
 * A key added here must be added to the other seven tables as well, or the completeness test
 * fails. A placeholder or tag added to a text here must likewise appear in each translation of it.
 */
const texts: TranslationTable = {
  general_button_close: 'Close',
  general_button_try_again: 'Try Again',
  general_error_internal_server_error:
    'Unexpected server error occurred. We apologize for the inconvenience. Please try again later.',
  general_error_maintenace_mode_message:
    "Sorry, we are now undergoing maintenance. Hang in there, we'll be back soon!",
  general_error_maintenace_mode_title: 'Oops, the system encountered a temporary error',
  general_error_no_internet_message: 'Please check your Internet connection and try again',
  general_error_no_internet_title: 'No Internet Connection Found',
  general_error_not_authorized: 'Sorry, you are not authorized to open this page.',
  general_loading_fullscreen_message: 'The page is loading',
  general_loading_fullscreen_title: 'Please wait a moment',
  general_loading_popup_message:
    'We are currently verifying your information. This may take a few minutes.',
  contextual_menu_help: 'HELP',
  contextual_menu_home: 'BACK TO HOME',
  contextual_menu_promo: 'ONGOING PROMOS',
  ins_adult: 'Adult',
  ins_child: 'Child',
  ins_infant: 'Infant',
  login_prompt_title: 'Member-only Feature',
  trip_booking_form_salutation_miss: 'Ms.',
  trip_booking_form_salutation_mr: 'Mr.',
  trip_booking_form_salutation_mrs: 'Mrs.',
  trip_booking_form_title: 'Fill In Details',
};

export default texts;
