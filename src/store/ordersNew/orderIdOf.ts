import type { AppAction } from '@/core/store/types';
import type { OrderUID } from '@/store/ordersNew/orderTypes';

/** The order that an answer is about, by what its request was given. */
export const orderIdOf = ({ meta }: AppAction) => (meta?.orderUID as OrderUID | undefined)?.id;
