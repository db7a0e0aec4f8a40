import type { ComponentType } from 'react';

import { EmptyScreen } from '@/app/screens/EmptyScreen';

const empty = () => EmptyScreen;

/**
 * The screens by name. Each is read when it is first opened, so that a start pays for the first one only. A screen
 * that isn't built yet shows an empty page.
 */
export const screens = {
  AddressMap: empty,
  AdviceArticle: empty,
  BrBoletoItem: empty,
  BrPaymentDay: empty,
  Chat: empty,
  ChatsList: empty,
  ClientReview: empty,
  Code: () => (require('@/app/screens/CodeScreen') as typeof import('@/app/screens/CodeScreen')).CodeScreen,
  CourierOrdersList: () =>
    (
      require('@/features/orders/CourierOrdersListScreen') as typeof import('@/features/orders/CourierOrdersListScreen')
    ).CourierOrdersListScreen,
  CourierQvReview: empty,
  DelayForm: () =>
    (
      require('@/features/order/delay/DelayFormScreen') as typeof import('@/features/order/delay/DelayFormScreen')
    ).DelayFormScreen,
  Dispute: empty,
  Exit: empty,
  FaqChats: empty,
  InitialBanner: () =>
    (require('@/app/screens/InitialBannerScreen') as typeof import('@/app/screens/InitialBannerScreen'))
      .InitialBannerScreen,
  Loading: () =>
    (require('@/app/screens/LoadingScreen') as typeof import('@/app/screens/LoadingScreen')).LoadingScreen,
  Menu: empty,
  MerchDeliveryAddress: empty,
  MerchDeliveryAddressBel: empty,
  MerchDeliveryDetails: empty,
  MerchDeliveryType: empty,
  MerchItemsList: empty,
  MerchOrderFinalize: empty,
  MerchOrderItem: empty,
  MerchOrdersList: empty,
  NewProductDuration: empty,
  NewProductEditForm: empty,
  NewProductGroup: empty,
  NewProductMainForm: empty,
  NewProductPhoto: empty,
  NewProductType: empty,
  OpalProgram: empty,
  Order: () =>
    (require('@/features/order/OrderScreen') as typeof import('@/features/order/OrderScreen')).OrderScreen,
  OrdersList: () =>
    (require('@/features/orders/OrdersListScreen') as typeof import('@/features/orders/OrdersListScreen'))
      .OrdersListScreen,
  Phone: () =>
    (require('@/app/screens/PhoneScreen') as typeof import('@/app/screens/PhoneScreen')).PhoneScreen,
  PhotoForm: empty,
  ProductItemRent: empty,
  ProductNew: empty,
  ProductsList: empty,
  ProductsRent: empty,
  ProgressMenu: empty,
  ProgressPrevDayStats: empty,
  ProgressRating: empty,
  ProgressRulesAndStandards: empty,
  ProgressSalesSettings: empty,
  ProgressVantorel: empty,
  QRScanner: () =>
    (
      require('@/features/order/products/QRScannerScreen') as typeof import('@/features/order/products/QRScannerScreen')
    ).QRScannerScreen,
  QvCourierPosition: () =>
    (
      require('@/features/order/qvDelivery/QvCourierPositionScreen') as typeof import('@/features/order/qvDelivery/QvCourierPositionScreen')
    ).QvCourierPositionScreen,
  RegistrationEmail: empty,
  RegistrationEmailRef: empty,
  RegistrationFinance: empty,
  RegistrationFinanceAccount: empty,
  RegistrationFinanceCard: empty,
  RegistrationFinanceCardInfo: empty,
  RegistrationFinanceInfo: empty,
  RegistrationFinancePaypal: empty,
  RegistrationFinanceType: empty,
  RegistrationMainData: empty,
  RegistrationPhone: () =>
    (
      require('@/app/screens/RegistrationPhoneScreen') as typeof import('@/app/screens/RegistrationPhoneScreen')
    ).RegistrationPhoneScreen,
  RegistrationProfile: empty,
  RegistrationRefCode: empty,
  RegistrationScheduleMain: empty,
  RuSelfemployedForm: empty,
  RuSelfemployedNotifItem: empty,
  RuSelfemployedNotifList: empty,
  RuSelfemployedTicket: empty,
  SettingsAboutShop: empty,
  SettingsFinanceAccount: empty,
  SettingsFinanceCard: empty,
  SettingsFinanceCardInfo: empty,
  SettingsFinanceInfoChoose: empty,
  SettingsFinanceMethods: empty,
  SettingsFinancePaypal: empty,
  SettingsFinanceType: empty,
  SettingsProfile: empty,
  SettingsScheduleExclusion: empty,
  SettingsScheduleMain: empty,
  SettingsScheduleTable: empty,
  SettingsShopProfile: empty,
  SettingsStaffForm: empty,
  Start: () =>
    (require('@/app/screens/StartScreen') as typeof import('@/app/screens/StartScreen')).StartScreen,
  SupportTicket: empty,
  SystemInfo: empty,
  ThematicCategories: empty,
  Withdrawal: empty,
} satisfies Record<string, () => ComponentType>;

export type ScreenName = keyof typeof screens;
