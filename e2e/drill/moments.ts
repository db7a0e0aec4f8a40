import type { Locator, Page } from '@playwright/test';

import { login, type Role } from '../journey';
import { openOrder } from '../orderScreen';
import { chooseType, openMethods } from '../payoutMethods';

interface Moment {
  name: string;
  /** The requests that it sends, each of which goes wrong once. */
  endpoints: string[];
  /** Leads up to the moment, while all is well. */
  arrive?: (page: Page) => Promise<unknown>;
  /** The step that sends the requests. */
  open: (page: Page) => Promise<unknown>;
  /** It opens no screen of its own, so the way back leads further than to where it began. */
  isInPlace?: boolean;
  /** What is on screen when all is well. */
  shows: (page: Page) => Locator;
}

const enter = (role?: Role) => async (page: Page) => {
  await login(page, role);
  await page.getByTestId('order_row_0').waitFor();
};

async function openProducts(page: Page) {
  await enter()(page);
  await page.getByTestId('tab_ProductsCommon').click();
  await page.getByTestId('product_row_0').waitFor();
}

const openMenu = async (page: Page) => {
  await enter()(page);
  await page.getByTestId('tab_More').click();
};

/** To the first page of the progress section, and from there to another one. */
const enterProgress = (tile?: string) => async (page: Page) => {
  await enter()(page);
  await page.getByTestId('tab_Progress').click();
  await page.getByTestId('progress_ProgressRating').waitFor();
  // Its figures come by a request of their own.
  await page.getByTestId('progress_yesterday').getByText('%').waitFor();
  if (tile) await page.getByTestId(tile).click();
};

/** A page of the progress section that is opened by its tile. */
const progressPage = (name: string, endpoint: string, tile: string, shown: string): Moment => ({
  name,
  endpoints: [endpoint],
  arrive: enterProgress(),
  open: (page) => page.getByTestId(tile).click(),
  shows: (page) => page.getByText(shown),
});

async function openTypes(page: Page) {
  await openProducts(page);
  await page.getByTestId('btn_products_create').click();
  await page.getByTestId('product_group_1').click();
}

/** To what the shop has ordered from the marketplace. */
async function openMerch(page: Page) {
  await openMenu(page);
  await page.getByTestId('card_merch').click();
  await page.getByTestId('merch_order_317').waitFor();
}

const openHours = async (page: Page) => {
  await openMenu(page);
  await page.getByTestId('menu_schedule').click();
  await page.getByTestId('btn_schedule_edit').waitFor();
};

