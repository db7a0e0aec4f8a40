import { buildApiAddresses } from '@/core/config/apiAddresses';
import { dayjs } from '@/core/time/dayjs';
import { envConfig } from '@/core/config/envConfig';
import { t } from '@/core/texts/i18n';
import { FAKE_ORDER_TYPE, SERVER_STATUS } from '@/store/ordersNew/orderConstants';
import type { RawOrder } from '@/store/ordersNew/orderTypes';

const SERVER_TIME = 'YYYY-MM-DD HH:mm:ss';

let order: RawOrder | undefined;

/** An order to learn on, in the server's form. It is answered from here and never sent. */
export const getFakeOrder = () => (order ??= createFakeOrder());

function createFakeOrder(): RawOrder {
  const now = dayjs();
  const picture = `${buildApiAddresses(envConfig.API).HOST}images/appshop/imitation/bouquet.jpg`;
  const phone = '+131154322437';
  return {
    accepted_by: '',
    address_geocode: '',
    chat_id: '',
    flowphoto: '',
    flowphoto_prev: '',
    info: '',
    shop_comment: '',
    address: t('fake_order.full_address'),
    anonim: true,
    bouquet_type: 'normal',
    city_name: t('fake_order.city'),
    courier_left: true,
    custname: t('fake_order.sender'),
    customer_rating: '0.0',
    custphone: phone,
    phone,
    deliverytype: 1,
    dt: String(now.unix()),
    dt_from: now.add(3, 'hour').format(SERVER_TIME),
    dt_to: now.add(210, 'minute').format(SERVER_TIME),
    dt_offset: now.utcOffset(),
    dt_type: 1,
    firstname: t('fake_order.recipient'),
    flowphoto_prev_skipped: false,
    hasDispute: false,
    hasUserReview: false,
    is_near_button: false,
    make_photo: false,
    not_on_time: false,
    refused_to_take_photo: false,
    risk_of_delay: false,
    sms_sent: false,
    id: 113311,
    message: t('fake_order.postcard'),
    order_items: [{ product: 1, cnt: 1 }],
    paytype: 'cloudpayments',
    photo: picture,
    plain_address: t('fake_order.address'),
    product: 1,
    products: [
      {
        cnt: 1,
        consist: [
          { flower_id: 0, name: t('fake_order.gerbera'), quantity: 9 },
          { flower_id: 1, name: t('fake_order.iris'), quantity: 6 },
          { flower_id: 2, name: t('fake_order.felt'), quantity: 1 },
          { flower_id: 3, name: t('fake_order.ribbon'), quantity: 1 },
          { flower_id: 2, name: t('fake_order.greens'), quantity: 1 },
        ],
        id: 1,
        name: t('fake_order.flower_name'),
        photo: picture,
        single: false,
        url_full: '',
      },
    ],
    refuse: 0,
    status: SERVER_STATUS.NEW,
    sum: 450,
    sum_formula: {
      formula: '0.8 x (370 + 20) + 10',
      desc: [
        [1, 370, t('fake_order.flower_price')],
        [1, 20, t('fake_order.delivery_price')],
        [1, 10, t('fake_order.postcard_type')],
        [2, 0.8, t('fake_order.quenvar')],
      ],
    },
    sum_income: 312,
    time_to_dt_from: -1196,
    transfer_type: 0,
    type: FAKE_ORDER_TYPE,
  };
}
