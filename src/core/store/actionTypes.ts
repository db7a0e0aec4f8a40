/**
 * The type of every action of the app. A request's results carry the type with a suffix (see `pending`,
 * `fulfilled`, `rejected` and `serverGone` of the reducer toolkit). The values are what crash logs hold,
 * so they keep their spelling.
 */
// adjust/
export const ADJUST_SEND_DATA = 'adjust/SEND_DATA';
export const ADJUST_SET_ADID = 'adjust/SET_ADID';
export const ADJUST_SET_GOOGLEADID = 'adjust/SET_GOOGLEADID';
export const ADJUST_SET_IDFA = 'adjust/SET_IDFA';

// auth/
export const AUTH_CHECK = 'auth/CHECK';
export const AUTH_LOGIN = 'auth/LOGIN';
export const AUTH_LOGOUT = 'auth/LOGOUT';
export const INITIAL_BANNER_VIEWED = 'auth/INITIAL_BANNER_VIEWED';

// autocomplete/
export const AUTOCOMPLETE_ADDRESS = 'autocomplete/address';

// autocomplete/address/
export const AUTOCOMPLETE_ADDRESS_DETAILS = 'autocomplete/address/DETAILS';

// call_reason/
export const CALL_REASON_FETCH = 'call_reason/FETCH';
export const CALL_REASON_SEND = 'call_reason/SEND';

// centrifuge/status/
export const CENTRIFUGE_STATUS_UPDATE = 'centrifuge/status/UPDATE';

// centrifuge/token/
export const CENTRIFUGE_TOKEN_FETCH = 'centrifuge/token/FETCH';

// changes/
export const CHANGES_BEGUN = 'changes/BEGUN';
export const CHANGES_ENDED = 'changes/ENDED';
export const CHANGES_LOST = 'changes/LOST';
export const CHANGES_NOTED = 'changes/NOTED';

// chats/
export const CHATS_REPORT = 'chats/REPORT';
export const CHATS_RESET = 'chats/RESET';
export const CHATS_TICKET_OPEN = 'chats/TICKET_OPEN';
export const CHATS_TICKET_RATE = 'chats/TICKET_RATE';
export const CHATS_TICKET_REOPEN = 'chats/TICKET_REOPEN';
export const CHATS_TICKET_RESET_CENT = 'chats/TICKET_RESET_CENT';
export const CHATS_TICKET_UPDATE = 'chats/TICKET_UPDATE';
export const CHATS_TICKET_UPDATE_CENT = 'chats/TICKET_UPDATE_CENT';

// chats/apisClient/
export const CHATS_APIS_CENT_EVENT_ARCHIVED_CHAT_REMOVED =
  'chats/apisClient/CENT_EVENT_ARCHIVED_CHAT_REMOVED';
export const CHATS_APIS_CENT_EVENT_CHAT_DISPUTE_UPDATE = 'chats/apisClient/CENT_EVENT_CHAT_DISPUTE_UPDATE';
export const CHATS_APIS_CENT_EVENT_CHAT_REMOVED = 'chats/apisClient/CENT_EVENT_CHAT_REMOVED';
export const CHATS_APIS_CENT_EVENT_NEW_MESSAGE = 'chats/apisClient/CENT_EVENT_NEW_MESSAGE';
export const CHATS_APIS_CHANGE_TAB = 'chats/apisClient/CHANGE_TAB';
export const CHATS_APIS_CHAT_ARCHIVE = 'chats/apisClient/CHAT_ARCHIVE';
export const CHATS_APIS_CHAT_UNZIP = 'chats/apisClient/CHAT_UNZIP';
export const CHATS_APIS_FETCH_CHAT = 'chats/apisClient/FETCH_CHAT';
export const CHATS_APIS_FETCH_CHATS_LIST = 'chats/apisClient/FETCH_CHATS_LIST';
export const CHATS_APIS_FETCH_CHAT_ARCHIVED_MESSAGES = 'chats/apisClient/FETCH_CHAT_ARCHIVED_MESSAGES';
export const CHATS_APIS_FETCH_UNREAD_COUNTS = 'chats/apisClient/FETCH_UNREAD_COUNTS';
export const CHATS_APIS_MESSAGE_TAKEN = 'chats/apisClient/MESSAGE_TAKEN';
export const CHATS_APIS_RENEW_CHATS_LIST = 'chats/apisClient/RENEW_CHATS_LIST';
export const CHATS_APIS_SEARCH_INPUT = 'chats/apisClient/SEARCH_INPUT';
export const CHATS_APIS_SET_CHAT_ONLINE_STATUS = 'chats/apisClient/SET_CHAT_ONLINE_STATUS';
export const CHATS_APIS_CLIENT_SEND_IMAGE = 'chats/apisClient/SEND_IMAGE';
export const CHATS_APIS_CLIENT_SEND_MESSAGE = 'chats/apisClient/SEND_MESSAGE';
export const CHATS_APIS_SEND_TYPING_STATUS = 'chats/apisClient/SEND_TYPING';

