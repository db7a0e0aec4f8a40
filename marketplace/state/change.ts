import { agreementOf, type Agreement } from './termsChangesAgreement';
import { shops } from './shops';
import type { Shop } from './Shop';
import { staff } from './staff';
import { taxServiceOf, type TaxService } from './taxService';

/** Brings a user into a state that takes days to come by itself. */
export type Change = {
  user: number;
  name?: string;
  /** Of the user's shop. */
  shop?: Partial<Shop>;
  /** To the changed documents. */
  agreement?: Partial<Agreement>;
  /** What the Russian tax service knows of the shop. */
  taxService?: Partial<TaxService>;
};

export function change({ user: id, name, shop, agreement, taxService }: Change) {
  const user = staff.find((member) => member.id === id);
  if (!user) return;
  if (name !== undefined) user.name = name;
  // A caller in the same process keeps its lists to itself.
  Object.assign(shops[user.shopId], structuredClone(shop));
  Object.assign(agreementOf(user), agreement);
  Object.assign(taxServiceOf(user.shopId), taxService);
}
