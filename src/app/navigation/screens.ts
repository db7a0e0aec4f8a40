import type { ComponentType } from 'react';

import { View } from 'react-native';

/**
 * The screens by name that nobody meets at the start: in a browser they are a file of their own. Each is read when it
 * is first opened.
 */
export const screens = {
  AddressMap: () =>
    (
      require('@/features/registration/address/AddressMapScreen') as typeof import('@/features/registration/address/AddressMapScreen')
    ).AddressMapScreen,
  AdviceArticle: () =>
    (require('@/features/help/AdviceArticleScreen') as typeof import('@/features/help/AdviceArticleScreen'))
      .AdviceArticleScreen,
  BrBoletoItem: () =>
    (
      require('@/features/finance/boleto/BrBoletoItemScreen') as typeof import('@/features/finance/boleto/BrBoletoItemScreen')
    ).BrBoletoItemScreen,
  BrPaymentDay: () =>
    (
      require('@/features/finance/boleto/BrPaymentDayScreen') as typeof import('@/features/finance/boleto/BrPaymentDayScreen')
    ).BrPaymentDayScreen,
  Chat: () => (require('@/features/chats/Hub') as typeof import('@/features/chats/Hub')).Hub,
  ChatsList: () =>
    (
      require('@/features/chats/list/ChatsListScreen') as typeof import('@/features/chats/list/ChatsListScreen')
    ).ChatsListScreen,
  ClientReview: () =>
    (
      require('@/features/reviews/ClientReviewScreen') as typeof import('@/features/reviews/ClientReviewScreen')
    ).ClientReviewScreen,
  Code: () => (require('@/app/screens/CodeScreen') as typeof import('@/app/screens/CodeScreen')).CodeScreen,
  CourierQvReview: () =>
    (
      require('@/features/reviews/CourierQvReviewScreen') as typeof import('@/features/reviews/CourierQvReviewScreen')
    ).CourierQvReviewScreen,
  DelayForm: () =>
    (
      require('@/features/order/delay/DelayFormScreen') as typeof import('@/features/order/delay/DelayFormScreen')
    ).DelayFormScreen,
  /** Where a way out ends, before anything else is shown. */
  Exit: () => View,
  FaqChats: () =>
    (require('@/features/help/FaqChatsScreen') as typeof import('@/features/help/FaqChatsScreen'))
      .FaqChatsScreen,
  Menu: () =>
    (require('@/features/settings/menu/MenuScreen') as typeof import('@/features/settings/menu/MenuScreen'))
      .MenuScreen,
  MerchDeliveryAddress: () =>
    (
      require('@/features/merch/form/MerchDeliveryAddressScreen') as typeof import('@/features/merch/form/MerchDeliveryAddressScreen')
    ).MerchDeliveryAddressScreen,
  MerchDeliveryAddressBel: () =>
    (
      require('@/features/merch/form/MerchDeliveryAddressBelScreen') as typeof import('@/features/merch/form/MerchDeliveryAddressBelScreen')
    ).MerchDeliveryAddressBelScreen,
  MerchDeliveryDetails: () =>
    (
      require('@/features/merch/form/MerchDeliveryDetailsScreen') as typeof import('@/features/merch/form/MerchDeliveryDetailsScreen')
    ).MerchDeliveryDetailsScreen,
  MerchDeliveryType: () =>
    (
      require('@/features/merch/form/MerchDeliveryTypeScreen') as typeof import('@/features/merch/form/MerchDeliveryTypeScreen')
    ).MerchDeliveryTypeScreen,
  MerchItemsList: () =>
    (
      require('@/features/merch/form/MerchItemsListScreen') as typeof import('@/features/merch/form/MerchItemsListScreen')
    ).MerchItemsListScreen,
  MerchOrderFinalize: () =>
    (
      require('@/features/merch/form/MerchOrderFinalizeScreen') as typeof import('@/features/merch/form/MerchOrderFinalizeScreen')
    ).MerchOrderFinalizeScreen,
  MerchOrderItem: () =>
    (
      require('@/features/merch/order/MerchOrderItemScreen') as typeof import('@/features/merch/order/MerchOrderItemScreen')
    ).MerchOrderItemScreen,
  MerchOrdersList: () =>
    (
      require('@/features/merch/orders/MerchOrdersListScreen') as typeof import('@/features/merch/orders/MerchOrdersListScreen')
    ).MerchOrdersListScreen,
  NewProductDuration: () =>
    (
      require('@/features/productForm/wizard/NewProductDurationScreen') as typeof import('@/features/productForm/wizard/NewProductDurationScreen')
    ).NewProductDurationScreen,
  NewProductEditForm: () =>
    (
      require('@/features/productForm/form/NewProductEditFormScreen') as typeof import('@/features/productForm/form/NewProductEditFormScreen')
    ).NewProductEditFormScreen,
  NewProductGroup: () =>
    (
      require('@/features/productForm/wizard/NewProductGroupScreen') as typeof import('@/features/productForm/wizard/NewProductGroupScreen')
    ).NewProductGroupScreen,
  NewProductMainForm: () =>
    (
      require('@/features/productForm/form/NewProductMainFormScreen') as typeof import('@/features/productForm/form/NewProductMainFormScreen')
    ).NewProductMainFormScreen,
  NewProductPhoto: () =>
    (
      require('@/features/productForm/wizard/NewProductPhotoScreen') as typeof import('@/features/productForm/wizard/NewProductPhotoScreen')
    ).NewProductPhotoScreen,
  NewProductType: () =>
    (
      require('@/features/productForm/wizard/NewProductTypeScreen') as typeof import('@/features/productForm/wizard/NewProductTypeScreen')
    ).NewProductTypeScreen,
  OpalProgram: () =>
    (
      require('@/features/progress/programmes/OpalProgramScreen') as typeof import('@/features/progress/programmes/OpalProgramScreen')
    ).OpalProgramScreen,
  Order: () =>
    (require('@/features/order/OrderScreen') as typeof import('@/features/order/OrderScreen')).OrderScreen,
  Phone: () =>
    (require('@/app/screens/PhoneScreen') as typeof import('@/app/screens/PhoneScreen')).PhoneScreen,
  PhotoForm: () =>
    (require('@/features/chats/PhotoFormScreen') as typeof import('@/features/chats/PhotoFormScreen'))
      .PhotoFormScreen,
  ProductItemRent: () =>
    (
      require('@/features/products/ProductItemRentScreen') as typeof import('@/features/products/ProductItemRentScreen')
    ).ProductItemRentScreen,
  ProductNew: () =>
    (
      require('@/features/productPreview/ProductNewScreen') as typeof import('@/features/productPreview/ProductNewScreen')
    ).ProductNewScreen,
  ProductsList: () =>
    (
      require('@/features/products/ProductsListScreen') as typeof import('@/features/products/ProductsListScreen')
    ).ProductsListScreen,
  ProductsRent: () =>
    (
      require('@/features/products/ProductsRentScreen') as typeof import('@/features/products/ProductsRentScreen')
    ).ProductsRentScreen,
  ProgressMenu: () =>
    (
      require('@/features/progress/ProgressMenuScreen') as typeof import('@/features/progress/ProgressMenuScreen')
    ).ProgressMenuScreen,
  ProgressPrevDayStats: () =>
    (
      require('@/features/progress/yesterday/ProgressPrevDayStatsScreen') as typeof import('@/features/progress/yesterday/ProgressPrevDayStatsScreen')
    ).ProgressPrevDayStatsScreen,
  ProgressRating: () =>
    (
      require('@/features/progress/rating/ProgressRatingScreen') as typeof import('@/features/progress/rating/ProgressRatingScreen')
    ).ProgressRatingScreen,
  ProgressRulesAndStandards: () =>
    (
      require('@/features/progress/rules/ProgressRulesAndStandardsScreen') as typeof import('@/features/progress/rules/ProgressRulesAndStandardsScreen')
    ).ProgressRulesAndStandardsScreen,
  ProgressSalesSettings: () =>
    (
      require('@/features/progress/salesSettings/ProgressSalesSettingsScreen') as typeof import('@/features/progress/salesSettings/ProgressSalesSettingsScreen')
    ).ProgressSalesSettingsScreen,
  ProgressVantorel: () =>
    (
      require('@/features/progress/programmes/ProgressVantorelScreen') as typeof import('@/features/progress/programmes/ProgressVantorelScreen')
    ).ProgressVantorelScreen,
  QRScanner: () =>
    (
      require('@/features/order/products/QRScannerScreen') as typeof import('@/features/order/products/QRScannerScreen')
    ).QRScannerScreen,
  QvCourierPosition: () =>
    (
      require('@/features/order/qvDelivery/QvCourierPositionScreen') as typeof import('@/features/order/qvDelivery/QvCourierPositionScreen')
    ).QvCourierPositionScreen,
  RegistrationEmail: () =>
    (
      require('@/features/registration/steps/ShopEmailStepScreen') as typeof import('@/features/registration/steps/ShopEmailStepScreen')
    ).ShopEmailStepScreen,
  RegistrationEmailRef: () =>
    (
      require('@/features/registration/steps/EmailStepScreen') as typeof import('@/features/registration/steps/EmailStepScreen')
    ).EmailStepScreen,
  RegistrationFinance: () =>
    (
      require('@/features/finance/methods/RegistrationFinanceScreen') as typeof import('@/features/finance/methods/RegistrationFinanceScreen')
    ).RegistrationFinanceScreen,
  RegistrationFinanceAccount: () =>
    (
      require('@/features/requisites/RegistrationFinanceAccountScreen') as typeof import('@/features/requisites/RegistrationFinanceAccountScreen')
    ).RegistrationFinanceAccountScreen,
  RegistrationFinanceCard: () =>
    (
      require('@/features/finance/forms/FinanceCardScreen') as typeof import('@/features/finance/forms/FinanceCardScreen')
    ).FinanceCardScreen,
  RegistrationFinanceCardInfo: () =>
    (
      require('@/features/finance/methods/FinanceCardInfoScreen') as typeof import('@/features/finance/methods/FinanceCardInfoScreen')
    ).FinanceCardInfoScreen,
  RegistrationFinanceInfo: () =>
    (
      require('@/features/finance/methods/FinanceInfoScreen') as typeof import('@/features/finance/methods/FinanceInfoScreen')
    ).FinanceInfoScreen,
  RegistrationFinancePaypal: () =>
    (
      require('@/features/finance/forms/FinancePaypalScreen') as typeof import('@/features/finance/forms/FinancePaypalScreen')
    ).FinancePaypalScreen,
  RegistrationFinanceType: () =>
    (
      require('@/features/finance/methods/FinanceTypeScreen') as typeof import('@/features/finance/methods/FinanceTypeScreen')
    ).FinanceTypeScreen,
  RegistrationMainData: () =>
    (
      require('@/features/registration/mainData/MainDataScreen') as typeof import('@/features/registration/mainData/MainDataScreen')
    ).MainDataScreen,
  RegistrationPhone: () =>
    (
      require('@/app/screens/RegistrationPhoneScreen') as typeof import('@/app/screens/RegistrationPhoneScreen')
    ).RegistrationPhoneScreen,
  RegistrationProfile: () =>
    (
      require('@/features/registration/steps/ProfileStepScreen') as typeof import('@/features/registration/steps/ProfileStepScreen')
    ).ProfileStepScreen,
  RegistrationRefCode: () =>
    (
      require('@/features/registration/steps/ShopNameStepScreen') as typeof import('@/features/registration/steps/ShopNameStepScreen')
    ).ShopNameStepScreen,
  RegistrationScheduleMain: () =>
    (
      require('@/features/schedule/RegistrationScheduleScreen') as typeof import('@/features/schedule/RegistrationScheduleScreen')
    ).RegistrationScheduleScreen,
  RuSelfemployedForm: () =>
    (
      require('@/features/finance/selfEmployed/RuSelfemployedFormScreen') as typeof import('@/features/finance/selfEmployed/RuSelfemployedFormScreen')
    ).RuSelfemployedFormScreen,
  RuSelfemployedNotifItem: () =>
    (
      require('@/features/finance/selfEmployed/RuSelfemployedNotifItemScreen') as typeof import('@/features/finance/selfEmployed/RuSelfemployedNotifItemScreen')
    ).RuSelfemployedNotifItemScreen,
  RuSelfemployedNotifList: () =>
    (
      require('@/features/finance/selfEmployed/RuSelfemployedNotifListScreen') as typeof import('@/features/finance/selfEmployed/RuSelfemployedNotifListScreen')
    ).RuSelfemployedNotifListScreen,
  RuSelfemployedTicket: () =>
    (
      require('@/features/finance/selfEmployed/RuSelfemployedTicketScreen') as typeof import('@/features/finance/selfEmployed/RuSelfemployedTicketScreen')
    ).RuSelfemployedTicketScreen,
  SettingsAboutShop: () =>
    (
      require('@/features/settings/shop/AboutShopScreen') as typeof import('@/features/settings/shop/AboutShopScreen')
    ).AboutShopScreen,
  SettingsFinanceAccount: () =>
    (
      require('@/features/finance/forms/SettingsFinanceAccountScreen') as typeof import('@/features/finance/forms/SettingsFinanceAccountScreen')
    ).SettingsFinanceAccountScreen,
  SettingsFinanceCard: () =>
    (
      require('@/features/finance/forms/FinanceCardScreen') as typeof import('@/features/finance/forms/FinanceCardScreen')
    ).FinanceCardScreen,
  SettingsFinanceCardInfo: () =>
    (
      require('@/features/finance/methods/FinanceCardInfoScreen') as typeof import('@/features/finance/methods/FinanceCardInfoScreen')
    ).FinanceCardInfoScreen,
  SettingsFinanceInfoChoose: () =>
    (
      require('@/features/finance/methods/FinanceInfoScreen') as typeof import('@/features/finance/methods/FinanceInfoScreen')
    ).FinanceInfoScreen,
  SettingsFinanceMethods: () =>
    (
      require('@/features/finance/methods/SettingsFinanceMethodsScreen') as typeof import('@/features/finance/methods/SettingsFinanceMethodsScreen')
    ).SettingsFinanceMethodsScreen,
  SettingsFinancePaypal: () =>
    (
      require('@/features/finance/forms/FinancePaypalScreen') as typeof import('@/features/finance/forms/FinancePaypalScreen')
    ).FinancePaypalScreen,
  SettingsFinanceType: () =>
    (
      require('@/features/finance/methods/FinanceTypeScreen') as typeof import('@/features/finance/methods/FinanceTypeScreen')
    ).FinanceTypeScreen,
  SettingsProfile: () =>
    (
      require('@/features/settings/profile/SettingsProfileScreen') as typeof import('@/features/settings/profile/SettingsProfileScreen')
    ).SettingsProfileScreen,
  SettingsScheduleExclusion: () =>
    (
      require('@/features/schedule/ExclusionEditScreen') as typeof import('@/features/schedule/ExclusionEditScreen')
    ).ExclusionEditScreen,
  SettingsScheduleMain: () =>
    (
      require('@/features/schedule/ScheduleMainScreen') as typeof import('@/features/schedule/ScheduleMainScreen')
    ).ScheduleMainScreen,
  SettingsScheduleTable: () =>
    (
      require('@/features/schedule/ScheduleTableScreen') as typeof import('@/features/schedule/ScheduleTableScreen')
    ).ScheduleTableScreen,
  SettingsShopProfile: () =>
    (
      require('@/features/settings/shop/ShopProfileScreen') as typeof import('@/features/settings/shop/ShopProfileScreen')
    ).ShopProfileScreen,
  SettingsStaff: () =>
    (
      require('@/features/settings/staff/StaffScreen') as typeof import('@/features/settings/staff/StaffScreen')
    ).StaffScreen,
  SettingsStaffForm: () =>
    (
      require('@/features/settings/staff/StaffFormScreen') as typeof import('@/features/settings/staff/StaffFormScreen')
    ).StaffFormScreen,
  SupportTicket: () =>
    (
      require('@/features/chats/ticket/SupportTicketScreen') as typeof import('@/features/chats/ticket/SupportTicketScreen')
    ).SupportTicketScreen,
  SystemInfo: () =>
    (
      require('@/features/settings/systemInfo/SystemInfoScreen') as typeof import('@/features/settings/systemInfo/SystemInfoScreen')
    ).SystemInfoScreen,
  ThematicCategories: () =>
    (
      require('@/features/thematicCategories/ThematicCategoriesScreen') as typeof import('@/features/thematicCategories/ThematicCategoriesScreen')
    ).ThematicCategoriesScreen,
  Withdrawal: () =>
    (
      require('@/features/finance/withdrawal/WithdrawalScreen') as typeof import('@/features/finance/withdrawal/WithdrawalScreen')
    ).WithdrawalScreen,
} satisfies Record<string, () => ComponentType>;
