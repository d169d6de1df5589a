import { MISSION_CX } from '@/localisation/missionConstants';
import { PRODUCT_WEB_URL } from '@/shared/links/productWebSite';

export {
  SHOW_PRODUCT_LIMIT,
  TRANSACTION_STATUS,
  VOTE,
} from '@/cx/helpcenter-kit/helpCenterKitConstants';

export const FETCH_METHOD = 'POST';

export const SET_LOCALE = `${MISSION_CX}/HELP/SHARED/SET_LOCALE`;
export const SET_ENABLE_TRAY = `${MISSION_CX}/HELP/SHARED/SET_ENABLE_TRAY`;
export const FETCH_ARTICLE_DETAIL = `${MISSION_CX}/HELP/ARTICLE_DETAIL/FETCH_ARTICLE_DETAIL`;
export const SUBMIT_FORM = `${MISSION_CX}/HELP/ARTICLE_DETAIL/SUBMIT_FORM`;
export const UPLOAD_IMAGE = `${MISSION_CX}/HELP/ARTICLE_DETAIL/UPLOAD_IMAGE`;
export const LOAD_QUICK_TEXTS = `${MISSION_CX}/PIF/LOAD_QUICK_TEXTS`;
export const LOAD_INTENT_CATEGORIES = `${MISSION_CX}/PIF/LOAD_INTENT_CATEGORIES`;
export const ACTION_SUBMIT_PIF = `${MISSION_CX}/PIF/SUBMIT`;
export const LOAD_ROUTE = `${MISSION_CX}/CONTACTUS/LOAD_ROUTE`;
export const LOAD_COUNTRY_NAME = `${MISSION_CX}/CONTACTUS/LOAD_COUNTRY_NAME`;
export const LOAD_PHONE_NUMBER = `${MISSION_CX}/CONTACTUS/LOAD_PHONE_NUMBER`;
export const LOAD_PHONE_NUMBER_ALL_COUNTRIES = `${MISSION_CX}/CONTACTUS/LOAD_PHONE_NUMBER_ALL_COUNTRIES`;
export const LOAD_DATA_CALL_PAGE = `${MISSION_CX}/CONTACTUS/LOAD_DATA_CALL_PAGE`;
export const LOAD_RESOURCE = `${MISSION_CX}/CONTACTUS/LOAD_RESOURCE`;

export const HELPCENTER_SHARED_REDUCER = 'HelpCenterSharedReducer';
export const HELPCENTER_ARTICLE_LIST_REDUCER = 'HelpCenterArticleListReducer';

