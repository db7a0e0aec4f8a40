import { disputeStep } from '@/features/disputes/disputeStep';
import { productChange } from '@/features/productForm/save/productChange';
import { mainDataForm } from '@/features/registration/mainData/mainDataForm';
import { multipart } from '@/platform/http/multipart';
import type { Photo } from '@/platform/photos';
import { getAuthID } from '@/store/auth/selectors';
import type { AnyChange, Change } from '@/store/changes/defineChange';
import { CHATS_APIS_fetchChat } from '@/store/chats/chatActions';
import { photographing, writing } from '@/store/chats/chatChanges';
import { ticketStep } from '@/store/chats/ticketStep';
import { getChatItemLastMessage_APIS } from '@/store/chats/selectors';
import { fetchAll as fetchFinance } from '@/store/financeNew/financeActions';
import { payout } from '@/store/financeNew/payout';
import * as methods from '@/store/financeNew/payoutMethodChanges';
import * as requisites from '@/store/financeNew/requisitesForms';
import { fetchOrders } from '@/store/merch/merchActions';
import { ORDER_STATUS } from '@/store/merch/merchConstants';
import * as merch from '@/store/merch/orderChanges';
import { orderForm } from '@/store/merch/orderForm';
import { limitRaise } from '@/store/ordersLimit/limitRaise';
import * as codes from '@/store/ordersNew/markingCodeChanges';
import { fetchOne } from '@/store/ordersNew/orderActions';
import * as orders from '@/store/ordersNew/orderChanges';
import { orderPhoto } from '@/store/ordersNew/orderPhotoChange';
import { promoCode } from '@/store/ordersNew/promoCode';
import { acceptWithQvDelivery } from '@/store/ordersNew/qvDeliveryActions';
import * as reviews from '@/store/ordersNew/reviewChanges';
import { getOrder } from '@/store/ordersNew/selectors';
import { itemDeletion } from '@/store/products/itemDeletion';
import { newProduct } from '@/store/products/newProduct';
import { readProduct } from '@/store/products/productActions';
import { getNewProductsFormFields } from '@/store/products/selectors';
import { productStep } from '@/store/products/productStep';
import { productVideo } from '@/store/products/productVideo';
import { rental } from '@/store/products/rental';
import { videoDeletion } from '@/store/products/videoDeletion';
import { fetchRentData } from '@/store/products/rentActions';
import { getSalesData } from '@/store/progress/progressActions';
import * as sales from '@/store/progress/salesChanges';
import { fetch as fetchShop } from '@/store/shop/shopActions';
import * as schedule from '@/store/schedule/scheduleChanges';
import { shopClosing } from '@/store/shop/shopClosing';
import * as shopForms from '@/store/shop/shopForms';
import { memberForm } from '@/store/staff/memberForm';
import { memberRemoval } from '@/store/staff/memberRemoval';
import { appointCourier } from '@/store/staff/staffActions';
import { categoryName } from '@/store/thematicCategories/categoryName';
import { categoryRemoval } from '@/store/thematicCategories/categoryRemoval';
import { fetchThematicCategories } from '@/store/thematicCategories/thematicCategoriesActions';
import type { RootState } from '@/store/types';
import { profileForm } from '@/store/userNew/profileForm';
import { peonies } from '@/test/peonies';

import type { CountryName } from '../../marketplace/countries/Country';

type Asked<Sent> = Sent | ((state: RootState) => Sent);

interface Setting {
  /** What its screen has read. */
  open?: unknown;
  place?: CountryName;
  /** A field that the marketplace never shows. */
  hidden?: string;
  /** It says how things shall be, and yet must never be repeated. */
  isOnce?: true;
  /** It goes on from another change, however late. */
  isSequel?: true;
}

/** How a change is tried out. */
export interface Example extends Setting {
  change: AnyChange;
  /** Of the request that gets lost. What reads the record needs another one, or it would be lost and counted too. */
  endpoint: string;
  sent: (state: RootState) => unknown;
  /** Another one of the same matter; without it there is only this one way to go. */
  other?: (state: RootState) => unknown;
}

const asked = (value: unknown) => (typeof value === 'function' ? value : () => value) as Example['sent'];

