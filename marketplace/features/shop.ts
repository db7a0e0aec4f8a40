import { fail, ok, type ApiRequest, type Feature } from '../api';
import type { Fields } from '../Fields';
import { country } from '../countries';
import { HERE } from '../here';
import { MESSAGES_PER_PAGE } from '../state/chats';
import { supportManagers } from '../state/demoChats';
import { cityOf } from '../state/places';
import { completeStep, moderate, nextStepOf, requestModeration } from '../state/registration';
import { shops } from '../state/shops';
import type { Branch, Shop } from '../state/Shop';
import { DIRECTOR, staff, type StaffMember } from '../state/staff';

const LIMIT_STEP = 5;

const isSameBranch = (shop: Shop) => (branch: Branch) => branch.id === shop.activeBranch;

const groupByCity = (branches: Branch[]) =>
  country()
    .cities.map(({ name }, index) => ({
      cityId: index + 1,
      cityName: name,
      items: branches.filter(({ cityId }) => cityId === index + 1),
    }))
    .filter(({ items }) => items.length > 0);

const describeShop = (shop: Shop) => ({
  name: shop.name,
  name_en: shop.name_en,
  phone: shop.phone,
  url: shop.url,
  email: shop.email,
  is_pickup_delivery: shop.is_pickup_delivery,
  can_rent: true,
  filial: { active: shop.branches.find(isSameBranch(shop)), items: groupByCity(shop.branches) },
  jobs: { shouldShow: true, shouldShowLabel: true, link: `${HERE}/pages/florists-looking-for-work` },
  lite_mode: false,
  banners: { attributes: true, partnersTg: true, druvoBanner: true, qvSchoolBanner: true },
  vorly: {
    status: true,
    showStatus: shop.moderationStatus === 2,
    showBannerLink: shop.moderationStatus === 2,
    appDeepLink: `${HERE}/pages/accounting-for-florists`,
  },
  shouldShowModerCongrModal: shop.shouldShowModerCongrModal,
  reg: {
    activeStep: nextStepOf(shop),
    zonesSettingsLink: `${HERE}/pages/delivery-zones`,
    zonesInstructionsLink: `${HERE}/pages/how-to-set-delivery-zones`,
    zonesMessagePattern: 'Hello! Please help me to set up my delivery zones.',
  },
  moderationStatus: shop.moderationStatus,
  is_ticket_enabled: true,
  misc: { chat: { chat_message_pagination: MESSAGES_PER_PAGE, managers: supportManagers } },
  isOnlyQvDelivery: shop.isOnlyQvDelivery,
});

const describeOpening = ({ ban, selfBan, canUnban }: Shop) => ok({ shop: { ban, selfBan, canUnban } });

const TEXT_FIELDS = ['name', 'name_en', 'phone', 'email'] as const;

function updateStaff(shopId: number, entry: Fields): StaffMember {
  const phone = String(entry.phone);
  const role = Number(entry.role);
  const known = staff.find((member) => member.phone === phone);
  if (known) return Object.assign(known, { role });
  const id = Math.max(...staff.map((member) => member.id)) + 1;
  const member = { id, shopId, name: '', phone, photo: '', role };
  staff.push(member);
  return member;
}

const isEmail = (text: string) => /^\S+@\S+\.\S+$/.test(text);

function updateAddress(shop: Shop, { text, number }: ApiRequest) {
  shop.addresses = [{ id: 0, address: text('address'), lat: number('lat'), lng: number('lng') }];
  shop.city = cityOf(number('city_id')) ?? country().cities[0].name;
  completeStep(shop, 'mainData');
}

const worksElsewhere = (shopId: number, entry: Fields) =>
  staff.some((member) => member.phone === String(entry.phone) && member.shopId !== shopId);

function updateShop(request: ApiRequest) {
  const { user, body, files, text, number, list } = request;
  const shop = shops[user.shopId];
  if (text('email') && !isEmail(text('email'))) {
    return fail('Check the e-mail address', { fields: { email: 'Check the e-mail address' } });
  }
  if (list('staff').some((entry) => worksElsewhere(shop.id, entry as Fields))) {
    return fail('This number works in another shop');
  }
  for (const field of TEXT_FIELDS) if (field in body) shop[field] = text(field);
  if ('phone' in body) shop.phone = text('phone').replace(/\D/g, '');
  if ('is_pickup_delivery' in body) shop.is_pickup_delivery = number('is_pickup_delivery') ? 1 : 0;
  if ('address' in body) updateAddress(shop, request);
  if (files[0]) shop.photo = files[0].url;

  const { name, phone, city, country, photo, currency } = shop;
  const [member] = list('staff').map((entry) => updateStaff(shop.id, entry as Fields));
  return ok({ shop: { name, phone, city, country, photo }, currency, staff: member });
}

export const shop: Feature = (api) => {
  api.post('main', 'shop/', ({ user }) => {
    const found = shops[user.shopId];
    moderate(found);
    return ok(describeShop(found));
  });
  api.post('main', 'shop/update/', updateShop);
  api.get('main', 'shop/address/', ({ user }) => {
    const { city, addresses } = shops[user.shopId];
    return ok({ city: city ? { name: city } : undefined, addresses });
  });
  api.post('main', 'shop/updateDeliveryZone/', ({ user, number }) => {
    if (!number('radius_to') || !number('delivery_cost')) return fail('Give a distance and a fee');
    const found = shops[user.shopId];
    found.deliveryZones.push({
      radius_to: number('radius_to'),
      delivery_cost: number('delivery_cost'),
      delivery_day: number('delivery_day'),
      delivery_time: number('delivery_time'),
      delivery_start_time: number('delivery_start_time'),
    });
    completeStep(found, 'deliveryZones');
    return ok({ zones: found.deliveryZones });
  });
  api.post('main', 'shop/switchFilial/', ({ user, number }) => {
    if (user.role !== DIRECTOR) return fail('Only a director changes the branch');
    const found = shops[user.shopId];
    const branch = found.branches.find(({ id }) => id === number('id'));
    if (!branch) return fail('We know no such branch');
    found.activeBranch = branch.id;
    return ok(branch);
  });
  api.post('main', 'shop/moderate/', ({ user }) => {
    requestModeration(shops[user.shopId]);
    return ok();
  });
  api.post('main', 'shop/disableShowModerCongrModal/', ({ user }) => {
    shops[user.shopId].shouldShowModerCongrModal = false;
    return ok();
  });
  api.post('main', 'manager/updateSettings/', ({ user, number }) => {
    const found = shops[user.shopId];
    const isClosed = number('selfBan') === 1;
    Object.assign(found, { ban: isClosed, selfBan: isClosed });
    return describeOpening(found);
  });
  api.post('main', 'manager/addLimit/', ({ user }) => {
    const found = shops[user.shopId];
    found.limits += LIMIT_STEP;
    return ok({ value: found.limits });
  });
  api.post('main', 'manager/update/', ({ user, text, files }) => {
    if (!text('name')) return fail('Enter a name', { fields: { name: 'Enter a name' } });
    user.name = text('name');
    if (files[0]) user.photo = files[0].url;
    return ok({ name: user.name, photo: user.photo });
  });
  api.post('main', 'manager/deleteAccount/', () =>
    ok({
      title: 'Request received',
      description: 'We will remove your account within three days',
    }),
  );
};