export const HELPCENTER_ROUTE = '/v2/helpCenter';
export const GET_ROUTE = `${HELPCENTER_ROUTE}/contactUs/getRoutingIdx`;
export const GET_QUICK_TEXTS = `${HELPCENTER_ROUTE}/getQuickTexts`;
export const GET_INTENT_CATEGORIES = `${HELPCENTER_ROUTE}/getIntentCategories`;
export const SUBMIT_PIF = `${HELPCENTER_ROUTE}/submitPreInteractionForm`;
export const GET_SUBCATEGORIES_BY_CATEGORY = `${HELPCENTER_ROUTE}/getSubCategoriesByCategory`;
export const GET_PRODUCT = `${HELPCENTER_ROUTE}/getProduct`;
export const GET_PRODUCT_V2 = `${HELPCENTER_ROUTE}/getProductV2`;
export const GET_HIGHLIGHTED_ARTICLES = `${HELPCENTER_ROUTE}/getHighlightedArticles`;
export const GET_LAST_TRANSACTION = `${HELPCENTER_ROUTE}/getCustomerBookingData`;
export const GET_CATEGORIES_BY_PRODUCT = `${HELPCENTER_ROUTE}/getCategoriesByProduct`;
export const GET_ARTICLES_BY_SUBCATEGORY = `${HELPCENTER_ROUTE}/getArticlesBySubCategory`;
export const GET_FAQ_ARTICLE = `${HELPCENTER_ROUTE}/getFaqArticle`;
export const GET_RELEVANT_ARTICLES = `${HELPCENTER_ROUTE}/getRelevantArticle`;
export const GET_ARTICLE_DETAIL = `${HELPCENTER_ROUTE}/getAppsArticleDetail`;
export const GET_POPULAR_KEYWORD = `${HELPCENTER_ROUTE}/getSuggestedKeywords`;
export const GET_PRODUCT_RELATED_ARTICLES = `${HELPCENTER_ROUTE}/getArticlesRelated`;
export const GET_PRODUCT_DATA = `${HELPCENTER_ROUTE}/getProductData`;
export const GET_SEARCH_RESULT = `${HELPCENTER_ROUTE}/search`;
export const POST_IMAGE = `${HELPCENTER_ROUTE}/upload`;
export const GET_ARTICLE_REDIRECTION = `${HELPCENTER_ROUTE}/getArticleRedirection`;
export const GET_SORTABLE_RESOURCE = `${HELPCENTER_ROUTE}/sortableResource/getByType`;
export const GET_HCN_RESOURCE = `${HELPCENTER_ROUTE}/resource/getByKey`;
export const GET_ANCHOR_BY_PRODUCT = `${HELPCENTER_ROUTE}/getAnchorsByProduct`;
export const GET_BOOKING_DETAILS = `${HELPCENTER_ROUTE}/getBookingDataByBookingId`;
export const GET_PIF_FORMLESS_CHANNELID = `${HELPCENTER_ROUTE}/submitFormlessPreInteractionForm`;
export const GET_CALL_CENTER_NUMBER = `${HELPCENTER_ROUTE}/contactUs/getCallCenterNumber`;
export const SUBMIT_INBOUND_CALL_TICKET = `${HELPCENTER_ROUTE}/submitInboundCallTicket`;
export const GET_CONTACT_US_DATA = `${HELPCENTER_ROUTE}/contactUs/getContactUsData`;
export const SUBMIT_CONVERSATION_PRE_INTERACTION = `${HELPCENTER_ROUTE}/submitConversationPreInteraction`;
export const GET_BOOKING_REFUNDABLE_ITEMS = `${HELPCENTER_ROUTE}/contactUs/getBookingRefundableItems`;
export const GET_BOOKING_REFUND_PROGRESS = `${HELPCENTER_ROUTE}/contactUs/getBookingItemsRefundProgress`;
export const GET_FEATURE_CONTROL = `${HELPCENTER_ROUTE}/getFeatureControlData`;
export const GET_COMMUNICATION_ARTICLE_LIST = '/api/communication-center/list';
export const GET_QVNT_INDICATOR = '/v2/qvnt-priority/get-indicator';

/** The segments of links that open a screen of this feature, in lower case. */
export const DEEPLINK_HELP_PATH = 'help';
export const DEEPLINK_CONTACTUS_PATH = 'contactus';
export const DEEPLINK_CONTACTUS_CALL_PATH = 'call';
export const DEEPLINK_CONTACTUS_CHAT_ENTRY_POINT_PATH = 'chat';
export const DEEPLINK_AGENT_SURVEY_PATH = 'cssurvey';
export const DEEPLINK_CALL_INTERMEDIARY_PATH = 'call-intermediary';
export const DEEPLINK_PRE_INTERACTION_FORM_PATH = 'preinteractionformmc';
export const DEEPLINK_HELPCENTER_SEARCH_PATH = 'search';
export const DEEPLINK_PIF_IMPORTANTNOTICE_PATH = 'preinteractionimportantnotice';
export const DEEPLINK_HELPCENTER_ARTICLE_DETAIL_PATH =
  'help/:product/:anchor/:category/:subCategory/:article';

export const DEEPLINK_HELPCENTER = 'quorvanta://help';
export const DEEPLINK_CONTACTUS = 'quorvanta://contactus';
export const DEEPLINK_CONTACTUS_CALL = 'quorvanta://contactus/call';
export const DEEPLINK_CONTACTUS_CHAT_ENTRY_POINT = 'quorvanta://contactus/chat';
export const DEEPLINK_CALL_INTERMEDIARY = 'quorvanta://contactus/call-intermediary';
export const DEEPLINK_PIF_NEW = 'quorvanta://help/preinteractionformmc';
export const DEEPLINK_PIF_OLD =
  'quorvanta://cms/viewDescription/helpCenter/mail_form?apiType=CMS_HELP';