// chats/photo/
export const CHATS_PHOTO_SEND = 'chats/photo/SEND';

// dispute/
export const DISPUTE_ACCEPT = 'dispute/ACCEPT';
export const DISPUTE_DELIVERED = 'dispute/DELIVERED';
export const DISPUTE_REFUSE = 'dispute/REFUSE';
export const DISPUTE_SOLVED = 'dispute/SOLVED';

// faq/
export const FAQ_FETCH_ALL_TO_CHAT = 'faq/FETCH_ALL_TO_CHAT';
export const FAQ_FETCH_SINGLE_ITEM = 'faq/FETCH_SINGLE_ITEM';
export const FAQ_SEARCH_IN_CHAT = 'faq/SEARCH_IN_CHAT';
export const FAQ_SEND_RATING = 'faq/SEND_RATING';

// finance/
export const FINANCE_ACCOUNT_AUTOCOMPLETE_APLLY = 'finance/ACCOUNT_AUTOCOMPLETE_APLLY';
export const FINANCE_ACCOUNT_AUTOCOMPLETE_FETCH = 'finance/ACCOUNT_AUTOCOMPLETE_FETCH';
export const FINANCE_ACCOUNT_EXTENDED_FETCH = 'finance/ACCOUNT_EXTENDED_FETCH';
export const FINANCE_ACCOUNT_EXTENDED_UPDATE = 'finance/ACCOUNT_EXTENDED_UPDATE';
export const FINANCE_FETCH = 'finance/FETCH';
export const FINANCE_FETCH_ADDITIONAL = 'finance/FETCH_ADDITIONAL';
export const FINANCE_FETCH_BR_BANK_LIST = 'finance/FETCH_BR_BANK_LIST';
export const FINANCE_RU_SELFEMPLOYED_CHECK_BAN_STATUS = 'finance/RU_SELFEMPLOYED_CHECK_BAN_STATUS';
export const FINANCE_RU_SELFEMPLOYED_CHECK_STATUS = 'finance/RU_SELFEMPLOYED_CHECK_STATUS';
export const FINANCE_RU_SELFEMPLOYED_FETCH_APPROVE_PAGE = 'finance/RU_SELFEMPLOYED_FETCH_APPROVE_PAGE';
export const FINANCE_RU_SELFEMPLOYED_NOTIF_DELETE = 'finance/RU_SELFEMPLOYED_NOTIF_DELETE';
export const FINANCE_RU_SELFEMPLOYED_NOTIF_FETCH = 'finance/RU_SELFEMPLOYED_NOTIF_FETCH';
export const FINANCE_RU_SELFEMPLOYED_NOTIF_GET_UNREAD_COUNT =
  'finance/RU_SELFEMPLOYED_NOTIF_GET_UNREAD_COUNT';
export const FINANCE_RU_SELFEMPLOYED_NOTIF_READ = 'finance/RU_SELFEMPLOYED_NOTIF_READ';
export const FINANCE_RU_SELFEMPLOYED_RESET_STATUS = 'finance/RU_SELFEMPLOYED_RESET_STATUS';
export const FINANCE_RU_SELFEMPLOYED_SEND_REQUEST = 'finance/RU_SELFEMPLOYED_SEND_REQUEST';
export const FINANCE_WITHDRAW = 'finance/WITHDRAW';
export const FINANCE_WITHDRAW_CLEAN_LIMIT_ERROR = 'finance/WITHDRAW_CLEAN_LIMIT_ERROR';
export const FINANCE_FETCH_BR_ADDRESS_AUTOCOMPLETE = 'finance/FINANCE_FETCH_BR_ADDRESS_AUTOCOMPLETE';

