/*
 * Holds the Indonesian texts under the same keys as the English table, so
 * `general_button_try_again` gives "Coba Lagi". Plain data: it has no logic of its own.
 */
import type { TranslationTable } from '../TranslationTable';

/**
 * Renaming a key here alone makes the tests report the new name as missing from the other tables
 * and the old one as missing from this one. The menu labels are in capitals in the text itself, so
 * a new one should be written likewise to match its neighbours.
 */
const texts: TranslationTable = {
  general_button_close: 'Tutup',
  general_button_try_again: 'Coba Lagi',
  general_error_internal_server_error:
    'Terjadi kesalahan pada server. Mohon maaf atas ketidaknyamanan ini. Silakan coba lagi nanti.',
  general_error_maintenace_mode_message:
    'Maaf, kami sedang melakukan pemeliharaan. Mohon tunggu, kami akan segera kembali!',
  general_error_maintenace_mode_title: 'Ups, sistem mengalami gangguan sementara',
  general_error_no_internet_message: 'Periksa koneksi internet Anda, lalu coba lagi',
  general_error_no_internet_title: 'Tidak Ada Koneksi Internet',
  general_error_not_authorized: 'Maaf, Anda tidak memiliki izin untuk membuka halaman ini.',
  general_loading_fullscreen_message: 'Halaman sedang dimuat',
  general_loading_fullscreen_title: 'Mohon tunggu sebentar',
  general_loading_popup_message:
    'Kami sedang memverifikasi informasi Anda. Proses ini mungkin memerlukan beberapa menit.',
  contextual_menu_help: 'BANTUAN',
  contextual_menu_home: 'KEMBALI KE BERANDA',
  contextual_menu_promo: 'PROMO BERLANGSUNG',
  ins_adult: 'Dewasa',
  ins_child: 'Anak',
  ins_infant: 'Bayi',
  login_prompt_title: 'Fitur Khusus Member',
  trip_booking_form_salutation_miss: 'Nona',
  trip_booking_form_salutation_mr: 'Tuan',
  trip_booking_form_salutation_mrs: 'Nyonya',
  trip_booking_form_title: 'Isi Data',
};

export default texts;
