import { nowInSeconds } from '@/core/time/nowInSeconds';
import { t } from '@/core/texts/i18n';
import { encodeForm } from '@/core/request/encodeForm';
import { didSucceed, getFirstError } from '@/core/request/envelope';
import type { Outcome, RequestPayload } from '@/core/store/types';
import { dialogs } from '@/platform/dialogs';
import { fetchDirectly, fetchPages } from '@/store/fetchDirectly';
import { onlyWithId } from '@/store/products/onlyWithId';
import * as productFormActions from '@/store/products/productFormActions';
import {
  allGroups,
  productRemoval,
  productsPage,
  shopGroups,
  starChange,
  starredProducts,
  stockChange,
  stockConfirmation,
  visibilityChange,
  wholeProduct,
} from '@/store/products/productRequests';
import { getAllProductGroupsData } from '@/store/products/selectors';
import type {
  ChangedProduct,
  Id,
  ProductAnswer,
  ProductListAnswer,
  ProductSorting,
} from '@/store/products/types';
import { getShopAddressCity } from '@/store/shop/selectors';
import type { AppThunk, RootState } from '@/store/types';
import { withNews } from '@/store/withNews';

type Answered<T> = Promise<Outcome<T> | undefined>;

const NEWEST_FIRST: ProductSorting = { biggestFirst: true, type: 'id' };

export const fetchGroupsAndTypes = () =>
  shopGroups({ endpoint: 'range/group/', useAPIS: true, allowMultiple: true });

export const fetchAllGroupsAndTypes = () =>
  allGroups({ endpoint: 'range/group/?all_groups=true', useAPIS: true, allowMultiple: true });

/** A search goes through all products, whatever the filters. */
const describeList = (
  sorting: ProductSorting = NEWEST_FIRST,
  filters: string[] = [],
  search = '',
): Record<string, string | string[]> => ({
  order_by: sorting.type,
  order_direction: sorting.biggestFirst ? 'desc' : 'asc',
  ...(search ? { search } : !filters.includes('all') && { filters }),
});

type ListQuery = Parameters<typeof describeList>;

/** Whether the answer leaves out some of the shop's products. */
const isNarrowed = ([, filters = [], search = '']: ListQuery) =>
  search !== '' || (filters.length > 0 && !filters.includes('all'));

const readPage = (state: RootState, page: number, query: ListQuery) =>
  fetchDirectly<ProductListAnswer>(state, 'product/products/', { page, ...describeList(...query) });

/** Loads a page of the list. A shop without a city has no products yet. The names of all groups follow once. */
export const fetchAll =
  (page = 1, ...query: ListQuery): AppThunk<Answered<ProductListAnswer>> =>
  async (dispatch, getState) => {
    const state = getState();
    const { isReady } = getAllProductGroupsData(state);
    try {
      if (!getShopAddressCity(state)) return undefined;
      return await dispatch(
        productsPage.during(readPage(state, page, query), { page, isNarrowed: isNarrowed(query) }),
      );
    } finally {
      if (!isReady) dispatch(fetchAllGroupsAndTypes()).catch(() => undefined);
    }
  };

/** Reads as many pages of the list anew as are shown, which stay until the answer is there. */
export const renewAll =
  (pages: number, ...query: ListQuery): AppThunk<Answered<ProductListAnswer>> =>
  async (dispatch, getState) => {
    const read = (page: number) => readPage(getState(), page, query);
    return dispatch(productsPage.during(fetchPages(pages, read), { page: 1, isNarrowed: isNarrowed(query) }));
  };

/** Reads which products are starred: the list knows only some of them. */
export const fetchStarred = (): AppThunk<Answered<ProductListAnswer>> => async (dispatch, getState) => {
  const read = (page: number) => readPage(getState(), page, [undefined, ['starred']]);
  const readAll = async () => {
    const first = await read(1);
    const pages = Number(first.data.result?.pages);
    return pages > 1 ? fetchPages(pages, read) : first;
  };
  return dispatch(starredProducts.during(readAll()));
};

/** What the marketplace holds of a product, without the fields of its form. */
export const readProduct = (productID: Id) =>
  wholeProduct(
    { endpoint: `product/shopProductInfo/?${encodeForm({ product_id: productID })}`, allowMultiple: true },
    { productID },
  );

/** Loads a whole product and then the description of its form. What isn't given is taken from the answer. */
export const fetchOneProductInfo =
  (productId: Id, type?: Id, productType?: Id): AppThunk<Answered<ProductAnswer>> =>
  async (dispatch) => {
    const outcome = await dispatch(readProduct(productId));
    if (!didSucceed(outcome)) return outcome;
    const product = outcome?.value?.data.result;
    const form = await dispatch(
      productFormActions.fetchProductsFormGroupsFields(
        type ?? product?.type,
        productType ?? product?.product_type,
        productId,
      ),
    );
    // Without its form the product hasn't come whole.
    const isFormMissing = form && !form.isOutdated && !didSucceed(form);
    return isFormMissing ? (form as Outcome<never>) : outcome;
  };

const flag = (path: string, fields: Record<string, unknown>): RequestPayload => ({
  endpoint: `${path}?${encodeForm(fields)}`,
  data: encodeForm(fields),
  allowMultiple: true,
});

/** Shows a product in the catalogue (1) or hides it (0). */
export const changeProductStatus = (productId: Id, status: 0 | 1) =>
  onlyWithId(productId, visibilityChange(flag('product/updatestatus/', { product_id: productId, status })));

/** Stars a product (1) or takes its star away (0). The server refuses a star too many, which is told here. */
export const changeProductStarred =
  (productId: Id, starred: 0 | 1): AppThunk<Answered<ChangedProduct>> =>
  async (dispatch) => {
    if (!productId) return undefined;
    const star = starChange(flag('product/updateStarred/', { product_id: productId, starred }));
    const outcome = await dispatch(withNews(star, readProduct(productId)));
    if (!didSucceed(outcome)) {
      dialogs.alert(undefined, getFirstError({ payload: outcome?.value })?.msg || t('products.fav_error'));
    }
    return outcome;
  };

export const updateAvailability = (productId: Id, count: string) =>
  onlyWithId(
    productId,
    stockChange({
      endpoint: `product/updateAvailabilityCount/?${encodeForm({ id: productId })}`,
      data: encodeForm({ availability_count: count }),
    }),
  );

/** Tells the server that the shop has seen the stock of these products. */
export const confirmListAvailability = (ids: Id[]) =>
  stockConfirmation(
    { endpoint: 'product/ConfirmAvailability/', data: encodeForm({ ids: JSON.stringify(ids) }) },
    { ids, at: nowInSeconds() },
  );

export const deleteProduct = (productId: Id) =>
  productRemoval(
    { endpoint: 'product/delete/', data: encodeForm({ product_id: productId }) },
    { productID: productId },
  );