// finance/account/
export const FINANCE_ACCOUNT_SET = 'finance/account/SET';
export const FINANCE_ACCOUNT_UPDATE = 'finance/account/UPDATE';

// finance/card/
export const FINANCE_CARD_UPDATE = 'finance/card/UPDATE';

// finance/chosen/
export const FINANCE_CHOSEN_UPDATE = 'finance/chosen/UPDATE';

// finance/paypal/
export const FINANCE_PAYPAL_UPDATE = 'finance/paypal/UPDATE';

// floristAppointBlock/
export const FLORIST_APPOINT_BLOCK_HIDE = 'floristAppointBlock/HIDE';

// geo/
export const GEO_GET_ADDRESS_BY_LOCATION = 'geo/GET_ADRESS_BY_LOCATION';

// geo/advanced/
export const GEO_ADVANCED_OFF = 'geo/advanced/OFF';
export const GEO_ADVANCED_ON = 'geo/advanced/ON';

// geo/location/
export const GEO_LOCATION_COORDS = 'geo/location/COORDS';
export const GEO_LOCATION_SAVE = 'geo/location/SAVE';

// invoicing/
export const INVOICING_ADD_NEW = 'invoicing/ADD_NEW';

// late/
export const LATE_HIDE = 'late/HIDE';

// merch/
export const MERCH_FETCH_ADDRESS_HINTS = 'merch/FETCH_ADDRESS_HINTS';
export const MERCH_FETCH_ITEMS = 'merch/FETCH_ITEMS';
export const MERCH_FETCH_ORDER = 'merch/FETCH_ORDER';
export const MERCH_FETCH_ORDERS = 'merch/FETCH_ORDERS';
export const MERCH_FETCH_ORDER_PAY_STATUS = 'merch/FETCH_ORDER_PAY_STATUS';
export const MERCH_ORDER_CANCEL = 'merch/ORDER_CANCEL';
export const MERCH_ORDER_CREATE_UPDATE = 'merch/ORDER_CREATE_UPDATE';
export const MERCH_ORDER_DELIVERED = 'merch/ORDER_DELIVERED';

// merch/form/
export const MERCH_FORM_ADDRESS_PVZ_LIST_FETCH = 'merch/form/ADDRESS_PVZ_LIST_FETCH';

// net/
export const NET_STATUS = 'net/STATUS';

// notification/
export const NOTIFICATION_SAVE_TOKEN = 'notification/SAVE_TOKEN';

// opal_program/
export const OPAL_PROGRAM_FETCH = 'opal_program/FETCH';

// orders/
export const ORDERS_AVAILABLE_INTERVALS_FETCH = 'orders/AVAILABLE_INTERVALS_FETCH';
export const ORDERS_AVAILABLE_INTERVALS_RESET = 'orders/AVAILABLE_INTERVALS_RESET';
export const ORDERS_FETCH_ALL = 'orders/FETCH_ALL';
export const ORDERS_FETCH_CUSTOMER_PHONE = 'orders/FETCH_CUSTOMER_PHONE';
export const ORDERS_FETCH_ONE = 'orders/FETCH_ONE';
export const ORDERS_FETCH_RECEIVER_PHONE = 'orders/FETCH_RECEIVER_PHONE';
export const ORDERS_NOTICE_NEAR = 'orders/NOTICE_NEAR';
export const ORDERS_PENALTY_INFO_FETCH = 'orders/PENALTY_INFO_FETCH';
export const ORDERS_PRODUCT_QR_ADD = 'orders/PRODUCT_QR_ADD';
export const ORDERS_PRODUCT_QR_EDIT = 'orders/PRODUCT_QR_EDIT';
export const ORDERS_REMOVE = 'orders/REMOVE';
export const ORDERS_SEARCH = 'orders/SEARCH';
export const ORDERS_SET_SMS_DELAY = 'orders/SET_SMS_DELAY';
export const ORDERS_SMS_LIST_FETCH = 'orders/SMS_LIST_FETCH';
export const ORDERS_SMS_SEND = 'orders/SMS_SEND';
export const ORDERS_UPDATE_LANDMARK = 'orders/UPDATE_LANDMARK';
export const ORDERS_UPDATE_QV_DELIVERY_COURIER_TIME = 'orders/UPDATE_QV_DELIVERY_COURIER_TIME';
export const ORDER_LOCATION_ON = 'orders/LOCATION_ON';
export const ORDER_LOCATION_OFF = 'orders/LOCATION_OFF';
export const ORDER_SEND_LOCATION = 'orders/SEND_LOCATION';

