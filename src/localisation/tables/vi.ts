/*
 * Holds the Vietnamese texts under the same keys as the English table, so
 * `general_button_try_again` gives "Thử lại".
 */
import type { TranslationTable } from '../TranslationTable';

/**
 * The diacritics carry meaning, so the file must stay in UTF-8 and the accents must survive any
 * change of case, as in "TRỢ GIÚP". None of these texts has a placeholder or a tag, and neither do
 * their English counterparts; adding one on this side alone fails the table test.
 */
const texts: TranslationTable = {
  general_button_close: 'Đóng',
  general_button_try_again: 'Thử lại',
  general_error_internal_server_error:
    'Máy chủ gặp sự cố. Chúng tôi xin lỗi vì sự bất tiện này. Vui lòng thử lại sau.',
  general_error_maintenace_mode_message:
    'Xin lỗi, hệ thống đang được bảo trì. Vui lòng chờ, chúng tôi sẽ sớm trở lại!',
  general_error_maintenace_mode_title: 'Rất tiếc, hệ thống đang tạm thời gặp lỗi',
  general_error_no_internet_message: 'Vui lòng kiểm tra kết nối Internet và thử lại',
  general_error_no_internet_title: 'Không có kết nối Internet',
  general_error_not_authorized: 'Xin lỗi, bạn không có quyền mở trang này.',
  general_loading_fullscreen_message: 'Trang đang được tải',
  general_loading_fullscreen_title: 'Vui lòng chờ trong giây lát',
  general_loading_popup_message:
    'Chúng tôi đang xác minh thông tin của bạn. Quá trình này có thể mất vài phút.',
  contextual_menu_help: 'TRỢ GIÚP',
  contextual_menu_home: 'VỀ TRANG CHỦ',
  contextual_menu_promo: 'KHUYẾN MÃI HIỆN CÓ',
  ins_adult: 'Người lớn',
  ins_child: 'Trẻ em',
  ins_infant: 'Em bé',
  login_prompt_title: 'Tính năng dành cho thành viên',
  trip_booking_form_salutation_miss: 'Cô',
  trip_booking_form_salutation_mr: 'Ông',
  trip_booking_form_salutation_mrs: 'Bà',
  trip_booking_form_title: 'Điền thông tin',
};

export default texts;