export const DEEPLINK_PIF_IMPORTANTNOTICE = 'quorvanta://help/preinteractionimportantnotice';
export const DEEPLINK_MYINBOX = 'quorvanta://user/inbox/support';
export const DEEPLINK_MY_BOOKING = 'quorvanta://user/mybooking/';
export const QUORVANTA_WEB_URL = PRODUCT_WEB_URL;

export const ROUTE_HELPCENTER_HOMEPAGE = `${MISSION_CX}/HELP/HOMEPAGE`;
export const ROUTE_HELPCENTER_SEARCH = `${MISSION_CX}/HELP/SEARCH`;
export const ROUTE_HELPCENTER_ARTICLE_DETAIL = `${MISSION_CX}/HELP/ARTICLE_DETAIL`;
export const ROUTE_HELPCENTER_PRODUCT = `${MISSION_CX}/HELP/PRODUCT`;
export const ROUTE_HELPCENTER_CATEGORY = `${MISSION_CX}/HELP/CATEGORY`;
export const ROUTE_PIF_LANDINGPAGE = `${MISSION_CX}/PIF/LANDINGPAGE`;
export const ROUTE_PIF_IMPORTANTNOTICE = `${MISSION_CX}/PIF/IMPORTANTNOTICE`;
export const ROUTE_CONTACTUS_LANDINGPAGE = `${MISSION_CX}/CONTACTUS/LANDINGPAGE`;
export const ROUTE_CONTACTUS_CALLPAGE = `${MISSION_CX}/CONTACTUS/CALLPAGE`;
export const ROUTE_CONTACTUS_OUTBOUND_CALL_PAGE = `${MISSION_CX}/CONTACTUS/OUTBOUND_CALL_PAGE`;
export const ROUTE_CONTACTUS_CHAT_ENTRY_POINT_PAGE = `${MISSION_CX}/CONTACTUS/CHAT_ENTRY_POINT_PAGE`;
export const ROUTE_CONTACTUS_CALL_INTERMEDIARY_PAGE = `${MISSION_CX}/CONTACTUS/CALL_INTERMEDIARY_PAGE`;
export const ROUTE_AGENT_SURVEY_PAGE = `${MISSION_CX}/CONTACTUS/CS_SURVEY`;

export const EVENT_TYPE = {
  HCN_EVENT: 'cx.helpcenterActivity',
  HCN_SEARCH: 'cx.helpcenterSearch',
  PIF_EVENT: 'cx.preInteractionForm',
  CU_EVENT: 'cx.contactUs',
  CC_EVENT: 'cc.eventAction',
  CC_EVENT_PROPERTIES_IN_APP_CALL: 'cc.eventPropertiesInAppCall',
} as const;

export const AMPLITUDE_EVENT_TYPE = {
  HCN_LANDING: 'cx.helpCenter.Landing_Page',
  HCN_PRODUCT: 'cx.helpCenter.Product_Page',
  HCN_ARTICLE: 'cx.helpCenter.Article_Page',
  HCN_SEARCH: 'cx.helpCenter.Search',
  HCN_SEARCH_RESULT: 'cx.helpCenter.Search_Result',
} as const;

export const PAGE_NAME = {
  HOMEPAGE: 'LANDING_PAGE',
  SEARCH: 'SEARCH_PAGE',
  ARTICLE_LIST: 'ARTICLE_LIST_PAGE',
  ARTICLE_DETAIL: 'ARTICLE_DETAIL_PAGE',
  PRODUCT_PAGE: 'PRODUCT_PAGE',
  CATEGORY_PAGE: 'CATEGORY_PAGE',
  PRE_INTERACTION_FORM: 'PRE_INTERACTION_FORM',
  CONTACTUS: 'CONTACTUS',
  CALLPAGE: 'CALLPAGE',
  IN_APP_CALL: 'in app call',
} as const;

export const EVENT_MAP_TRACT_EVENT: Record<string, string | undefined> = {
  LANDING_PAGE: 'cx.helpcenterActivity',
  SEARCH_PAGE: 'cx.helpcenterSearch',
  ARTICLE_LIST_PAGE: 'cx.helpcenterActivity',
  ARTICLE_DETAIL_PAGE: 'cx.helpcenterActivity',
  PRODUCT_PAGE: 'cx.helpcenterActivity',
  CATEGORY_PAGE: 'cx.helpcenterActivity',
};