// orders/bid/
export const ORDERS_BID_SAVE = 'orders/bid/SAVE';

// orders/clientReviews/
export const ORDERS_CLIENT_REVIEW_SUBMIT = 'orders/clientReviews/SUBMIT';

// orders/comment/
export const ORDERS_COMMENT_SAVE = 'orders/comment/SAVE';

// orders/delay/
export const ORDERS_DELAY_SAVE = 'orders/delay/SAVE';

// orders/deliveryDetails/
export const ORDERS_DELIVERY_DETAILS_SAVE = 'orders/deliveryDetails/SAVE';

// orders/filter/
export const ORDERS_FILTER_DAY = 'orders/filter/DAY';
export const ORDERS_FILTER_IMPORTANT = 'orders/filter/IMPORTANT';
export const ORDERS_FILTER_STATUS = 'orders/filter/STATUS';

// orders/missed/
export const ORDERS_MISSED_REMOVE = 'orders/missed/REMOVE';

// orders/promo/
export const ORDERS_PROMO_SEND = 'orders/promo/SEND';

// orders/qvCourier/couldnt-call/
export const ORDERS_QV_COURIER_COULDNT_CALL = 'orders/qvCourier/couldnt-call/save';

// orders/qvCourierLocation/
export const ORDERS_QV_COURIER_LOCATION_FETCH = 'orders/qvCourierLocation/FETCH';

// orders/qvDelivery/
export const ORDERS_QV_DELIVERY_CHANGE_TO_SELF = 'orders/qvDelivery/CHANGE_TO_SELF';

// orders/refuse/
export const ORDERS_REFUSE_SAVE = 'orders/refuse/SAVE';

// orders/reviews/
export const ORDERS_REVIEWS_ANSWER_SAVE = 'orders/reviews/ANSWER_SAVE';
export const ORDERS_SEND_QV_RATING = 'orders/reviews/QV_RATING';

// orders/status/
export const ORDERS_STATUS_SAVE = 'orders/status/SAVE';
export const ORDERS_STATUS_SKIP = 'orders/status/SKIP';

// orders_limit/
export const ORDERS_LIMIT_ADD = 'orders_limit/ADD';
export const ORDERS_LIMIT_HIDE = 'orders_limit/HIDE';

// permissions/
export const PERMISSIONS_GEO_REPORT = 'permissions/GEO_REPORT';
export const PERMISSIONS_GEO_REQUEST = 'permissions/GEO_REQUEST';
export const PERMISSIONS_GEO_SKIP = 'permissions/GEO_SKIP';
export const PERMISSIONS_GEO_UPDATE = 'permissions/GEO_UPDATE';
export const PERMISSIONS_NOTIF_HIDE_BANNER = 'permissions/NOTIF_HIDE_BANNER';
export const PERMISSIONS_NOTIF_REPORT = 'permissions/NOTIF_REPORT';
export const PERMISSIONS_NOTIF_REQUEST = 'permissions/NOTIF_REQUEST';
export const PERMISSIONS_NOTIF_SKIP = 'permissions/NOTIF_SKIP';
export const PERMISSIONS_NOTIF_UPDATE = 'permissions/NOTIF_UPDATE';

// PRODUCT_PHOTO_HINT/
export const PRODUCT_PHOTO_HINT_UPDATE = 'PRODUCT_PHOTO_HINT/UPDATE';