const example = <Sent>(
  change: Change<Sent>,
  endpoint: string,
  [sent, other]: [sent: Asked<Sent>, other?: Asked<Sent>],
  setting: Setting = {},
): Example => ({ ...setting, change, endpoint, sent: asked(sent), other: other && asked(other) });

/** What a form sends: the touched fields, and what they are of. */
const of = <Fields, About = undefined>(fields: Fields, about?: About) => ({ about: about as About, fields });

const order = (id: number) => ({ id, type: 'crm' });
const [NEW, FOR_COURIERS, IN_WORK, MARKED] = [50415, 50416, 50410, 50409].map(order);
const [DONE, BY_MARKETPLACE, REVIEWED, MISSED] = [50380, 50375, 50377, 50379].map(order);
const EMMA = 11;
const PEONIES = peonies.id;
/** Made to order: it has no stock. */
const UNCOUNTED = 5007;
const [LEO, NINA] = [103, 104];
const DISPUTE = { chatID: 33, orderID: 50357 };
const TICKET = { chatID: 1, ticketID: 7301 };
const PHOTO = { path: 'file:///bouquet.jpg', mime: 'image/jpeg', size: 1, width: 1, height: 1 } as Photo;
const VIDEO = { path: 'file:///film.mp4', mime: 'video/mp4', size: 5 };

const write = (text: string) => (state: RootState) => ({
  ...{ chatID: EMMA, author: getAuthID(state), text },
  after: getChatItemLastMessage_APIS(state, EMMA)?.message_id,
});
const photograph = (state: RootState) => ({ chatID: EMMA, author: getAuthID(state), photo: PHOTO });
const appoint = (courierID: number) => ({
  orderUID: NEW,
  request: appointCourier(NEW, courierID, 'id', false),
  reached: { courierID },
});
const search = { orderUID: FOR_COURIERS, request: acceptWithQvDelivery(FOR_COURIERS, 1, 8, 2, 10, {}) };
const refusal = { orderUID: NEW, reason: 1, comment: '', clientComment: '' };
const offer = (price: string) => ({ orderUID: NEW, price, currency: 'EUR' });
const ask = (sum: string) => ({ orderUID: IN_WORK, sum, currency: 'EUR', comment: '', name: 'Ribbon' });
const comment = (customerComment: string) => ({ orderUID: IN_WORK, delivery: { customerComment } });
const deliverTo = (address: string, city_id = 1) => ({
  orderUID: IN_WORK,
  delivery: { address, details: { is_valid: true, city_id, location: { lat: 39.4, lng: -0.3 } } },
});
const give = (sum: string) => ({ orderUID: DONE, sum, currency: 'EUR' });
const rate = (rating: number) => ({ orderUID: DONE, userID: 1, rating, comment: 'Kind' });
const rateCourier = (rating: number) => ({ orderUID: BY_MARKETPLACE, rating });
const answer = (text: string) => (state: RootState) => ({
  ...{ orderUID: REVIEWED, answer: text },
  reviewID: state.ordersNew.reviews.items[REVIEWED.id][0].id,
});
const scan = (code: string) => (state: RootState) => {
  const [product] = getOrder(state, MARKED)!.mainProducts;
  return { orderUID: MARKED, line: product.order_item_id!, codeID: product.code_nomenclature![0].id!, code };
};
const item = (name: string) => {
  const fields = {
    ...{ name, cost: '40', product_type: '1', range_type_id: '101' },
    consist: '[{"name":"Rose","quantity":"9","measure":3}]',
    'images[0]': '{"file":0,"image_made_by":1}',
  };
  const file = { uri: 'file:///photo.jpg', type: 'image/jpeg', name: '1' };
  const parts = Object.entries(fields).map(([field, value]) => ({ name: field, value }));
  return { data: multipart([...parts, { name: '0', file }]), work: 'new', name, cost: '40' };
};
const openSupport = () => CHATS_APIS_fetchChat(TICKET.chatID, { watchChatDetails: true });
const price = (cost: string) => (state: RootState) =>
  peonies.change(getNewProductsFormFields(state), { cost });