export const EVENT_MAP_TRACT_AMPLITUDE: Record<string, string | undefined> = {
  LANDING_PAGE: 'cx.helpCenter.Landing_Page',
  SEARCH_PAGE: 'cx.helpCenter.Search',
  ARTICLE_LIST_PAGE: 'cx.helpCenter.Product_Page',
  ARTICLE_DETAIL_PAGE: 'cx.helpCenter.Article_Page',
};

export const SECTION_NAME = {
  PHONE_NUMBER_TRAY: 'PHONE_NUMBER_TRAY',
  HOME: 'LANDING_PAGE',
  NEED_INFORMATION_CARD: 'NEED_INFORMATION_CARD',
  FIND_BOOKING_CARD: 'FIND_BOOKING_CARD',
  DISRUPTION_CARD: 'DISRUPTION_CARD',
  FILTER_TRAY: 'FILTER_TRAY',
  CHAT_PRODUCT_LIST_PAGE: 'PRODUCT_LIST_PAGE',
  CHAT_PRODUCT_DETAIL_PAGE: 'PRODUCT_DETAIL_PAGE',
  INPUT_BID_TRAY: 'INPUT_BID_TRAY',
  COMMCENT_TRAY: 'COMMCENT_TRAY',
} as const;

export const CC_ACTION_CATEGORY = {
  MIC_PERMISSION: 'mic_permission',
  SURVEY_CALL: 'survey_call',
} as const;

export const CLICK_ACTION = {
  SUBMIT_FORM: 'submit_form',
  POP_UP_SUBMIT: 'pop_up_submit',
  CONTACT_US: 'contact_us',
  MY_INBOX: 'my_inbox',
  SHARE: 'share',
  SOCIAL_MEDIA: 'social_media',
} as const;

export const QUERY_SOURCE = {
  HC_LANDING_PAGE: 'HC_LANDING_PAGE',
  HC_ARTICLE: 'HC_ARTICLE',
} as const;

export const ACTION_LABEL = {
  END_CALL: 'end_call',
  TURN_ON_SPEAKER: 'turn_on_speaker',
  TURN_OFF_SPEAKER: 'turn_off_speaker',
  MIC_MUTE: 'mute',
  MIC_UNMUTE: 'unmute',
  MAXIMIZE: 'maximize',
  MINIMIZE: 'minimize',
  CONTINUE: 'continue',
} as const;

