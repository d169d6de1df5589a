/*
 * Holds the Korean texts under the same keys as the English table, so `general_button_close` gives
 * "닫기".
 */
import type { TranslationTable } from '../TranslationTable';

/**
 * All three salutation keys give "님", so a lookup from the text back to its key would be ambiguous
 * here. The keys must still all be present, since the completeness test counts keys and not
 * distinct texts.
 */
const texts: TranslationTable = {
  general_button_close: '닫기',
  general_button_try_again: '다시 시도',
  general_error_internal_server_error:
    '서버 오류가 발생했습니다. 불편을 드려 죄송합니다. 잠시 후 다시 시도해 주세요.',
  general_error_maintenace_mode_message:
    '죄송합니다. 현재 시스템 점검 중입니다. 잠시만 기다려 주세요. 곧 돌아오겠습니다!',
  general_error_maintenace_mode_title: '일시적인 시스템 오류가 발생했습니다',
  general_error_no_internet_message: '인터넷 연결을 확인한 후 다시 시도해 주세요',
  general_error_no_internet_title: '인터넷에 연결되어 있지 않습니다',
  general_error_not_authorized: '죄송합니다. 이 페이지를 열 권한이 없습니다.',
  general_loading_fullscreen_message: '페이지를 불러오는 중입니다',
  general_loading_fullscreen_title: '잠시만 기다려 주세요',
  general_loading_popup_message: '고객님의 정보를 확인하고 있습니다. 몇 분 정도 걸릴 수 있습니다.',
  contextual_menu_help: '도움말',
  contextual_menu_home: '홈으로 돌아가기',
  contextual_menu_promo: '진행 중인 프로모션',
  ins_adult: '성인',
  ins_child: '어린이',
  ins_infant: '유아',
  login_prompt_title: '회원 전용 기능',
  trip_booking_form_salutation_miss: '님',
  trip_booking_form_salutation_mr: '님',
  trip_booking_form_salutation_mrs: '님',
  trip_booking_form_title: '정보 입력',
};

export default texts;