// products/
export const PRODUCTS_AI_DESC_CHECK = 'products/AI_DESC_CHECK';
export const PRODUCTS_AI_DESC_GENERATE = 'products/AI_DESC_GENERATE';
export const PRODUCTS_AI_DESC_RESET = 'products/AI_DESC_RESET';
export const PRODUCTS_ALL_GROUPS_TYPES_FETCH = 'products/ALL_GROUPS_TYPES_FETCH';
export const PRODUCTS_CHANGE_STARRED = 'products/CHANGE_STARRED';
export const PRODUCTS_CHANGE_STATUS = 'products/CHANGE_STATUS';
export const PRODUCTS_CREATE_ITEM_NEW = 'products/CREATE_ITEM_NEW';
export const PRODUCTS_CREATED = 'products/CREATED';
export const PRODUCTS_DELETE_ITEM = 'products/DELETE_ITEM';
export const PRODUCTS_EDIT_FORM_ADD_CONSIST_ITEM = 'products/EDIT_FORM_ADD_CONSIST_ITEM';
export const PRODUCTS_EDIT_FORM_ADD_PHOTO = 'products/EDIT_FORM_ADD_PHOTO';
export const PRODUCTS_EDIT_FORM_CHANGE_PHOTO = 'products/EDIT_FORM_CHANGE_PHOTO';
export const PRODUCTS_EDIT_FORM_CLEAR = 'products/EDIT_FORM_CLEAR';
export const PRODUCTS_EDIT_FORM_DELETE_CONSIST_ITEM = 'products/EDIT_FORM_DELETE_CONSIST_ITEM';
export const PRODUCTS_EDIT_FORM_DELETE_PHOTO = 'products/EDIT_FORM_DELETE_PHOTO';
export const PRODUCTS_EDIT_FORM_INIT = 'products/EDIT_FORM_INIT';
export const PRODUCTS_EDIT_FORM_SAVE_FIELD = 'products/EDIT_FORM_SAVE_FIELD';
export const PRODUCTS_FETCH_ALL = 'products/FETCH_ALL';
export const PRODUCTS_FETCH_RATING = 'products/FETCH_RATING';
export const PRODUCTS_FORM_ADD_FIELD_VALUE = 'products/FORM_ADD_FIELD_VALUE';
export const PRODUCTS_FORM_CLEAN_FIELD_VALUE = 'products/FORM_CLEAN_FIELD_VALUE';
export const PRODUCTS_FORM_CONSIST_LIST_CLEAN = 'products/FORM_CONSIST_LIST_CLEAN';
export const PRODUCTS_FORM_CONSIST_LIST_FETCH = 'products/FORM_CONSIST_LIST_FETCH';
export const PRODUCTS_FORM_FILLING_LIST_CLEAN = 'products/FORM_FILLING_LIST_CLEAN';
export const PRODUCTS_FORM_FILLING_LIST_FETCH = 'products/FORM_FILLING_LIST_FETCH';
export const PRODUCTS_FORM_RESET = 'products/FORM_RESET';
export const PRODUCTS_FORM_RESET_ADDITIONAL = 'products/FORM_RESET_ADDITIONAL';
export const PRODUCTS_FORM_SET_TO_EDIT = 'products/FORM_SET_TO_EDIT';
export const PRODUCTS_FROM_FIELD_GROUPS_FETCH = 'products/FROM_FIELD_GROUPS_FETCH';
export const PRODUCTS_GROUPS_TYPES_FETCH = 'products/GROUPS_TYPES_FETCH';
export const PRODUCTS_LIST_CONFIRM_AVAILABILITY = 'products/LIST_CONFIRM_AVAILABILITY';
export const PRODUCTS_NEWEST_FETCH = 'products/NEWEST_FETCH';
export const PRODUCTS_STARRED_FETCH = 'products/STARRED_FETCH';
export const PRODUCTS_ONE_PRODUCT_FETCH = 'products/ONE_PRODUCT_FETCH';
export const PRODUCTS_RENT = 'products/RENT';
export const PRODUCTS_RENT_FETCH_ADDITIONAL = 'products/RENT_FETCH_ADDITIONAL';
export const PRODUCTS_RENT_HIDE_MODAL = 'products/RENT_HIDE_MODAL';
export const PRODUCTS_RENT_LOOK = 'products/RENT_LOOK';
export const PRODUCTS_SET_SEARCH = 'products/SET_SEARCH';
export const PRODUCTS_TO_RENT_PRODUCT = 'products/TO_RENT_PRODUCT';
export const PRODUCTS_UPDATE_AVAILABILITY = 'products/UPDATE_AVAILABILITY';
export const PRODUCTS_UPDATE_ITEM_NEW = 'products/UPDATE_ITEM_NEW';
export const PRODUCTS_VIDEO_DELETE = 'products/VIDEO_DELETE';
export const PRODUCTS_VIDEO_UPLOAD = 'products/VIDEO_UPLOAD';