export const EVENT_SOURCE = {
  CLICK: 'Click',
  CLICK_ARTICLE: 'Click Article',
  CLICK_CONTACT_US: 'Click Contact Us',
  CLICK_URL: 'Click URL',
  CLICK_PRODUCT_HOME: 'Click Product',
  CLICK_BACK: 'Click Back',
  CLICK_FAQ: 'Click FAQ',
  CLICK_OTHER_PROBLEM: 'Click Other Problem',
  CLICK_RELATED_ARTICLE: 'Click Related Article',
  CLICK_SUBCATEGORY: 'Click Subcategory',
  CLICK_THREE_DOTS: 'Click Three Dots',
  EXPAND_RELATED_ARTICLE: 'Expand Related Article',
  LOAD_PAGE: 'Load Page',
  SWIPE_PRODUCT: 'Swipe Product',
  TAP_SEARCH: 'Tap Search',
  VOTE: 'Vote',
  TIMEOUT_LAST_TRANSACTION: 'Timeout Last Transaction',
  CLICK_DROP_DOWN: 'Click Drop Down',
  CLICK_MORE_ARTICLES: 'Click More Articles',
  CLICK_ARTICLES: 'Click Articles',
  CLICK_SELF_SERVICE: 'Click Self Service',
  CLICK_IN_APP_CALL: 'Click In-app Call',
  CLICK_SELECT_PRODUCT: 'Select Product',
  CLICK_IN_APP_CALL_BUTTON: 'Click In-app Call Button',
  CLEAR_KEYWORD: 'CLEAR_KEYWORD',
  CLICK_ARTICLE_IN_SEARCH_RESULT: 'CLICK_ARTICLE_IN_SEARCH_RESULT',
  CLICK_PAGINATION: 'CLICK_PAGINATION',
  CLICK_POPULAR_KEYWORD: 'CLICK_POPULAR_KEYWORD',
  CLICK_VIEW_ALL: 'CLICK_VIEW_ALL',
  FILL_KEYWORD: 'FILL_KEYWORD',
  LOAD_SEARCH_RESULT_PAGE: 'LOAD_SEARCH_RESULT_PAGE',
  CLICK_CATEGORY: 'CLICK_PRODUCT',
  PAGELOAD: 'pageload',
  CLICK_BOOKING_CONTEXT: 'click_booking_context',
  SLIDE_BOOKING_LIST: 'slide_booking_list',
  CLICK_BOOKING_LIST: 'click_booking_list',
  CLICK_ENTER_BOOKING: 'click_enter_booking',
  CLICK_VIEW_BOOKING: 'click_view_booking_list',
  CLICK_CHOOSE_PRODUCT: 'click_choose_product',
  CLICK_PRODUCT: 'click_product',
  CLICK_EDIT: 'click_edit',
  CLICK_CONTINUE_SECTION1: 'click_continue_section1',
  CLICK_CONTINUE_SECTION2: 'click_continue_section2',
  CLICK_SEND: 'click_send',
  CLICK_INTENT_LEVEL1: 'click_intent_level1',
  CHOOSE_INTENT_LEVEL1: 'choose_intent_level1',
  CLICK_INTENT_LEVEL2: 'click_intent_level2',
  CHOOSE_INTENT_LEVEL2: 'choose_intent_level2',
  ERROR_MESSAGE_SECTION3: 'error_message_section3',
  MESSAGE_SENT: 'message_sent',
  CLICK_SEE_MY_INBOX: 'click_see_my_inbox',
  CLICK_EVENT: 'click',
  VIEW_EVENT: 'view',
  SUBMIT_EVENT: 'submit',
  NETWORK: 'network',
  PAGE_LOAD: 'page_load',
  CLICK_SEND_MESSAGE: 'click_send_message',
  CLICK_CALL_US: 'click_call_us',
  CLICK_PREVIOUS_BUTTON: 'click_previous_button',
  CLICK_EMAIL: 'click_email',
  CLICK_LOGIN: 'click_login',
  CLICK_SIGN_UP: 'click_sign_up',
  CLICK_PHONE_NUMBER: 'click_{phoneNumber}',
  SCAN_QR_CODE: 'scan_qr_code',
  CLICK_SEE_MORE: 'click see more',
  CLICK_SEE_MORE_CHAT: 'click see more for chat',
  SELECT_LANGUAGE: 'select language',
  COPY_EMAIL_ADDRESS: 'copy email address',
  COPY_QKREDOVA_ADDRESS: 'copy qkredova address',
  CANT_FIND_BOOKING: "click can't find booking",
  SHOW_ALL_NUMBERS: 'show all phone numbers',
  SEE_PURCHASE_LIST: 'see purchase list',
  SWIPE_CARD: 'swipe card',
  FILTER_PRODUCT: 'filter product',
  FILTER_PURCHASE_STATUS: 'filter purchase status',
  CLICK_PURCHASE_SUCCESSFUL: 'click purchase successful',
  CLICK_PURCHASE_PENDING: 'click purchase pending',
  CLICK_PURCHASE_ALL: 'click all status',
  SAVE_FILTERED_PRODUCT: 'save filtered product',
  RESET_FILTERED_PRODUCT: 'reset filtered product',
  CLICK_INPUT_MANUAL_BID: 'click input manual bid',
  SELECT_PRODUCT: 'select product',
  CLICK_MY_INBOX: 'click my inbox',
  CLICK_COMMCENT_BANNER: 'click commcent banner',
  CLICK_READ_MORE_COMMCENT: 'click read more commcent tray',
  CLICK_UNDERSTOOD_COMMCENT: 'click understood commcent tray',
  CLICK_ENTRY_POINT: 'click entry point',
  CLICK_REFUND_MARKER: 'click refund marker',
} as const;

