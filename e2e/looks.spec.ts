import type { Page } from '@playwright/test';

import { moments } from './drill/moments';
import { products } from '../marketplace/state/products';
import { findUserByPhone } from '../marketplace/state/users';
import { control, expect, login, PHONES, test } from './journey';
import { findCovered, findPaleTexts, findSmallTargets } from './looks';
import { startAtOrder } from './orderScreen';

// Sizes follow the width of the phone: on the narrowest one all is smallest.
test.use({ viewport: { width: 320, height: 568 } });

async function openMenu(page: Page) {
  await login(page);
  await page.getByTestId('tab_More').click();
}

const NEW = 50413;
const BY_COURIER = 50387;
const IN_WORK = 50412;
const OWN_DELIVERY = 50383;

/** Forms and sheets that load nothing: their way, and the test id of something in them. */
const forms: Record<string, [open: (page: Page) => Promise<unknown>, shows: string]> = {
  'an order that is delivered': [(page) => startAtOrder(page, BY_COURIER), 'link_anotherCourier'],
  'an order whose time is to be asked for': [(page) => startAtOrder(page, NEW), 'btn_order_accept'],
  'a refusal': [
    async (page) => {
      await startAtOrder(page, IN_WORK);
      await page.getByTestId('btn_order_reject').click();
    },
    'refuse_reason_6',
  ],
  'the start of a delivery': [
    async (page) => {
      await startAtOrder(page, OWN_DELIVERY);
      await page.getByTestId('btn_order_delivery_start').click();
      await expect(page.getByTestId('delivery_products_0')).toBeVisible();
      for (const row of await page.getByTestId(/^delivery_products_/).all()) await row.click();
      await page
        .getByTestId(/^delivery_type_/)
        .last()
        .click();
    },
    'btn_delivery_start',
  ],
  'about the shop': [
    async (page) => {
      await openMenu(page);
      await page.getByTestId('menu_about_shop').click();
    },
    'btn_about_save',
  ],
  oneself: [
    async (page) => {
      await openMenu(page);
      await page.getByTestId('btn_menu_profile').click();
    },
    'btn_profile_save',
  ],
  'an employee': [
    async (page) => {
      await openMenu(page);
      await page.getByTestId('menu_staff').click();
      await page.getByTestId('staff_103').click();
    },
    'btn_staff_remove',
  ],
  'the week': [
    async (page) => {
      await openMenu(page);
      await page.getByTestId('menu_schedule').click();
      await page.getByTestId('btn_schedule_edit').click();
    },
    'period_0_day_0',
  ],
  'days out of the ordinary': [
    async (page) => {
      await openMenu(page);
      await page.getByTestId('menu_schedule').click();
      await page.getByTestId('tab_schedule_exceptions').click();
      await page.getByTestId('btn_exclusion_add').click();
      await page.getByTestId('btn_exclusion_dates').click();
    },
    'btn_month_after',
  ],
  'a delivery zone': [
    async (page) => {
      const doneSteps = ['mainData', 'finance', 'products', 'scheduleWeek'] as const;
      control({
        change: { user: findUserByPhone(PHONES.newDirector)!.id, shop: { doneSteps: [...doneSteps] } },
      });
      await login(page, 'newDirector');
      await page.getByTestId('btn_reg_step_deliveryZones').click();
      await page.getByTestId('input_zone_distance').fill('3');
      await page.getByTestId('input_zone_price').fill('4');
      await page.getByTestId('btn_zone_time_2000').click();
      await page.getByTestId('input_zone_start').click();
      // The wheels begin at the hour that it is, and midnight stands for no time.
      await page.getByTestId('wheel_hours').press('ArrowDown');
      await page.getByTestId('btn_time_save').click();
    },
    'btn_zone_save',
  ],
};

for (const moment of moments) {
  test(`${moment.name}: every text can be read, every button hit`, async ({ page }) => {
    await moment.arrive?.(page);
    await moment.open(page);
    await expect(moment.shows(page).first()).toBeVisible();
    await checkLooks(page);
    if (moment.name.includes('form')) expect(await findCovered(page), 'below a button').toEqual([]);
  });
}
for (const [name, [open, shows]] of Object.entries(forms)) {
  test(`${name}: every text can be read, every button hit`, async ({ page }) => {
    await open(page);
    await expect(page.getByTestId(shows)).toBeVisible();
    await checkLooks(page);
    expect(await findCovered(page), 'below a button').toEqual([]);
  });
}