// progress/
export const PROGRESS_CHANGE_STATS_MODE = 'progress/CHANGE_STATS_MODE';
export const PROGRESS_CLEAN_RATING_DATA = 'progress/CLEAN_RATING_DATA';
export const PROGRESS_FETCH_MAIN = 'progress/FETCH_MAIN';
export const PROGRESS_FETCH_RATING = 'progress/FETCH_RATING';
export const PROGRESS_FETCH_RATING_ADDITIONAL = 'progress/FETCH_RATING_ADDITIONAL';
export const PROGRESS_FETCH_RATING_FEEDBACK = 'progress/FETCH_RATING_FEEDBACK';
export const PROGRESS_FETCH_STATS = 'progress/FETCH_STATS';
export const PROGRESS_FETCH_SUPERSTORE = 'progress/FETCH_SUPERSTORE';
export const PROGRESS_PREV_DAY_STATS_FETCH = 'progress/PREV_DAY_STATS_FETCH';
export const PROGRESS_RESET_STATS = 'progress/RESET_STATS';
export const PROGRESS_RULES_STANDARDS_FETCH = 'progress/RULES_STANDARDS_FETCH';
export const PROGRESS_SALES_BONUS_UPDATE = 'progress/SALES_BONUS_UPDATE';
export const PROGRESS_SALES_COMMISSION_UPDATE = 'progress/SALES_COMMISSION_UPDATE';
export const PROGRESS_SALES_FETCH = 'progress/SALES_FETCH';
export const PROGRESS_SALES_OVANTI_UPDATE = 'progress/SALES_OVANTI_UPDATE';
export const PROGRESS_SALES_SUPERSTORE_UPDATE = 'progress/SALES_SUPERSTORE_UPDATE';

// qvDelivery/
export const QV_DELIVERY_FORCED_MODAL_SHOWED = 'qvDelivery/FORCED_MODAL_SHOWED';

// registration/
export const REGISTRATION_SUBMIT = 'registration/SUBMIT';

// registration/code/
export const REGISTRATION_CODE_REQUEST = 'registration/code/REQUEST';

// registration/phone/
export const REGISTRATION_SET_PHONE = 'registration/phone/SET';

// registration/refCode/
export const REGISTRATION_SET_REF_CODE = 'registration/refCode/SET';

// schedule/
export const SCHEDULE_FETCH = 'schedule/FETCH';
export const SCHEDULE_UPDATE = 'schedule/UPDATE';

// schedule/exclusion/
export const SCHEDULE_EXCLUSION_ADD = 'schedule/exclusion/ADD';
export const SCHEDULE_EXCLUSION_FETCH = 'schedule/exclusion/FETCH';
export const SCHEDULE_EXCLUSION_REMOVE = 'schedule/exclusion/REMOVE';
export const SCHEDULE_EXCLUSION_UPDATE = 'schedule/exclusion/UPDATE';

// setting/
export const SETTING_CHANGE_DEV_BRANCH = 'setting/CHANGE_DEV_BRANCH';
export const SETTING_INIT_FETCH = 'setting/INIT_FETCH';

// shop/
export const SHOP_ABOUT_INFO_DATA_UPDATE = 'shop/ABOUT_INFO_DATA_UPDATE';
export const SHOP_FETCH = 'shop/FETCH';
export const SHOP_FILIAL_SWITCH = 'shop/FILIAL_SWITCH';
export const SHOP_MAIN_DATA_UPDATE = 'shop/MAIN_DATA_UPDATE';
export const SHOP_MODERATION_SEND_REQUEST = 'shop/MODERATION_SEND_REQUEST';

// shop/address/
export const SHOP_ADDRESS_ADD = 'shop/address/ADD';
export const SHOP_ADDRESS_AUTOCOMPLETE_ADDRESS_COORDS_FETCH =
  'shop/address/AUTOCOMPLETE_ADDRESS_COORDS_FETCH';
export const SHOP_ADDRESS_AUTOCOMPLETE_ADDRESS_DETAILS_FETCH =
  'shop/address/AUTOCOMPLETE_ADDRESS_DETAILS_FETCH';
export const SHOP_ADDRESS_AUTOCOMPLETE_SET_ADDRESS = 'shop/address/AUTOCOMPLETE_SET_ADDRESS';
export const SHOP_ADDRESS_CHANGE = 'shop/address/CHANGE';
export const SHOP_ADDRESS_FETCH = 'shop/address/FETCH';
export const SHOP_ADDRESS_REMOVE = 'shop/address/REMOVE';

