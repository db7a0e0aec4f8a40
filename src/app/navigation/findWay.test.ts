import { StackRouter, type ParamListBase, type StackActionType } from '@react-navigation/native';

import { findWay } from '@/app/navigation/findWay';
import type { Route } from '@/app/navigation/routeTable';

const routeNames = ['List', 'Chat', 'Help', 'Form'];
const options = {
  routeNames,
  routeParamList: {} as ParamListBase,
  routeGetIdList: {},
};
const router = StackRouter({});

const table = {
  name: 'root',
  routes: [{ name: 'Main', routes: routeNames.map((name) => ({ name, screen: name })) }, { name: 'NotMain' }],
} as unknown as Route;

type Shown = [name: string, params?: object];

const KEPT = { active: true, onSubmit: jest.fn() };

test.each<[string, Shown[], Shown, Shown[], 'over'?]>([
  ['a screen that is open is gone back to', [['List'], ['Chat', { id: 1 }]], ['List'], [['List']]],
  [
    'it keeps what it has set',
    [['List'], ['Form', { id: 1, ...KEPT }], ['Help']],
    ['Form', { id: 1, mode: 'edit' }],
    [['List'], ['Form', { id: 1, ...KEPT, mode: 'edit' }]],
  ],
  [
    'another subject takes the place of the shown one, with parameters of its own',
    [['List'], ['Chat', { id: 1, title: 'Anna' }]],
    ['Chat', { id: 2 }],
    [['List'], ['Chat', { id: 2 }]],
  ],
  [
    'what lies between stays',
    [['List'], ['Chat', { id: 1, title: 'Anna' }], ['Help']],
    ['Chat', { id: 2 }],
    [['List'], ['Chat', { id: 1, title: 'Anna' }], ['Help'], ['Chat', { id: 2 }]],
  ],
  [
    'of two open ones the right one is found',
    [['List'], ['Chat', { id: 1 }], ['Help'], ['Chat', { id: 2 }]],
    ['Chat', { id: '1' }],
    [['List'], ['Chat', { id: '1' }]],
  ],
  [
    'an order is told by its own id',
    [['List'], ['Chat', { orderUID: { id: 1, type: 'order' } }]],
    ['Chat', { orderUID: { id: 1 } }],
    [['List'], ['Chat', { orderUID: { id: 1 } }]],
  ],
  [
    'over another one, both stay',
    [['List'], ['Chat', { id: 1 }]],
    ['Chat', { id: 2 }],
    [['List'], ['Chat', { id: 1 }], ['Chat', { id: 2 }]],
    'over',
  ],
  [
    'over what was opened from it, it comes once more',
    [['List'], ['Chat', { id: 1 }], ['Form']],
    ['Chat', { id: 1 }],
    [['List'], ['Chat', { id: 1 }], ['Form', undefined], ['Chat', { id: 1 }]],
    'over',
  ],
  [
    'over itself, it stays',
    [['List'], ['Chat', { id: 1 }]],
    ['Chat', { id: 1 }],
    [['List'], ['Chat', { id: 1 }]],
    'over',
  ],
])('%s', (_, open, [name, params], expected, ...[manner]) => {
  const state = router.getRehydratedState(
    { routes: open.map(([each, given]) => ({ name: each, params: given })) },
    options,
  );
  const root = { key: 'root', routes: [{ name: 'Main', state }] };
  const [action, ...more] = findWay(table, root, name, params, manner === 'over');
  expect(more).toEqual([]);
  const next = router.getStateForAction(state, action as StackActionType, options);
  expect(next?.routes.map((route) => [route.name, route.params])).toEqual(
    expected.map(([each, given]) => [each, given]),
  );
});
