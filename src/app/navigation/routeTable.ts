import type { firstScreens } from '@/app/navigation/firstScreens';
import type { screens } from '@/app/navigation/screens';
import type { RouteName } from '@/core/navigation/routes';

export type ScreenName = keyof typeof firstScreens | keyof typeof screens;

/** A route shows a screen, or holds a navigator with routes of its own. */
export interface Route {
  name: RouteName | 'root';
  screen?: ScreenName;
  /** How the routes of this one are laid out. */
  kind?: 'stack' | 'tabs';
  /** How a stack brings its screens. */
  animation?: 'fade';
  /** Of a stack's screens, or of one screen. The stacks of the tabs have our own; "default" is the toolkit's. */
  header?: 'own' | 'default' | 'none';
  routes?: Route[];
  initial?: string;
}

/** Screens that draw the top of the page themselves, with the way back where there is one. */
const WITHOUT_HEADER: RouteName[] = [
  'OrdersList',
  'ChatsList',
  'ProductsList',
  'ProgressMenu',
  'Menu',
  'ProductNew',
  'NewProductGroup',
  'NewProductType',
  'NewProductDuration',
  'NewProductPhoto',
  'NewProductMainForm',
  'NewProductEditForm',
  'RegistrationEmailRef',
  'RegistrationMainData',
  'RegistrationFinanceType',
  'RegistrationFinanceCardInfo',
  'RegistrationFinanceCard',
  'RegistrationFinanceAccount',
  'RegistrationFinancePaypal',
  'RegistrationScheduleMain',
  'AddressMap',
];

/** A route that shows the screen of its name, or of another one. */
const show = (name: RouteName, screen: ScreenName | RouteName = name): Route => ({
  name,
  screen: screen as ScreenName,
  ...(WITHOUT_HEADER.includes(name) && { header: 'none' }),
});
const showAll = (...names: (ScreenName & RouteName)[]) => names.map((name) => show(name));

const advice = [show('AdviceArticle')];
const faq = [show('FaqChats'), show('Faq', 'AdviceArticle')];
const selfEmployed = showAll(
  'RuSelfemployedForm',
  'RuSelfemployedTicket',
  'RuSelfemployedNotifList',
  'RuSelfemployedNotifItem',
);
const financeSettings = [
  ...showAll(
    'SettingsFinanceInfoChoose',
    'SettingsFinanceType',
    'SettingsFinanceCardInfo',
    'SettingsFinanceMethods',
    'SettingsFinanceCard',
    'SettingsFinancePaypal',
    'SettingsFinanceAccount',
    'Withdrawal',
    'BrBoletoItem',
    'BrPaymentDay',
  ),
  ...selfEmployed,
];
const registrationFinance = showAll(
  'RegistrationFinanceType',
  'RegistrationFinanceCardInfo',
  'RegistrationFinanceCard',
  'RegistrationFinanceAccount',
  'RegistrationFinancePaypal',
);
const registrationSteps = [
  ...showAll('RegistrationEmailRef', 'RegistrationMainData'),
  ...registrationFinance,
  ...showAll('AddressMap', 'RegistrationScheduleMain'),
  ...selfEmployed,
];
const productCreation = showAll(
  'ProductNew',
  'NewProductGroup',
  'NewProductType',
  'NewProductDuration',
  'NewProductPhoto',
  'NewProductMainForm',
  'NewProductEditForm',
);
const merch = showAll(
  'MerchOrdersList',
  'MerchItemsList',
  'MerchDeliveryAddress',
  'MerchDeliveryAddressBel',
  'MerchDeliveryDetails',
  'MerchDeliveryType',
  'MerchOrderFinalize',
  'MerchOrderItem',
);

/** A tab's stack. A route of a group that the tab already has stands once. */
function tab(name: RouteName, ...routes: Route[]): Route {
  const unique = routes.filter(
    (route, index) => routes.findIndex(({ name: other }) => other === route.name) === index,
  );
  return { name, kind: 'stack', header: 'own', routes: unique };
}

const productsTab = tab(
  'ProductsCommon',
  ...showAll('ProductsList', 'ProductsRent', 'ProductItemRent'),
  ...productCreation,
);
const ordersTab = tab(
  'Orders',
  show('OrdersList'),
  ...showAll('Order', 'ClientReview', 'CourierQvReview', 'DelayForm', 'QvCourierPosition', 'QRScanner'),
  ...advice,
  ...registrationSteps,
);
const chatsTab = tab(
  'Chats',
  ...showAll('ChatsList', 'Chat', 'SupportTicket'),
  ...faq,
  show('PhotoForm'),
  show('Dispute', 'Chat'),
);
const progressTab = tab(
  'Progress',
  ...showAll(
    'ProgressMenu',
    'ProgressRating',
    'ProgressVantorel',
    'ProgressSalesSettings',
    'ProgressPrevDayStats',
    'ProgressRulesAndStandards',
    'ThematicCategories',
    'OpalProgram',
    'ProductsRent',
    'ProductItemRent',
  ),
  show('DistributionRent', 'ProductsRent'),
  show('DistributionItemRent', 'ProductItemRent'),
  ...financeSettings,
  ...faq,
);
const moreTab = tab(
  'More',
  ...showAll(
    'Menu',
    'SystemInfo',
    'SettingsAboutShop',
    'SettingsProfile',
    'SettingsStaff',
    'SettingsStaffForm',
    'SettingsShopProfile',
    'SettingsScheduleMain',
    'SettingsScheduleTable',
    'SettingsScheduleExclusion',
  ),
  ...faq,
  ...advice,
  ...financeSettings,
  ...registrationSteps,
  ...merch,
);

/** Every route of the app. The first of a list is where its navigator starts, unless `initial` names another. */
export const routeTable: Route = {
  name: 'root',
  kind: 'stack',
  animation: 'fade',
  routes: [
    {
      name: 'NotMain',
      kind: 'stack',
      header: 'none',
      routes: [
        show('Loading'),
        show('Start'),
        {
          name: 'Login',
          kind: 'stack',
          header: 'none',
          routes: [show('Phone'), show('Code')],
        },
        {
          name: 'Register',
          kind: 'stack',
          header: 'none',
          // The steps after the code stand in the app, over the orders: the way back leads there, not to the code.
          routes: [show('Phone', 'RegistrationPhone'), show('Code')],
        },
        {
          name: 'Registration',
          kind: 'stack',
          header: 'default',
          routes: [
            ...showAll(
              'RegistrationRefCode',
              'RegistrationFinance',
              'RegistrationFinanceInfo',
              'RegistrationEmail',
              'RegistrationProfile',
            ),
            ...registrationFinance,
            show('RegistrationStaffForm', 'SettingsStaffForm'),
            show('Exit'),
          ],
        },
        show('Profile', 'RegistrationProfile'),
        show('InitialBanner'),
      ],
    },
    {
      name: 'Main',
      kind: 'tabs',
      initial: 'Orders',
      routes: [productsTab, ordersTab, chatsTab, progressTab, moreTab],
    },
    {
      name: 'FloristMain',
      kind: 'tabs',
      initial: 'Orders',
      routes: [productsTab, ordersTab, chatsTab, moreTab],
    },
    {
      name: 'CourierMain',
      kind: 'tabs',
      routes: [
        {
          name: 'CourierOrders',
          kind: 'stack',
          header: 'own',
          routes: [show('OrdersList', 'CourierOrdersList'), show('Order')],
        },
        show('SettingsProfile'),
      ],
    },
  ],
};
