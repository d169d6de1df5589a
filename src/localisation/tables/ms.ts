/*
 * Holds the Malay texts under the same keys as the English table, so `general_button_try_again`
 * gives "Cuba Lagi". Plain data: it has no logic of its own.
 */
import type { TranslationTable } from '../TranslationTable';

/**
 * Some texts equal the Indonesian ones, such as "Tutup" and "BANTUAN", but others differ by
 * little: "Cuba Lagi" here is "Coba Lagi" there. A text can't simply be copied from one table to
 * the other, and the tests wouldn't notice, as they compare keys, placeholders and tags but not
 * the language.
 */
const texts: TranslationTable = {
  general_button_close: 'Tutup',
  general_button_try_again: 'Cuba Lagi',
  general_error_internal_server_error:
    'Ralat pelayan yang tidak dijangka telah berlaku. Kami mohon maaf atas kesulitan ini. Sila cuba lagi nanti.',
  general_error_maintenace_mode_message:
    'Maaf, penyelenggaraan sedang dijalankan. Harap bersabar, kami akan kembali tidak lama lagi!',
  general_error_maintenace_mode_title: 'Alamak, sistem mengalami ralat sementara',
  general_error_no_internet_message: 'Sila semak sambungan Internet anda dan cuba lagi',
  general_error_no_internet_title: 'Tiada Sambungan Internet',
  general_error_not_authorized: 'Maaf, anda tidak dibenarkan membuka halaman ini.',
  general_loading_fullscreen_message: 'Halaman sedang dimuatkan',
  general_loading_fullscreen_title: 'Sila tunggu sebentar',
  general_loading_popup_message:
    'Kami sedang mengesahkan maklumat anda. Proses ini mungkin mengambil masa beberapa minit.',
  contextual_menu_help: 'BANTUAN',
  contextual_menu_home: 'KEMBALI KE LAMAN UTAMA',
  contextual_menu_promo: 'PROMOSI TERKINI',
  ins_adult: 'Dewasa',
  ins_child: 'Kanak-kanak',
  ins_infant: 'Bayi',
  login_prompt_title: 'Ciri Khas Ahli',
  trip_booking_form_salutation_miss: 'Cik',
  trip_booking_form_salutation_mr: 'Encik',
  trip_booking_form_salutation_mrs: 'Puan',
  trip_booking_form_title: 'Isi Butiran',
};

export default texts;