test('a word that is longer than the line breaks', async ({ page }) => {
  const name = 'Donaudampfschifffahrtsgesellschaftskapitänswitwenstrauß';
  for (const product of products) product.name = name;
  await login(page);
  await page.getByTestId('tab_ProductsCommon').click();
  await page
    .getByTestId(/^btn_product_stock/)
    .first()
    .click();
  const { x, width } = (await page.getByTestId('input_stock').boundingBox())!;
  const shown = (await page.getByText(name).last().boundingBox())!;
  expect(shown.x + shown.width).toBeLessThan(x + width + 20);
});

test('a menu stands at the lower edge', async ({ page }) => {
  await openMenu(page);
  await page.getByTestId('btn_menu_profile').click();
  await page.getByTestId('btn_profile_photo').click();
  const distance = async () => {
    const { y, height } = (await page.getByText('Cancel', { exact: true }).locator('..').boundingBox())!;
    return page.viewportSize()!.height - y - height;
  };
  await expect.poll(distance).toBeGreaterThan(0);
  // Time for the focus, and for the spring to come to rest.
  await page.waitForTimeout(500);
  expect(await distance()).toBeLessThan(12);
});

test('a tab that opens moves no other one', async ({ page }) => {
  await login(page);
  await page.getByTestId('tab_Progress').click();
  const place = async () => (await page.getByTestId('progress_tab_2').boundingBox())?.x;
  const before = await place();
  await page.getByTestId('progress_tab_1').click();
  await expect(page.getByTestId('progress_tab_1')).toHaveAttribute('aria-selected', 'true');
  expect(await place()).toBeCloseTo(before!, 0);
});

/** What the blocks of orders' cards hide below their lower edge. */
const findClipped = (page: Page) =>
  page.getByTestId(/^order_row_/).evaluateAll((cards) =>
    cards.flatMap((card) =>
      Array.from(card.querySelectorAll('div'))
        .filter((block) => {
          const { overflowY, webkitLineClamp } = getComputedStyle(block);
          return (
            overflowY === 'hidden' &&
            webkitLineClamp === 'none' &&
            block.scrollHeight > block.clientHeight + 2
          );
        })
        .map((block) => block.textContent),
    ),
  );

test.describe('in a browser that enlarges texts', () => {
  test.use({ isMobile: true });
  for (const percent of [130, 200]) {
    test(`to ${percent}%, an order's card tells when and where to`, async ({ page }) => {
      await page.addInitScript((size) => {
        const enlarge = () =>
          document.documentElement.style.setProperty('text-size-adjust', size, 'important');
        document.addEventListener('readystatechange', enlarge);
      }, `${percent}%`);
      await login(page);
      await page.mouse.move(100, 300);
      const late = page.getByTestId(/^order_row_/).filter({ hasText: '№ 50407' });
      await expect(async () => {
        if (!(await late.isVisible())) await page.mouse.wheel(0, 300);
        await expect(late).toBeVisible({ timeout: 100 });
      }).toPass();
      expect(await findClipped(page)).toEqual([]);
      const time = await late.getByText(/^\d\d:\d\d - /).boundingBox();
      expect(time!.height).toBeGreaterThan(15 * (percent / 100));
    });
  }
});

async function checkLooks(page: Page) {
  // A sheet may still be rising.
  await expect.poll(() => findPaleTexts(page), 'too pale').toEqual([]);
  await expect.poll(() => findSmallTargets(page), 'too small').toEqual([]);
}

test('icons that got lost on their way are asked for again', async ({ page }) => {
  const lost = new Set<string>();
  await page.route('**/*.ttf', (route, request) => {
    if (lost.has(request.url())) return route.continue();
    lost.add(request.url());
    return route.abort();
  });
  await startAtOrder(page, IN_WORK);
  const listLoaded = () =>
    page.evaluate(() => {
      const loaded: string[] = [];
      document.fonts.forEach(({ status, family }) => status === 'loaded' && loaded.push(family));
      return loaded;
    });
  await expect.poll(listLoaded).toEqual(expect.arrayContaining(['FontAwesome', 'MaterialIcons']));
});
