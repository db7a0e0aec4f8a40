import type { ApiAnswer } from '@/core/request/envelope';
import { fetchDirectly } from '@/store/fetchDirectly';
import type { ProductListAnswer, UnheardCreation } from '@/store/products/types';
import type { AppThunk, RootState } from '@/store/types';

async function readNewest(state: RootState) {
  const newestFirst = { page: 1, order_by: 'id', order_direction: 'desc' };
  const answer = await fetchDirectly<ProductListAnswer>(state, 'product/products/', newestFirst);
  if (!answer.data.status) throw new Error('The newest products are unknown');
  return { answer, items: answer.data.result?.items ?? [] };
}

const toAmount = (cost: unknown) => Number(String(cost).trim().replace(',', '.'));

/**
 * To be called right before a product is created: notes how to know it again, should the answer get lost. Nothing waits
 * for that. It resolves with nothing when the server can't be reached.
 */
export const watch =
  ({ name, cost }: Record<string, unknown>): AppThunk<Promise<UnheardCreation | undefined>> =>
  (_dispatch, getState) =>
    readNewest(getState())
      .then(({ items }) => ({
        name: String(name).trim(),
        cost: toAmount(cost),
        newestBefore: Math.max(0, ...items.map(({ id }) => Number(id))),
      }))
      .catch(() => undefined);

/** Finds the product that was created although nobody has heard of it, if there is one. */
export const find =
  (sent: UnheardCreation): AppThunk<Promise<ApiAnswer<number> | undefined>> =>
  async (_dispatch, getState) => {
    const { answer, items } = await readNewest(getState());
    const created = items.find(({ id, name, cost }) =>
      sent.id
        ? Number(id) === sent.id
        : Number(id) > sent.newestBefore && String(name).trim() === sent.name && toAmount(cost) === sent.cost,
    );
    return created && { ...answer, data: { status: 1, result: Number(created.id) } };
  };
