/*
 * Holds the Japanese texts under the same keys as the English table, so `general_button_close`
 * gives "閉じる".
 */
import type { TranslationTable } from '../TranslationTable';

/**
 * The three salutations share the text "様", so the displayed text can't tell which one was chosen;
 * only the key can. Code that must know the choice can't work back from the text.
 */
const texts: TranslationTable = {
  general_button_close: '閉じる',
  general_button_try_again: 'もう一度試す',
  general_error_internal_server_error:
    'サーバーエラーが発生しました。しばらくしてからもう一度お試しください。',
  general_error_maintenace_mode_message:
    'ただいまメンテナンス中です。再開までしばらくお待ちください。',
  general_error_maintenace_mode_title: '一時的なシステムエラーが発生しました',
  general_error_no_internet_message: 'インターネット接続をご確認のうえ、もう一度お試しください',
  general_error_no_internet_title: 'インターネットに接続されていません',
  general_error_not_authorized: '申し訳ございません。このページを開く権限がありません。',
  general_loading_fullscreen_message: 'ページを読み込んでいます',
  general_loading_fullscreen_title: '少々お待ちください',
  general_loading_popup_message: 'お客様の情報を確認しています。数分かかる場合があります。',
  contextual_menu_help: 'ヘルプ',
  contextual_menu_home: 'ホームに戻る',
  contextual_menu_promo: '開催中のキャンペーン',
  ins_adult: '大人',
  ins_child: '子供',
  ins_infant: '幼児',
  login_prompt_title: '会員限定機能',
  trip_booking_form_salutation_miss: '様',
  trip_booking_form_salutation_mr: '様',
  trip_booking_form_salutation_mrs: '様',
  trip_booking_form_title: '情報の入力',
};

export default texts;