export const InAppCallMetric = {
  AuthenticateCount: 'business.customer_care.inApp.authenticate.error_count',
  AuthenticateLatency: 'business.customer_care.inApp.authenticate.successful_latency',
  CreateRoomCount: 'business.customer_care.inApp.createRoom.error_count',
  CreateRoomLatency: 'business.customer_care.inApp.createRoom.successful_latency',
  SubmitCallTicketCount: 'business.customer_care.inApp.submitCallTicket.error_count',
  SubmitCallTicketLatency: 'business.customer_care.inApp.submitCallTicket.successful_latency',
  CallCount: 'business.customer_care.inApp.call.error_count',
  CallLatency: 'business.customer_care.inApp.call.successful_latency',
} as const;

export const ContactUsMetric = {
  ContactUsCount: 'business.customer_care.contact_us.error_count',
  ContactUsLatency: 'business.customer_care.contact_us.successful_latency',
} as const;

export const DatadogMetricStatusTag = {
  Ok: 'ok',
  Fail: 'fail',
} as const;

export const DatadogMetricSourceTag = {
  User: 'user',
} as const;

/** Remote settings that the feature service answers. */
export const FEATURE_HC_IMPORTANT_NOTICE = 'helpcenter-important-notice';
export const FEATURE_HC_ARTICLE_VOTE_TRAY = 'helpcenter-article-vote-tray';
export const FEATURE_CX_UNHIDE_PHONE = 'callcenter-ivr-bid-enable';
export const FEATURE_HC_V2 = 'helpcenter-v2-product';
export const FEATURE_CX_FORMLESS = 'contactus-formless-v2';
export const FEATURE_CX_MAINTENANCE = 'contactus-maintenance';
export const FEATURE_CX_BACKLOG_ANNOUNCEMENT = 'contactus-backlog-announcement';
export const FAQ_SLUG = 'helpcenter-faq-product';

/** Milliseconds of silence after which a typed search is sent. */
export const SEARCH_DELAY_TIMEOUT = 500;
export const LIMIT_TRANSACTION_FETCH = 10;

export const ITINERARY_TYPE = {
  BUS: 'BUS',
  TRAIN: 'TRAIN',
  EXPERIENCE: 'EXPERIENCE',
  HOTEL: 'HOTEL',
  FLIGHT: 'FLIGHT',
} as const;

export const PRESSED = {
  CAMERA: 'camera',
  GALLERY: 'gallery',
  CANCEL: 'cancel',
} as const;

export const UPLOAD_STATUS = {
  READY: 'ready',
  UPLOADING: 'uploading',
  SUCCESS: 'success',
  ERROR: 'error',
} as const;

export const USE_CASE = {
  HELP_CENTER: 'HELP_CENTER',
  PRE_INTERACTION_FORM: 'PRE_INTERACTION_FORM',
} as const;

export const USER_ACCESS = {
  CONTACT_US: 'CONTACT_US',
  CONTACT_US_NO_ACCESS: 'CONTACT_US_NO_ACCESS',
  MC_PRE_INTERACTION_FORM_NEW: 'MC_PRE_INTERACTION_FORM_NEW',
  MC_PRE_INTERACTION_FORM_OLD: 'MC_PRE_INTERACTION_FORM_OLD',
  PRIORITY_CONTACT_US: 'PRIORITY_CONTACT_US',
  URGENT_CONTACT_US: 'URGENT_CONTACT_US',
} as const;

export const PRIORITY_LABEL = {
  PLATINUM: 'PLATINUM',
  GOLD: 'GOLD',
  SILVER: 'SILVER',
  BRONZE: 'BRONZE',
  NON_PRIORITY: 'NON_PRIORITY',
} as const;

/** What is shown where a country has no language of its own here. */
export const GLOBAL_COUNTRY_LANG = 'en';

export const LABEL_COUNTRY_MAPPING = {
  en: 'English',
  id: 'Indonesia',
  th: 'Thailand',
  vn: 'Vietnam',
  ph: 'Philippines',
  sg: 'Singapore',
  my: 'Malaysia',
  au: 'Australia',
} as const;

export const QUORVANTA_EMAIL = 'cs@quorvanta.com';
export const QKREDOVA_EMAIL = 'cs.kredova@quorvanta.com';

export const KZ_GRADIENT_GRAPE_EXPECTATIONS = ['#0A9AF2', '#993FF3'] as const;

/** The pictures of the entry to self-service, as the content service names them. */
export const CCContactUsImageResource = { ContactUsPage_App: ['SelfService-Illustration'] };
