import {
  PRODUCTS_ALL_GROUPS_TYPES_FETCH,
  PRODUCTS_CHANGE_STARRED,
  PRODUCTS_CHANGE_STATUS,
  PRODUCTS_DELETE_ITEM,
  PRODUCTS_FETCH_ALL,
  PRODUCTS_GROUPS_TYPES_FETCH,
  PRODUCTS_LIST_CONFIRM_AVAILABILITY,
  PRODUCTS_ONE_PRODUCT_FETCH,
  PRODUCTS_UPDATE_AVAILABILITY,
} from '@/core/store/actionTypes';
import { envConfig } from '@/core/config/envConfig';
import { i18n, t } from '@/core/texts/i18n';
import { encodeForm } from '@/core/request/encodeForm';
import { didSucceed, getFirstError } from '@/core/request/envelope';
import { sendDirect } from '@/core/request/sendDirect';
import type { RequestAction } from '@/core/store/types';
import { dialogs } from '@/platform/dialogs';
import { getAuthID, getAuthToken } from '@/store/auth/selectors';
import { onlyWithId } from '@/store/products/onlyWithId';
import * as productFormActions from '@/store/products/productFormActions';
import { getAllProductGroupsData } from '@/store/products/selectors';
import type {
  GroupsAnswer,
  Id,
  ProductAnswer,
  ProductListAnswer,
  ProductSorting,
} from '@/store/products/types';
import { getAPIConfig } from '@/store/setting/selectors';
import { getShopAddressCity } from '@/store/shop/selectors';
import type { AppThunk } from '@/store/types';

const NEWEST_FIRST: ProductSorting = { biggestFirst: true, type: 'id' };

export const fetchGroupsAndTypes = (): RequestAction<GroupsAnswer> => ({
  type: PRODUCTS_GROUPS_TYPES_FETCH,
  payload: { endpoint: 'range/group/', useAPIS: true, allowMultiple: true },
});

export const fetchAllGroupsAndTypes = (): RequestAction<GroupsAnswer> => ({
  type: PRODUCTS_ALL_GROUPS_TYPES_FETCH,
  payload: { endpoint: 'range/group/?all_groups=true', useAPIS: true, allowMultiple: true },
});

/** The order, search or filters that the list was asked for last. */
let askedSelection = '';

/** Loads a page of the list. A search goes through all products, whatever the filters. */
export const fetchAll =
  (
    page = 1,
    sorting: ProductSorting = NEWEST_FIRST,
    filters: string[] = [],
    search = '',
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    const { isReady } = getAllProductGroupsData(state);
    try {
      if (getShopAddressCity(state)) {
        const selection = encodeForm({
          order_by: sorting.type,
          order_direction: sorting.biggestFirst ? 'desc' : 'asc',
          ...(search ? { search } : !filters.includes('all') && { filters }),
        });
        const session = { m_id: getAuthID(state), token: getAuthToken(state), lang: i18n.language, page };
        askedSelection = selection;
        const request = sendDirect<ProductListAnswer>({
          url:
            `${getAPIConfig(state).URL}product/products/?${encodeForm(session)}&${selection}` +
            `&partner_id=${envConfig.hashConfig.partner_id}`,
          headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
        }).then(
          // An answer to what the user has moved on from must not fill the list of the moment.
          ({ data }) => (selection === askedSelection ? { data, config: {} } : undefined),
          () => undefined,
        );
        await dispatch({ type: PRODUCTS_FETCH_ALL, payload: request, meta: { page } });
      }
      if (!isReady) await dispatch(fetchAllGroupsAndTypes());
    } catch {
      // The list stays as it is.
    }
  };

/** Loads a whole product and then the description of its form. What isn't given is taken from the answer. */
export const fetchOneProductInfo =
  (productId: Id, type?: Id, productType?: Id): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const request: RequestAction<ProductAnswer> = {
      type: PRODUCTS_ONE_PRODUCT_FETCH,
      payload: {
        endpoint: `product/shopProductInfo/?${encodeForm({ product_id: productId })}`,
        allowMultiple: true,
      },
    };
    try {
      const product = (await dispatch(request))?.value?.data.result;
      await dispatch(
        productFormActions.fetchProductsFormGroupsFields(
          type ?? product?.type,
          productType ?? product?.product_type,
          productId,
        ),
      );
    } catch {
      // The screen keeps its loader.
    }
  };

const changeFlag = (
  type: string,
  path: string,
  fields: Record<string, unknown>,
): RequestAction<ProductAnswer> => ({
  type,
  payload: { endpoint: `${path}?${encodeForm(fields)}`, data: encodeForm(fields), allowMultiple: true },
});

/** Shows a product in the catalogue (1) or hides it (0). */
export const changeProductStatus = (productId: Id, status: 0 | 1) =>
  onlyWithId(
    productId,
    changeFlag(PRODUCTS_CHANGE_STATUS, 'product/updatestatus/', { product_id: productId, status }),
  );

/** Stars a product (1) or takes its star away (0). The server refuses a star too many. */
export const changeProductStarred =
  (productId: Id, starred: 0 | 1): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!productId) return;
    const request = changeFlag(PRODUCTS_CHANGE_STARRED, 'product/updateStarred/', {
      product_id: productId,
      starred,
    });
    const outcome = await dispatch(request).catch(() => undefined);
    if (didSucceed(outcome)) return;
    const error = getFirstError({ payload: outcome?.value });
    dialogs.alert(undefined, error?.msg || t('products.fav_error'));
  };

export const updateAvailability = (productId: Id, count: string) =>
  onlyWithId<ProductAnswer>(productId, {
    type: PRODUCTS_UPDATE_AVAILABILITY,
    payload: {
      endpoint: `product/updateAvailabilityCount/?${encodeForm({ id: productId })}`,
      data: encodeForm({ availability_count: count }),
    },
  });

/** Tells the server that the shop has seen the stock of these products. It answers when that was. */
export const confirmListAvailability = (ids: Id[]): RequestAction<Record<string, number>> => ({
  type: PRODUCTS_LIST_CONFIRM_AVAILABILITY,
  payload: { endpoint: 'product/ConfirmAvailability/', data: encodeForm({ ids: JSON.stringify(ids) }) },
});

export const deleteProduct = (productId: Id) =>
  onlyWithId(productId, {
    type: PRODUCTS_DELETE_ITEM,
    payload: { endpoint: 'product/delete/', data: encodeForm({ product_id: productId }) },
  });