const packaging = (recipient_name: string) => ({
  ...{ delivery_type: 100, recipient_name, recipient_phone: '34600000001', comment: '' },
  ...{ address: { result: 'Carrer de Colom, 7' }, items: [{ merch_product_id: 11, quantity: '1' }] },
});
const free = (reason: string, day = '2099-05-01') => of({ reason, days: { from: day, to: day }, times: [] });

export const EXAMPLES: Example[] = [
  example(sales.commissionChange, 'distribution/updateCommission/', [20, 21], { open: getSalesData() }),
  example(sales.bonusesChange, 'progress/updateBonuses/', [15, 16], { open: getSalesData() }),
  example(sales.ovantiChange, 'progress/updateOvanti/', [false], { open: getSalesData() }),
  example(shopClosing, 'manager/updateSettings/', [true]),
  example(limitRaise, 'manager/addLimit/', [undefined]),
  example(
    productStep,
    'product/updateAvailabilityCount/',
    [
      { productID: PEONIES, count: '33' },
      { productID: PEONIES, count: '34' },
    ],
    { open: readProduct(PEONIES), isOnce: true },
  ),
  example(productStep, 'product/updateAvailabilityCount/', [{ productID: UNCOUNTED, count: '0' }], {
    open: readProduct(UNCOUNTED),
    isOnce: true,
  }),
  example(productStep, 'product/updatestatus/', [{ productID: PEONIES, isShown: false }], {
    open: readProduct(PEONIES),
  }),
  example(itemDeletion, 'product/delete/', [PEONIES], { open: readProduct(PEONIES) }),
  example(rental, 'distribution/rentProduct/', [2], { open: fetchRentData() }),
  example(newProduct, 'product/createRange/', [item('Roses'), item('Tulips')]),
  example(productChange, 'product/updateRange/', [price('31'), price('32')], {
    open: peonies.open(),
    isOnce: true,
  }),
  example(videoDeletion, 'product/deleteVideo/', [PEONIES], { open: readProduct(PEONIES) }),
  example(productVideo, 'product/uploadVideo/', [{ productID: PEONIES, video: VIDEO }], { isSequel: true }),
  example(categoryName, 'shopCategory/create/', [{ name: 'Easter' }, { name: 'Christmas' }]),
  example(categoryRemoval, 'shopCategory/delete/', [1], { open: fetchThematicCategories() }),

  example(orders.orderStep, 'order/appointCourier/', [appoint(LEO), appoint(NINA)], { open: fetchOne(NEW) }),
  example(orders.courierSearch, 'order/updateStatus/', [search], {
    open: fetchOne(FOR_COURIERS),
    isOnce: true,
  }),
  example(orders.orderRefusal, 'order/reject/', [refusal], { open: fetchOne(NEW), isOnce: true }),
  example(orders.missedDeletion, 'order/hideMissed/', [{ orderUID: MISSED }]),
  example(orders.orderOffer, 'order/bid/', [offer('41.50'), offer('42')], { open: fetchOne(NEW) }),
  example(orders.orderInvoice, 'surcharge/add/', [ask('7'), ask('9')]),
  example(orders.delayMessage, 'order/executionDelay/', [{ orderUID: IN_WORK, minutes: 15 }]),
  example(
    orders.arrivalTime,
    'order/updateCourierIncomingTime/',
    // The marketplace offers them from half hour to half hour: at no time of day does the courier come then already.
    [
      { orderUID: FOR_COURIERS, from: '10:05', to: '10:35' },
      { orderUID: FOR_COURIERS, from: '11:05', to: '11:35' },
    ],
    { open: fetchOne(FOR_COURIERS) },
  ),
  example(orders.orderDelivery, 'order/updateTimeAddress/', [comment('With a card'), comment('No card')]),
  example(orders.orderDelivery, 'order/updateTimeAddress/', [deliverTo('Colom, 7'), deliverTo('Colom, 71')]),
  example(orders.orderDelivery, 'order/updateTimeAddress/', [deliverTo('Mar, 7'), deliverTo('Mar, 7', 2)]),
  example(orderPhoto, 'order/uploadPhoto/', [{ orderUID: IN_WORK, photo: PHOTO, madeBy: 1 }]),
  example(promoCode, 'order/sendPromo/', [give('10'), give('11')]),
  example(reviews.customerRating, 'order/userReview/', [rate(5), rate(2)]),
  example(reviews.courierRating, 'review/addQvDelivery/', [rateCourier(5), rateCourier(2)]),
  example(reviews.answerToReview, 'review/answer/', [answer('Thank you '), answer('Thanks')], {
    open: fetchOne(REVIEWED),
  }),
  example(codes.newMarkingCode, 'nomenclature/storeCode/', [scan('A-2'), scan('A-3')], {
    open: fetchOne(MARKED),
  }),
  example(codes.changedMarkingCode, 'nomenclature/updateCode/', [scan('A-2'), scan('A-3')], {
    open: fetchOne(MARKED),
  }),

  example(payout, 'finance/withdraw/', ['100', '200']),
  example(methods.methodChoice, 'finance/changeWithdrawalMethod/', ['card', 'paypal'], {
    open: fetchFinance(),
  }),
  example(methods.paypalEntry, 'finance/addPaypal/', ['a@shop.example', 'b@shop.example']),
  example(
    methods.cardEntry,
    'finance/addCard/',
    [
      { number: '4242424242424242', card_holder: 'OLIVIA MARSH' },
      { number: '5555555555554444', card_holder: 'OLIVIA MARSH' },
    ],
    { hidden: 'holder' },
  ),
  example(methods.bindingWish, 'fns/sendFnsBindRequest/', ['770708389301'], { place: 'Russia' }),
  example(requisites.requisitesForm, 'finance/addLegalInfo/', [
    of({ bank: 'Mine' }, '1'),
    of({ bank: 'Yours' }, '1'),
  ]),
  example(
    requisites.tradeRegisterForm,
    'finance/addShopLegalInfo/',
    [of({ trade_number: '123/4' }), of({ trade_number: '5' })],
    { place: 'Belarus' },
  ),

  example(writing, 'chat/createMessage/', [write('Hello'), write('Good evening')], {
    open: CHATS_APIS_fetchChat(EMMA, { isPreview: false }),
  }),
  example(photographing, 'chat/uploadImage/', [photograph]),
  example(disputeStep, 'dispute/shopDecision/', [
    { ...DISPUTE, step: 'accept' },
    { ...DISPUTE, step: 'refuse' },
  ]),
  example(ticketStep, 'ticket/addRating/', [{ ...TICKET, rating: 5 }], { open: openSupport() }),
  example(ticketStep, 'ticket/reopen/', [TICKET], { open: openSupport() }),
  example(merch.newOrder, 'merch/createOrder/', [packaging('Leo'), packaging('Nina')]),
  example(merch.orderEnd, 'merch/setOrderStatus/', [{ id: 317, status: ORDER_STATUS.CANCELED }], {
    open: fetchOrders(),
  }),
  example(orderForm, 'merch/updateOrder/', [
    of({ recipient_phone: '34 61' }, 317),
    of({ recipient_phone: '34 62' }, 317),
  ]),

  example(schedule.weekForm, 'shop/setScheduleWeek/', [of({ 0: null }), of({ 0: [{ from: 600, to: 900 }] })]),
  example(schedule.exclusionForm, 'shop/createScheduleExclude/', [free('Party'), free('Wedding')]),
  example(schedule.exclusionDeletion, 'shop/deleteScheduleExclude/', [34]),
  example(shopForms.aboutShopForm, 'shop/update/', [of({ phone: '34 61' }), of({ phone: '34 62' })]),
  example(shopForms.shopProfileForm, 'shop/update/', [of({ phone: '34 61' }), of({ phone: '34 62' })]),
  example(mainDataForm, 'shop/update/', [of({ name: 'Fern' }), of({ name: 'Moss' })], { open: fetchShop() }),
  example(memberForm, 'shop/update/', [of({ role: 3 }, NINA), of({ role: 4 }, NINA)]),
  example(memberRemoval, 'shop/removeStaff/', [NINA]),
  example(profileForm, 'manager/update/', [of({ name: 'Olivia' }), of({ name: 'Oskar' })]),
];
