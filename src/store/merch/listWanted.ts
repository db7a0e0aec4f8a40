import type { OrderForm } from '@/store/merch/types';

const ITEM = /^item (\d+)$/;

/** The items of a form in the order in which they were added, with how much of each is wanted. */
export const listWanted = (form: Partial<OrderForm>): { id: number; quantity: string }[] =>
  Object.entries(form).flatMap(([name, quantity]) => {
    const id = ITEM.exec(name)?.[1];
    return id && quantity ? [{ id: Number(id), quantity: quantity as string }] : [];
  });
