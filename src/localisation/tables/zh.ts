/*
 * Holds the Chinese texts, in simplified characters, under the same keys as the English table, so
 * `general_button_close` gives "关闭".
 */
import type { TranslationTable } from '../TranslationTable';

/**
 * The punctuation inside the sentences is full-width, such as "，" and "。", and a new text should
 * follow suit. The three salutations differ here, unlike in Japanese and Korean.
 */
const texts: TranslationTable = {
  general_button_close: '关闭',
  general_button_try_again: '重试',
  general_error_internal_server_error: '服务器出现异常，给您带来不便，敬请谅解。请稍后再试。',
  general_error_maintenace_mode_message: '抱歉，系统正在维护中。请稍候，我们很快恢复服务！',
  general_error_maintenace_mode_title: '抱歉，系统暂时出现故障',
  general_error_no_internet_message: '请检查您的网络连接，然后重试',
  general_error_no_internet_title: '未检测到网络连接',
  general_error_not_authorized: '抱歉，您没有权限打开此页面。',
  general_loading_fullscreen_message: '页面加载中',
  general_loading_fullscreen_title: '请稍候',
  general_loading_popup_message: '我们正在核实您的信息，可能需要几分钟。',
  contextual_menu_help: '帮助',
  contextual_menu_home: '返回首页',
  contextual_menu_promo: '进行中的优惠',
  ins_adult: '成人',
  ins_child: '儿童',
  ins_infant: '婴儿',
  login_prompt_title: '会员专享功能',
  trip_booking_form_salutation_miss: '女士',
  trip_booking_form_salutation_mr: '先生',
  trip_booking_form_salutation_mrs: '夫人',
  trip_booking_form_title: '填写信息',
};

export default texts;