// shop/closedStatus/
export const SHOP_CLOSED_STATUS_HIDE = 'shop/closedStatus/HIDE';
export const SHOP_CLOSED_STATUS_SAVE = 'shop/closedStatus/SAVE';

// shop/delivery/
export const SHOP_DELIVERY_FETCH = 'shop/delivery/FETCH';
export const SHOP_DELIVERY_SET_COST = 'shop/delivery/SET_COST';
export const SHOP_DELIVERY_SET_COST_OUT = 'shop/delivery/SET_COST_OUT';
export const SHOP_DELIVERY_SET_IS_DELIVERING_OUTSIDE = 'shop/delivery/SET_IS_DELIVERING_OUTSIDE';
export const SHOP_DELIVERY_SET_TIME = 'shop/delivery/SET_TIME';
export const SHOP_DELIVERY_ZONE_UPDATE = 'shop/delivery/ZONE_UPDATE';

// shop/description/
export const SHOP_DESCRIPTION_UPDATE = 'shop/description/UPDATE';

// shop/email/
export const SHOP_EMAIL_FLUSH_ERROR = 'shop/email/FLUSH_ERROR';
export const SHOP_EMAIL_UPDATE = 'shop/email/UPDATE';

// shop/name/
export const SHOP_NAME_UPDATE = 'shop/name/UPDATE';

// shop/new_reg/
export const SHOP_HIDE_MODER_CONGR_FETCH = 'shop/new_reg/HIDE_MODER_CONGR_FETCH';

// shop/phoneAndName/
export const SHOP_PHONE_AND_NAME_UPDATE = 'shop/phoneAndName/UPDATE';

// smsConfirmation/
export const SMS_CONFIRMATION_FLUSH = 'smsConfirmation/FLUSH';
export const SMS_CONFIRMATION_REQUEST = 'smsConfirmation/REQUEST';

// staff/
export const STAFF_FETCH = 'staff/FETCH';
export const STAFF_FLUSH_ERROR = 'staff/FLUSH_ERROR';
export const STAFF_REMOVE = 'staff/REMOVE';
export const STAFF_SAVE = 'staff/SAVE';
export const STAFF_UPDATE = 'staff/UPDATE';

// staff/appoint/
export const STAFF_APPOINT_COURIER = 'staff/appoint/COURIER';
export const STAFF_APPOINT_FLORIST = 'staff/appoint/FLORIST';

// termsChanges/
export const TERMS_CHANGES_ACCEPT = 'termsChanges/ACCEPT';
export const TERMS_CHANGES_FETCH = 'termsChanges/FETCH';
export const TERMS_CHANGES_SKIP = 'termsChanges/SKIP';

// thematicCategories/
export const THEMATIC_CATEGORIES_CREATE = 'thematicCategories/CREATE';
export const THEMATIC_CATEGORIES_FETCH = 'thematicCategories/FETCH';
export const THEMATIC_CATEGORIES_REMOVE = 'thematicCategories/REMOVE';
export const THEMATIC_CATEGORIES_UPDATE = 'thematicCategories/UPDATE';

// training/
export const TRAINING_UPDATE = 'training/UPDATE';
export const TRAINING_UPDATE_PRODUCTS_SHOWNED_TIME = 'training/UPDATE_PRODUCTS_SHOWNED_TIME';

// tabs/
export const TABS_NEWS = 'tabs/NEWS';

// unfinished/
export const UNFINISHED_FORGET = 'unfinished/FORGET';
export const UNFINISHED_KEEP = 'unfinished/KEEP';

// upload_photo/
export const UPLOAD_PHOTO_REFUSE = 'upload_photo/REFUSE';
export const UPLOAD_PHOTO = 'upload_photo/DO';

// user/
export const USER_ASK_REMOVE = 'user/ASK_REMOVE';

// user/notifications/
export const USER_NOTIFICATIONS_SET_HOPE = 'user/notifications/SET_HOPE';
export const USER_NOTIFICATIONS_SET_NEAR = 'user/notifications/SET_NEAR';

// user/profile/
export const USER_PROFILE_UPDATE = 'user/profile/UPDATE';

// vorly/
export const VORLY_SKIP_ORDERS_BANNER = 'vorly/skipOrdersBanner';

/** The report of the screen that is shown. */
export const NAVIGATION = 'NAVIGATION';

export { REHYDRATE } from 'redux-persist/es/constants';
