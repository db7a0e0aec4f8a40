import { mainDataForm } from '@/features/registration/mainData/mainDataForm';
import { productChange } from '@/features/productForm/save/productChange';
import { insist } from '@/core/request/insist';
import { send } from '@/store/changes/changeActions';
import type { AnyChange } from '@/store/changes/defineChange';
import type { AppStore } from '@/store/createAppStore';
import { requisitesForm, tradeRegisterForm } from '@/store/financeNew/requisitesForms';
import { orderForm } from '@/store/merch/orderForm';
import { orderDelivery } from '@/store/ordersNew/orderChanges';
import { fetchAll as fetchProducts } from '@/store/products/productActions';
import { getNewProductsFormFields } from '@/store/products/selectors';
import type { ProductFields } from '@/store/products/types';
import { exclusionForm, weekForm } from '@/store/schedule/scheduleChanges';
import * as shopAddressActions from '@/store/shop/shopAddressActions';
import { aboutShopForm, shopProfileForm } from '@/store/shop/shopForms';
import { memberForm } from '@/store/staff/memberForm';
import { profileForm } from '@/store/userNew/profileForm';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';
import { peonies } from '@/test/peonies';
import { readRecord } from '@/test/readRecord';

import type { CountryName } from '../../marketplace/countries/Country';
import { phoneOf } from '../../marketplace/phoneOf';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));
// The film player exists only on phones and in browsers.
jest.mock('@/platform/video/VideoSurface', () => ({ VideoSurface: () => null }));

type Fields = Record<string, unknown>;

/** What a phone hands over when these fields were touched in its form. */
type ToSent = (fields: Fields) => unknown;

const about =
  (id?: string | number): ToSent =>
  (fields) => ({ about: id, fields });

/** What the marketplace says of the fields of a bouquet, until one is saved. */
let infos: ProductFields = {};

const ofProduct: ToSent = (fields) => peonies.change(infos, fields);

const ofOrder: ToSent = (delivery) => ({ orderUID: { id: 50412, type: 'crm' }, delivery });

const MORNING = [{ from: 540, to: 720 }];

/** A form, what a colleague changes in it, and what is changed here. */
const FORMS: [string, CountryName, AnyChange, ToSent, theirs: Fields, ours: Fields][] = [
  ['the week', 'Spain', weekForm, about(), { 6: null }, { 0: MORNING }],
  ['an exception', 'Spain', exclusionForm, about(34), { times: MORNING }, { reason: 'Fair' }],
  [
    'requisites',
    'Spain',
    requisitesForm,
    about('1'),
    { iban: 'ES9121000418450200051332' },
    { face: 'Ada Vidal' },
  ],
  [
    'a trade register entry',
    'Belarus',
    tradeRegisterForm,
    about(),
    { trade_number: '12' },
    { trade_date: '01.02.2020' },
  ],
  [
    'a packaging order',
    'Spain',
    orderForm,
    about(318),
    { recipient_name: 'Leo', 'item 11': '3' },
    { comment: 'Ring once' },
  ],
  ['about the shop', 'Spain', aboutShopForm, about(), { phone: '34600111222' }, { name: 'Rosa' }],
  ['the shop’s profile', 'Spain', shopProfileForm, about(), { name: 'Rosa' }, { phone: '34600111222' }],
  ['the main data', 'Spain', mainDataForm, about(), { name: 'Rosa' }, { hasPickup: true }],
  [
    'the own profile',
    'Spain',
    profileForm,
    about(),
    { name: 'Ada' },
    { photo: { path: 'file:///a.jpg', mime: 'image/jpeg' } },
  ],
  ['an employee', 'Spain', memberForm, about(103), {}, { role: 7 }],
  [
    'an order’s delivery',
    'Spain',
    orderDelivery,
    ofOrder,
    { shopComment: 'Blue door' },
    { customerComment: 'With a card' },
  ],
  ['an item', 'Spain', productChange, ofProduct, { name: 'White peonies' }, { cost: '31' }],
];

beforeAll(marketplace.start);
afterAll(marketplace.stop);

async function openPhone(place: CountryName) {
  const phone = await openShop(phoneOf('director', place));
  await phone.dispatch(shopAddressActions.fetch());
  await phone.dispatch(fetchProducts());
  await phone.dispatch(insist(peonies.open()));
  infos = getNewProductsFormFields(phone.getState());
  return phone;
}

test.each(FORMS)(
  'two phones change %s: each only what was touched there',
  async (_name, place, form, toSent, theirs, ours) => {
    jest.spyOn(console, 'log').mockImplementation(() => undefined);
    await marketplace.control({ reset: true });
    const colleague = await openPhone(place);
    const phone = await openPhone(place);
    const read = async () => (await readRecord(phone, form, toSent({})))!;
    const save = async (who: AppStore, fields: Fields) =>
      expect(await who.dispatch(send(form, toSent(fields)))).toMatchObject({ status: 'done' });
    const before = await read();

    await save(colleague, theirs);
    await save(phone, ours);
    // A new photo gets an address of its own.
    const { photo: _photo, ...shown } = ours;
    expect(await read()).toMatchObject({ ...theirs, ...shown });

    // In the very same field the last word stands.
    const former = Object.fromEntries(Object.keys(theirs).map((name) => [name, before[name]]));
    await save(phone, former);
    expect(await read()).toMatchObject(former);
  },
);
