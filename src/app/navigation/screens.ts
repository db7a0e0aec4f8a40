import type { ComponentType } from 'react';

import { EmptyFirstStepScreen } from '@/app/screens/EmptyFirstStepScreen';
import { EmptyScreen } from '@/app/screens/EmptyScreen';

const empty = () => EmptyScreen;

/**
 * The screens by name that nobody meets at the start: in a browser they are a file of their own. Each is read when it
 * is first opened. A screen that isn't built yet shows an empty page.
 */
export const screens = {
  AddressMap: empty,
  AdviceArticle: empty,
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
  ClientReview: empty,
  Code: () => (require('@/app/screens/CodeScreen') as typeof import('@/app/screens/CodeScreen')).CodeScreen,
  CourierQvReview: empty,
  DelayForm: () =>
    (
      require('@/features/order/delay/DelayFormScreen') as typeof import('@/features/order/delay/DelayFormScreen')
    ).DelayFormScreen,
  Dispute: empty,
  Exit: empty,
  FaqChats: empty,
  Menu: () =>
    (require('@/features/settings/menu/MenuScreen') as typeof import('@/features/settings/menu/MenuScreen'))
      .MenuScreen,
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
  Phone: () =>
    (require('@/app/screens/PhoneScreen') as typeof import('@/app/screens/PhoneScreen')).PhoneScreen,
  PhotoForm: () =>
    (require('@/features/chats/PhotoFormScreen') as typeof import('@/features/chats/PhotoFormScreen'))
      .PhotoFormScreen,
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
  RegistrationEmailRef: () => EmptyFirstStepScreen,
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
  SettingsProfile: () =>
    (
      require('@/features/settings/profile/SettingsProfileScreen') as typeof import('@/features/settings/profile/SettingsProfileScreen')
    ).SettingsProfileScreen,
  SettingsScheduleExclusion: empty,
  SettingsScheduleMain: empty,
  SettingsScheduleTable: empty,
  SettingsShopProfile: empty,
  SettingsStaffForm: empty,
  SupportTicket: () =>
    (
      require('@/features/chats/ticket/SupportTicketScreen') as typeof import('@/features/chats/ticket/SupportTicketScreen')
    ).SupportTicketScreen,
  SystemInfo: empty,
  ThematicCategories: empty,
  Withdrawal: empty,
} satisfies Record<string, () => ComponentType>;
