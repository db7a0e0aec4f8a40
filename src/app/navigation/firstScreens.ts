import type { ComponentType } from 'react';

/** The screens by name that a start can lead to. Each is read when it is first opened. */
export const firstScreens = {
  CourierOrdersList: () =>
    (
      require('@/features/orders/CourierOrdersListScreen') as typeof import('@/features/orders/CourierOrdersListScreen')
    ).CourierOrdersListScreen,
  InitialBanner: () =>
    (require('@/app/screens/InitialBannerScreen') as typeof import('@/app/screens/InitialBannerScreen'))
      .InitialBannerScreen,
  Loading: () =>
    (require('@/app/screens/LoadingScreen') as typeof import('@/app/screens/LoadingScreen')).LoadingScreen,
  OrdersList: () =>
    (require('@/features/orders/OrdersListScreen') as typeof import('@/features/orders/OrdersListScreen'))
      .OrdersListScreen,
  Start: () =>
    (require('@/app/screens/StartScreen') as typeof import('@/app/screens/StartScreen')).StartScreen,
} satisfies Record<string, () => ComponentType>;
