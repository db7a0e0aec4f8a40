import { render, screen } from '@testing-library/react-native';

import type { OrderProduct } from '@/store/ordersNew/orderTypes';

import type { CardText } from './describeCard';
import { OrderCard } from './OrderCard';

const product = (id: number, cnt: number) => ({ id, cnt, photo: `${id}.jpg` }) as unknown as OrderProduct;

const PLAIN: CardText = {
  isNew: false,
  isLate: false,
  isGone: false,
  outcome: 'none',
  status: 'Order accepted',
  icon: 'check',
  color: '#000',
  ink: '#000',
  number: '',
  isMarketplace: false,
  reason: '',
  lead: '',
  dayWord: '',
  day: '5 May',
  time: '',
  address: '',
  florist: '',
  floristPhoto: '',
  courier: '',
  courierPhoto: '',
  hasMarketplaceCourier: false,
  footBefore: '',
  footBold: '',
  footAfter: '',
};

/** All that can be read, from the top to the bottom. */
function read(node: unknown): string[] {
  if (Array.isArray(node)) return node.flatMap(read);
  return typeof node === 'string' ? [node] : read((node as { children?: unknown } | null)?.children ?? []);
}

test.each<[string, Partial<CardText>, OrderProduct[], string[]]>([
  ['little to say', {}, [product(1, 1)], ['Order accepted', '5 May']],
  [
    'everything',
    {
      isLate: true,
      number: '42',
      isMarketplace: true,
      reason: 'No roses',
      lead: 'Deliver:',
      dayWord: 'Today, ',
      time: '10:00 - 12:00',
      address: 'Sorni 14',
      florist: 'Leo',
      courier: 'Alba',
      footBefore: 'until ',
      footBold: '10:30',
      footAfter: ' at most',
    },
    [product(1, 2), product(2, 1), product(3, 1), product(4, 1)],
    [
      '2 pcs',
      '+ 1 item',
      ...['Order accepted', '№ 42', '-', 'M', 'No roses'],
      ...['Order is late', 'Deliver:', 'Today, ', '5 May', '10:00 - 12:00', 'Sorni 14'],
      ...['L', 'A', 'until ', '10:30', ' at most'],
    ],
  ],
])('a card with %s says it', (_case, text, mainProducts, expected) => {
  render(
    <OrderCard
      {...PLAIN}
      {...text}
      uid={'42' as never}
      clientID={0 as never}
      hasUserReview={false}
      mainProducts={mainProducts}
      additionalProducts={[]}
    />,
  );
  const isIcon = (text: string) => /[\ue000-\uf8ff]/.test(text);
  expect(read(screen.toJSON()).filter((text) => !isIcon(text))).toEqual(expected);
});
