/*
 * Holds the Thai texts under the same keys as the English table, so `general_button_close` gives
 * "ปิด".
 */
import type { TranslationTable } from '../TranslationTable';

/**
 * Thai puts spaces between phrases rather than between words, so the spaces inside these sentences
 * do the work of punctuation and should survive an edit. The tests wouldn't catch their loss: they
 * reject a text that is blank after trimming, and otherwise look only at placeholders and tags.
 */
const texts: TranslationTable = {
  general_button_close: 'ปิด',
  general_button_try_again: 'ลองอีกครั้ง',
  general_error_internal_server_error: 'เซิร์ฟเวอร์ขัดข้อง ขออภัยในความไม่สะดวก กรุณาลองใหม่ภายหลัง',
  general_error_maintenace_mode_message:
    'ขออภัย ขณะนี้เรากำลังปรับปรุงระบบ โปรดรอสักครู่ แล้วเราจะกลับมาให้บริการโดยเร็ว',
  general_error_maintenace_mode_title: 'ขออภัย ระบบขัดข้องชั่วคราว',
  general_error_no_internet_message: 'กรุณาตรวจสอบการเชื่อมต่ออินเทอร์เน็ต แล้วลองอีกครั้ง',
  general_error_no_internet_title: 'ไม่พบการเชื่อมต่ออินเทอร์เน็ต',
  general_error_not_authorized: 'ขออภัย คุณไม่มีสิทธิ์เปิดหน้านี้',
  general_loading_fullscreen_message: 'กำลังโหลดหน้านี้',
  general_loading_fullscreen_title: 'กรุณารอสักครู่',
  general_loading_popup_message: 'เรากำลังตรวจสอบข้อมูลของคุณ อาจใช้เวลาสักครู่',
  contextual_menu_help: 'ช่วยเหลือ',
  contextual_menu_home: 'กลับหน้าหลัก',
  contextual_menu_promo: 'โปรโมชั่นปัจจุบัน',
  ins_adult: 'ผู้ใหญ่',
  ins_child: 'เด็ก',
  ins_infant: 'ทารก',
  login_prompt_title: 'ฟีเจอร์สำหรับสมาชิก',
  trip_booking_form_salutation_miss: 'นางสาว',
  trip_booking_form_salutation_mr: 'นาย',
  trip_booking_form_salutation_mrs: 'นาง',
  trip_booking_form_title: 'กรอกรายละเอียด',
};

export default texts;
