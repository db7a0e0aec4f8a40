import type { RootState } from '@/store/types';

import { getBindingRoute } from './getBindingRoute';

const RUSSIA = 1;
const SPAIN = 87;

const routeFor = (status: string, { hasBan = false, isAsked = true, country = RUSSIA } = {}) =>
  getBindingRoute({
    shop: { country: { id: country } },
    financeNew: { ruSelfemployed: { shouldUseNewFlow: isAsked, fns: { status, hasBan } } },
  } as RootState);

test('a self-employed shop in Russia is bound to the tax service before it is paid', () => {
  expect(routeFor('NOT_REQUESTED')).toBe('RuSelfemployedForm');
  expect(routeFor('IN_PROGRESS')).toBe('RuSelfemployedTicket');
  expect(routeFor('FAILED')).toBe('RuSelfemployedTicket');
  expect(routeFor('COMPLETED')).toBeUndefined();
  expect(routeFor('COMPLETED', { hasBan: true })).toBe('RuSelfemployedForm');
});

test('nobody else has to be', () => {
  expect(routeFor('NOT_REQUESTED', { isAsked: false })).toBeUndefined();
  expect(routeFor('NOT_REQUESTED', { country: SPAIN })).toBeUndefined();
});
