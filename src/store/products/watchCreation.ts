import type { ApiAnswer } from '@/core/request/envelope';
import { fetchDirectly } from '@/store/fetchDirectly';
import type { ProductAnswer, ProductListAnswer } from '@/store/products/types';
import type { AppThunk, RootState } from '@/store/types';

/** Finds the product that was created although nobody has heard of it, if there is one. */
export type FindCreated = () => Promise<ApiAnswer<number> | undefined>;

const readNewest = async (state: RootState): Promise<ApiAnswer<ProductListAnswer>> => {
  const newestFirst = { page: 1, order_by: 'id', order_direction: 'desc' };
  const answer = await fetchDirectly<ProductListAnswer>(state, 'product/products/', newestFirst);
  if (!answer.data.status) throw new Error('The newest products are unknown');
  return answer;
};
const itemsOf = ({ data }: ApiAnswer<ProductListAnswer>): ProductAnswer[] => data.result?.items ?? [];

const toAmount = (cost: unknown) => Number(String(cost).trim().replace(',', '.'));

/**
 * To be called right before a product is created: notes which products there are, so that a lost answer doesn't lead to
 * the same product twice. Nothing waits for that.
 */
export const watchCreation =
  ({ name, cost }: Record<string, unknown>): AppThunk<FindCreated> =>
  (_dispatch, getState) => {
    const newestBefore = readNewest(getState())
      .then((answer) => Math.max(0, ...itemsOf(answer).map(({ id }) => Number(id))))
      .catch(() => Infinity);
    return async () => {
      const last = await newestBefore;
      if (last === Infinity) return undefined;
      const answer = await readNewest(getState());
      const created = itemsOf(answer).find(
        (item) =>
          Number(item.id) > last &&
          String(item.name).trim() === String(name).trim() &&
          toAmount(item.cost) === toAmount(cost),
      );
      return created && { ...answer, data: { status: 1, result: Number(created.id) } };
    };
  };
