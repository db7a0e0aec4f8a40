import { ok, type ApiRequest, type Feature, type Fields } from '../api';
import { shops, type Shop } from '../state/shops';
import { staff, type StaffMember } from '../state/staff';

const LIMIT_STEP = 5;

const describeShop = (shop: Shop) => ({
  name: shop.name,
  name_en: shop.name_en,
  phone: shop.phone,
  url: shop.url,
  email: shop.email,
  is_pickup_delivery: shop.is_pickup_delivery,
  can_rent: true,
  filial: {
    active: shop.branches.find(({ id }) => id === shop.activeBranch),
    items: shop.branches,
  },
  jobs: { shouldShow: false, shouldShowLabel: false, link: '' },
  lite_mode: false,
  banners: { attributes: false, partnersTg: false, druvoBanner: true, qvSchoolBanner: true },
  shouldShowModerCongrModal: shop.shouldShowModerCongrModal,
  reg: {
    activeStep: shop.activeStep,
    zonesSettingsLink: `${shop.url}/zones`,
    zonesInstructionsLink: `${shop.url}/zones/help`,
    zonesMessagePattern: '',
  },
  moderationStatus: shop.moderationStatus,
  is_ticket_enabled: true,
  isOnlyQvDelivery: false,
});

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

function updateShop({ user, body, files, text, number, list }: ApiRequest) {
  const shop = shops[user.shopId];
  for (const field of TEXT_FIELDS) if (field in body) shop[field] = text(field);
  if ('is_pickup_delivery' in body) shop.is_pickup_delivery = number('is_pickup_delivery') ? 1 : 0;
  if ('address' in body) {
    const place = { address: text('address'), lat: number('lat'), lng: number('lng') };
    shop.addresses = [{ id: 1, ...place }];
    shop.city ||= 'Valencia';
  }
  if (files[0]) shop.photo = files[0].url;

  const { name, phone, city, country, photo, currency } = shop;
  const [member] = list('staff').map((entry) => updateStaff(shop.id, entry as Fields));
  return ok({ shop: { name, phone, city, country, photo }, currency, staff: member });
}

export const shop: Feature = (api) => {
  api.post('main', 'shop/', ({ user }) => ok(describeShop(shops[user.shopId])));
  api.post('main', 'shop/update/', updateShop);
  api.get('main', 'shop/address/', ({ user }) => {
    const { city, addresses } = shops[user.shopId];
    return ok({ city: city ? { name: city } : undefined, addresses });
  });
  api.post('main', 'shop/switchFilial/', ({ user, number }) => {
    const found = shops[user.shopId];
    found.activeBranch = number('id');
    return ok(found.branches.find(({ id }) => id === found.activeBranch));
  });
  api.post('main', 'shop/moderate/', ({ user }) => {
    Object.assign(shops[user.shopId], { moderation_requested: true, moderationStatus: 1 });
    return ok();
  });
  api.post('main', 'shop/disableShowModerCongrModal/', ({ user }) => {
    shops[user.shopId].shouldShowModerCongrModal = false;
    return ok();
  });
  api.post('main', 'manager/addLimit/', ({ user }) => {
    const found = shops[user.shopId];
    found.limits += LIMIT_STEP;
    return ok({ value: found.limits });
  });
  api.post('main', 'manager/update/', ({ user, text, files }) => {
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
