import type { HeaderSubmitParams } from '@/core/navigation/useHeaderSubmitParams';
import type { Photo } from '@/platform/photos';

type Id = number | string;

/** Names an order. Notices and chats may know its id only, and as a text. */
interface OrderParams {
  orderUID: { id: number; type: string };
}

interface LooseOrderParams {
  orderUID: { id?: Id; type?: string };
}

/** Carried from one step of a shop's registration to the next. */
interface StepParams {
  isOngoingMode?: boolean;
}

/** Where a payout form was opened from, which is where it leads back to, and what it asks for. */
interface PayoutParams extends StepParams {
  mode?: 'register' | 'edit' | 'before-finance';
  business_form?: string;
}

/** A step of the merch order, or the same screen changing an order that was sent. */
interface MerchStepParams {
  id?: number;
  isEdit?: boolean;
}

interface ProductTypeParams {
  mode?: 'productPreview';
  productID?: Id | null;
  range_type_id?: Id;
}

/**
 * Every route by name, and the parameters that it takes; undefined where it takes none. A new route begins here, then
 * gets its place in the route table of the shell. The form's parameters for the header (`active`, `onSubmit`) are
 * every route's and stand in none.
 */
export interface RouteParamsOf {
  // The roots: whoever is logged in sees one of the tab bars.
  NotMain: undefined;
  Main: undefined;
  FloristMain: undefined;
  CourierMain: undefined;

  // Start and login
  Loading: undefined;
  Start: undefined;
  InitialBanner: undefined;
  Login: { screen: 'Phone'; params: RouteParamsOf['Phone'] } | undefined;
  Register: undefined;
  /** The number that the field begins with. */
  Phone: { phone: string } | undefined;
  Code: {
    phone: string;
    type: string;
    /** Takes the typed code. */
    onSubmit?: (code: string) => unknown;
    onSuccess?: () => void;
    useWA?: boolean;
  };

  // Registration
  Registration: undefined;
  Profile: undefined;
  RegistrationRefCode: { hideBackBtn?: boolean } | undefined;
  RegistrationEmail: { hideBackBtn?: boolean } | undefined;
  RegistrationProfile: { hideBackBtn?: boolean } | undefined;
  RegistrationStaffForm: { id?: Id } | undefined;
  Exit: undefined;
  RegistrationEmailRef: StepParams | undefined;
  RegistrationMainData: (StepParams & { isEmptyFinance?: boolean }) | undefined;
  RegistrationScheduleMain: StepParams | undefined;
  AddressMap: undefined;
  RegistrationFinance: undefined;
  RegistrationFinanceInfo: undefined;
  RegistrationFinanceType: StepParams | undefined;
  RegistrationFinanceCardInfo: PayoutParams | undefined;
  RegistrationFinanceCard: PayoutParams | undefined;
  RegistrationFinanceAccount: PayoutParams | undefined;
  RegistrationFinancePaypal: PayoutParams | undefined;

  // Orders
  Orders: undefined;
  CourierOrders: undefined;
  OrdersList: undefined;
  Order: LooseOrderParams & { isMarketplace?: boolean };
  ClientReview: OrderParams & { userID?: Id };
  CourierQvReview: OrderParams;
  DelayForm: OrderParams;
  QvCourierPosition: OrderParams;
  QRScanner: OrderParams & {
    /** `set` asks for all codes that the order misses, `setOne` for those of one line, `change` replaces a stored one. */
    mode?: 'set' | 'setOne' | 'change';
    order_item_id?: number;
    /** The place of the code to replace, from 0. */
    activeCnt?: number;
  };

  // Chats and help
  Chats: undefined;
  ChatsList: undefined;
  Chat: {
    /** The support's is unknown for a moment after the login. */
    id: Id | undefined;
    isArchive?: boolean;
    /** The chat is fetched again when it goes from the list, in place of leaving it. */
    skipListFetch?: boolean;
    hideInput?: boolean;
    /** What the field begins with. */
    insertInitialHelpMessage?: string;
    title?: string;
  };
  Dispute: { id: Id };
  SupportTicket: { text?: string; type: 0 | 1 };
  PhotoForm: { chatID: Id; photo: Photo };
  FaqChats: undefined;
  Faq: { id: Id };
  AdviceArticle: { id: Id };