/** Every way to a screen that loads something. A new screen adds its own. */
export const moments: Moment[] = [
  {
    name: 'a start',
    endpoints: ['setting/init/', 'manager/checkAccess/', 'order/', 'shop/'],
    open: (page) => login(page),
    // A session that the server refuses has to be opened anew.
    shows: (page) => page.getByTestId('order_row_0').or(page.getByTestId('btn_start_login')),
  },
  {
    name: 'a start of a courier',
    endpoints: ['order/'],
    open: (page) => login(page, 'courier'),
    shows: (page) => page.getByTestId('order_row_0'),
  },
  {
    name: 'the orders of another day',
    isInPlace: true,
    endpoints: ['order/'],
    arrive: enter(),
    open: (page) => page.getByTestId('btn_orders_day_2').click(),
    shows: (page) => page.getByTestId('order_row_0').filter({ hasText: 'Tomorrow' }),
  },
  {
    name: 'an order',
    endpoints: ['order/details/', 'order/deliveryIntervals/'],
    arrive: enter(),
    open: (page) => openOrder(page, 50412),
    shows: (page) => page.getByRole('heading', { name: 'Accepted', exact: true }),
  },
  {
    name: 'the progress section',
    endpoints: ['progress/', 'progress/statsPerDay/'],
    arrive: enter(),
    open: (page) => page.getByTestId('tab_Progress').click(),
    shows: (page) => page.getByTestId('news_0'),
  },
  {
    name: 'the sales of a week',
    isInPlace: true,
    endpoints: ['progress/salesStats/'],
    arrive: enterProgress(),
    open: (page) => page.getByTestId('progress_tab_1').click(),
    shows: (page) => page.getByTestId('stats_chart_6'),
  },
  {
    name: 'the reviews of one mark',
    isInPlace: true,
    endpoints: ['progress/ratingFeedback/'],
    arrive: enterProgress('progress_ProgressRating'),
    open: (page) => page.getByTestId('rating_mark_3').click(),
    shows: (page) => page.getByText('two of the roses hung their heads'),
  },
  progressPage('the rating', 'progress/rating/', 'progress_ProgressRating', 'Total reviews: 34'),
  progressPage('yesterday', 'progress/statsPerDay/', 'progress_yesterday', 'Most wanted'),
  progressPage(
    'the rules',
    'progress/rulesAndStandards/',
    'progress_ProgressRulesAndStandards',
    'Accept an order',
  ),
  {
    name: 'the themed categories',
    endpoints: ['shopCategory/list/'],
    arrive: async (page) => {
      await enterProgress('progress_ProgressRulesAndStandards')(page);
      await page.getByText('Standards', { exact: true }).click();
    },
    open: (page) => page.getByText('Edit themed categories').click(),
    shows: (page) => page.getByText('Wedding season'),
  },
  progressPage(
    'fee and bonuses',
    'progress/salesSettings/',
    'progress_ProgressSalesSettings',
    'Your fee is 18%',
  ),
  progressPage(
    'the status programme',
    'progress/superstore/',
    'progress_ProgressVantorel',
    'Photos before delivery',
  ),
  {
    name: 'the requisites',
    endpoints: ['finance/'],
    arrive: (page) => openMethods(page),
    open: (page) =>
      page
        .getByLabel(/^Edit: /)
        .first()
        .click(),
    shows: (page) => page.getByTestId('btn_requisites_save'),
  },
  {
    name: 'the partner programme',
    endpoints: ['progress/opalProgram/'],
    arrive: async (page) => {
      await login(page, 'director', undefined, 'Russia');
      await page.getByTestId('tab_Progress').click();
    },
    open: (page) => page.getByTestId('progress_OpalProgram').click(),
    shows: (page) => page.getByTestId('btn_opal_survey'),
  },
  {
    name: 'the courier of the marketplace on the map',
    endpoints: ['order/deliveryStaticMap/'],
    arrive: async (page) => {
      await enter()(page);
      await openOrder(page, 50390);
    },
    open: (page) => page.getByTestId('btn_courier_position').click(),
    shows: (page) => page.getByTestId('btn_courier_refresh'),
  },
  {
    name: 'the finances',
    isInPlace: true,
    endpoints: ['finance/'],
    arrive: enterProgress(),
    open: (page) => page.getByTestId('progress_tab_2').click(),
    shows: (page) => page.getByTestId('btn_finance_withdraw'),
  },
  {
    name: 'a request to the tax service',
    isInPlace: true,
    endpoints: ['fns/approvePage/', 'fns/checkFnsBindRequest/'],
    arrive: async (page) => {
      await openMethods(page, 'Russia');
      await page.getByTestId('btn_payout_method_add').click();
      await chooseType(page, 'FinanceAccountSE_6');
      await page.getByTestId('input_tax_number').fill('7701 2345 6789');
    },
    open: (page) => page.getByTestId('btn_tax_request').click(),
    shows: (page) => page.getByTestId('btn_tax_status'),
  },
  {
    name: 'the notices of the tax service',
    endpoints: ['fnsNotification/'],
    arrive: (page) => openMethods(page, 'Russia'),
    open: (page) => page.getByTestId('btn_tax_notices').click(),
    // Without a list there are no notices.
    shows: (page) => page.getByTestId('tax_notice_704').or(page.getByText('No notifications yet')),
  },
  {
    name: 'the merch orders',
    endpoints: ['merch/getOrders/'],
    arrive: openMenu,
    open: (page) => page.getByTestId('card_merch').click(),
    shows: (page) => page.getByTestId('merch_order_317'),
  },
  {
    name: 'a merch order',
    endpoints: ['merch/getOrder/', 'merch/getPaymentStatus/'],
    arrive: openMerch,
    open: (page) => page.getByTestId('merch_order_317').click(),
    shows: (page) => page.getByTestId('merch_status'),
  },
  {
    name: 'the merch catalogue',
    endpoints: ['merch/getProducts/'],
    arrive: openMerch,
    open: (page) => page.getByTestId('btn_merch_new').click(),
    shows: (page) => page.getByTestId('merch_item_11'),
  },
  {
    name: 'the opening hours',
    endpoints: ['shop/getScheduleWeek/'],
    arrive: enter(),
    open: async (page) => {
      await page.getByTestId('tab_More').click();
      await page.getByTestId('menu_schedule').click();
    },
    shows: (page) => page.getByTestId('btn_schedule_edit'),
  },
  {
    name: 'the exceptions from the opening hours',
    isInPlace: true,
    endpoints: ['shop/getScheduleExclude/'],
    arrive: openHours,
    open: (page) => page.getByTestId('tab_schedule_exceptions').click(),
    shows: (page) => page.getByTestId('exclusion_34'),
  },
  {
    name: 'the editor of the week',
    endpoints: ['shop/getScheduleWeek/'],
    arrive: openHours,
    open: (page) => page.getByTestId('btn_schedule_edit').click(),
    shows: (page) => page.getByTestId('period_2'),
  },
  {
    name: 'an exception from the opening hours',
    endpoints: ['shop/getScheduleExclude/'],
    arrive: async (page) => {
      await openHours(page);
      await page.getByTestId('tab_schedule_exceptions').click();
      await page.getByTestId('exclusion_34').waitFor();
    },
    open: (page) => page.getByTestId('exclusion_34').click(),
    shows: (page) => page.getByTestId('input_exclusion_reason'),
  },
  {
    name: 'the catalogue',
    endpoints: ['product/products/', 'range/group/'],
    open: async (page) => {
      await enter()(page);
      await page.getByTestId('tab_ProductsCommon').click();
    },
    shows: (page) => page.getByTestId('product_row_0'),
  },
  {
    name: 'items for rent',
    isInPlace: true,
    endpoints: ['distribution/rent/'],
    arrive: openProducts,
    open: async (page) => {
      await page.getByTestId('btn_products_rent').click();
      await page.getByTestId('btn_rent_start').click();
    },
    shows: (page) => page.getByTestId('rent_row_0'),
  },
  {
    name: 'the preview of an item',
    endpoints: ['product/shopProductInfo/', 'range/typeProperties/', 'product/products/'],
    arrive: openProducts,
    open: (page) => page.getByTestId('product_row_0').click(),
    shows: (page) => page.getByText('Anemone – 7 pcs'),
  },
  {
    name: 'the form of an item',
    isInPlace: true,
    endpoints: ['product/canGenerateDescription/'],
    async arrive(page) {
      await openProducts(page);
      await page.getByTestId('btn_products_create').click();
      await page.getByTestId('product_group_2').click();
      await page.getByTestId('product_type_202').click();
    },
    open: (page) => page.getByTestId('btn_photo_skip').click(),
    shows: (page) => page.getByTestId('input_description'),
  },
  {
    name: 'the employees',
    endpoints: ['shop/staff/'],
    arrive: async (page) => {
      await enter()(page);
      await page.getByTestId('tab_More').click();
    },
    open: (page) => page.getByTestId('menu_staff').click(),
    shows: (page) => page.getByTestId('staff_103'),
  },
  {
    name: 'an address of a new shop',
    isInPlace: true,
    endpoints: ['geocoder/autocomplete/', 'geocoder/byKey/'],
    arrive: async (page) => {
      await login(page, 'newDirector');
      await page.getByTestId('btn_reg_step_mainData').click();
      await page.getByTestId('btn_address').click();
    },
    open: async (page) => {
      await page.getByTestId('input_address').fill('carrer de la pau 7');
      const suggestion = page.getByTestId('address_suggestion_0');
      // Without suggestions there is still the map.
      await suggestion.click({ timeout: 4000 }).catch(() => undefined);
    },
    shows: (page) => page.getByTestId(/^btn_(main_data|open_map)$/).filter({ visible: true }),
  },
  {
    name: 'the chats',
    endpoints: ['chat/list/', 'chat/newMessagesCount/'],
    arrive: enter(),
    open: (page) => page.getByTestId('tab_Chats').click(),
    shows: (page) => page.getByTestId('chat_row_1').filter({ hasText: 'Emma' }),
  },
  {
    name: 'a chat',
    endpoints: ['chat/info/'],
    arrive: async (page) => {
      await enter()(page);
      await page.getByTestId('tab_Chats').click();
      await page.getByTestId('chat_row_1').waitFor();
    },
    open: (page) => page.getByTestId('chat_row_1').click(),
    shows: (page) => page.getByTestId('chat_message').filter({ hasText: 'I ordered the peony bouquet' }),
  },
  {
    name: 'the kinds of a new item',
    endpoints: ['range/group/'],
    arrive: openProducts,
    open: (page) => page.getByTestId('btn_products_create').click(),
    shows: (page) => page.getByTestId('product_group_1'),
  },
  {
    name: 'the type of a new item',
    endpoints: ['range/typeProperties/'],
    arrive: openTypes,
    open: (page) => page.getByTestId('product_type_103').click(),
    shows: (page) => page.getByTestId('btn_photo_upload'),
  },
  {
    name: 'the form of a new item',
    isInPlace: true,
    endpoints: ['product/canGenerateDescription/'],
    async arrive(page) {
      await openTypes(page);
      await page.getByTestId('product_type_103').click();
      await page.getByTestId('btn_photo_upload').click();
    },
    open: (page) => page.getByTestId('btn_photo_skip').click(),
    shows: (page) => page.getByTestId('block_NamePrice'),
  },
  {
    name: 'a dispute',
    endpoints: ['chat/info/'],
    arrive: async (page) => {
      await enter()(page);
      await page.getByTestId('tab_Chats').click();
    },
    open: (page) =>
      page
        .getByTestId(/^chat_row_/)
        .filter({ hasText: '50365' })
        .click(),
    shows: (page) => page.getByTestId('dispute_first_message'),
  },
  {
    name: 'the help',
    endpoints: ['faq/index/'],
    arrive: openMenu,
    open: (page) => page.getByTestId('menu_support').click(),
    shows: (page) => page.getByTestId('faq_question_102'),
  },
  {
    name: 'an article',
    endpoints: ['faq/view/'],
    arrive: async (page) => {
      await openMenu(page);
      await page.getByTestId('menu_support').click();
    },
    open: (page) => page.getByTestId('faq_question_102').click(),
    shows: (page) => page.getByRole('heading', { name: 'A flower is missing. May I replace it?' }),
  },
];
