import { fail, ok, type Feature } from '../api';
import { price } from '../countries';
import { findType, groupOf, GROUPS, PIECES } from '../state/productForm';
import { photo } from '../state/products';
import { RENT_FILTERS, rentOffers, type RentOffer } from '../state/rentOffers';
import { addProduct } from './products';

function describeOffer(offer: RentOffer, shopId: number) {
  const { id, typeId, title, description, composition, size, images, videoUrl, rentedBy } = offer;
  return {
    ...{ id, title, description, composition, size, images, videoUrl },
    productId: rentedBy[shopId],
    rented: shopId in rentedBy,
    category: GROUPS.find((group) => group.id === groupOf(typeId))?.name,
    type: findType(typeId)?.name,
  };
}

/** Makes the offer a product of the shop, ready to sell and to change. */
const rentTo = (shopId: number, { typeId, title, cost, description, composition, images }: RentOffer) =>
  addProduct(shopId, {
    type: typeId,
    range_group_id: groupOf(typeId),
    name: title,
    cost: String(price(cost)),
    description,
    consist: composition.map(({ name, count }) => ({ name, quantity: String(count || 1), measure: PIECES })),
    images: images.map(photo),
    rented: true,
    moderation_status: 1,
  });

export const rent: Feature = (api) => {
  api.post('main', 'distribution/rent/', ({ user, number }) => {
    const filter = number('filter');
    const offset = number('offset');
    const found = rentOffers.filter((offer) => !filter || offer.filter === filter);
    return ok({
      items: found.slice(offset, offset + number('limit')).map((offer) => describeOffer(offer, user.shopId)),
      filters: RENT_FILTERS,
      text: {
        title: 'Items for rent',
        desc: 'Finished cards with photos and texts. You pay 1% of what they sell.',
      },
    });
  });
  api.post('main', 'distribution/rentProduct/', ({ user, number }) => {
    const offer = rentOffers.find(({ id }) => id === number('id'));
    if (!offer) return fail('This offer has ended');
    offer.rentedBy[user.shopId] ??= rentTo(user.shopId, offer).id;
    return ok(describeOffer(offer, user.shopId));
  });
};