  // Products
  ProductsCommon: StepParams | undefined;
  ProductsList: undefined;
  ProductsRent: undefined;
  ProductItemRent: { id: Id };
  DistributionRent: undefined;
  DistributionItemRent: { id: Id };
  ThematicCategories: undefined;
  ProductNew: { productID: Id };
  NewProductGroup: undefined;
  NewProductType: ProductTypeParams | undefined;
  NewProductDuration: ProductTypeParams;
  NewProductPhoto: { range_type_id?: Id } | undefined;
  NewProductMainForm: { range_type_id?: Id } | undefined;
  NewProductEditForm: {
    /** A product's id, or a draft's. */
    productID?: Id;
    isProductTemporary?: boolean;
    /** The form can be sent as it opens. */
    showSaveInitial?: boolean;
    range_type_id?: Id;
  };

  // Progress
  Progress: undefined;
  ProgressMenu: undefined;
  ProgressRating: undefined;
  ProgressVantorel: undefined;
  ProgressSalesSettings: undefined;
  ProgressPrevDayStats: undefined;
  ProgressRulesAndStandards: undefined;
  OpalProgram: undefined;

  // Money
  Withdrawal: undefined;
  BrBoletoItem: undefined;
  BrPaymentDay: undefined;
  SettingsFinanceInfoChoose: PayoutParams | undefined;
  SettingsFinanceType: PayoutParams | undefined;
  SettingsFinanceMethods: undefined;
  SettingsFinanceCardInfo: PayoutParams | undefined;
  SettingsFinanceCard: PayoutParams | undefined;
  SettingsFinanceAccount: PayoutParams | undefined;
  SettingsFinancePaypal: PayoutParams | undefined;
  RuSelfemployedForm: PayoutParams | undefined;
  RuSelfemployedTicket: PayoutParams | undefined;
  RuSelfemployedNotifList: undefined;
  RuSelfemployedNotifItem: { id: Id };

  // The shop and its people
  More: undefined;
  Menu: undefined;
  SystemInfo: undefined;
  SettingsAboutShop: undefined;
  SettingsProfile: undefined;
  SettingsStaff: undefined;
  /** Without an id, a new employee. */
  SettingsStaffForm: { id?: Id } | undefined;
  SettingsShopProfile: undefined;
  SettingsScheduleMain: undefined;
  SettingsScheduleTable: undefined;
  SettingsScheduleExclusion: { id: Id; mode: 'edit' } | undefined;

  // Merch
  MerchOrdersList: undefined;
  MerchOrderItem: { id: number };
  MerchItemsList: MerchStepParams | undefined;
  MerchDeliveryAddress: MerchStepParams | undefined;
  MerchDeliveryAddressBel: MerchStepParams | undefined;
  MerchDeliveryDetails: MerchStepParams | undefined;
  MerchDeliveryType: MerchStepParams | undefined;
  MerchOrderFinalize: undefined;
}

export type RouteName = keyof RouteParamsOf;

/** What follows the name when a route is opened: its parameters, which only some routes can do without. */
export type OpenWith<Name extends RouteName> = undefined extends RouteParamsOf[Name]
  ? [params?: RouteParamsOf[Name]]
  : [params: RouteParamsOf[Name]];

/**
 * What a screen finds among its parameters. Each may be missing: a notice may have left it out. Those of a form's header
 * are the form's own, unless the route is opened with some of the same name.
 */
export type FoundParams<Name extends RouteName> = Name extends RouteName
  ? Partial<
      NonNullable<RouteParamsOf[Name]> & Omit<HeaderSubmitParams, keyof NonNullable<RouteParamsOf[Name]>>
    >
  : never;

/** The shown screen as the store keeps it. */
export type LeafRoute =
  | { [Name in RouteName]: { routeName: Name; key?: string; params?: FoundParams<Name> } }[RouteName]
  | { routeName: 'LOADING'; key?: undefined; params?: undefined };
