import { SHOP_FETCH, VORLY_SKIP_ORDERS_BANNER } from '@/core/store/actionTypes';
import { vorly } from '@/store/vorly/reducer';

const shopAnswer = (record: unknown) => ({
  type: `${SHOP_FETCH}_FULFILLED`,
  payload: { data: { result: { name: 'Ivy', vorly: record } } },
});

test('the shop says what is shown, only the user closes the banner', () => {
  const shown = vorly(undefined, shopAnswer({ showBannerLink: '1', status: 1 }));
  expect(shown).toEqual({
    link: '',
    showBanner: true,
    showStatus: false,
    status: true,
    skipOrdersBanner: false,
  });
  const closed = vorly(shown, { type: VORLY_SKIP_ORDERS_BANNER });
  expect(vorly(closed, shopAnswer(undefined))).toEqual({
    link: '',
    showBanner: false,
    showStatus: false,
    status: false,
    skipOrdersBanner: true,
  });
});
