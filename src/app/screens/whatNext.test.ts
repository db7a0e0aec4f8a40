import { whatNext, type StartFacts, type StartStep } from '@/app/screens/whatNext';

const READY = { isStoreReady: true, hasSettings: true };
const CHECKED = { ...READY, hasChecked: true };

test.each<[string, Partial<StartFacts>, StartStep]>([
  ['nothing is there yet', {}, 'wait'],
  ['the settings came before the store', { hasSettings: true }, 'wait'],
  ['the store came before the settings', { isStoreReady: true, isLoggedIn: true }, 'wait'],
  ['the second of the two has come', READY, 'check'],
  ['the last session still counts', { ...READY, isLoggedIn: true }, 'check'],
  ['the offline page is checking just now', { ...READY, isFetching: true }, 'wait'],
  ['the check is under way', { ...CHECKED, isFetching: true }, 'wait'],
  ['the session holds', { ...CHECKED, isLoggedIn: true }, 'enter'],
  ['there is none', CHECKED, 'start'],
  [
    'new settings are asked for after the check',
    { ...CHECKED, hasSettings: false, isLoggedIn: true },
    'wait',
  ],
])('%s', (_, facts, step) => {
  const none = {
    isStoreReady: false,
    hasSettings: false,
    isFetching: false,
    hasChecked: false,
    isLoggedIn: false,
  };
  expect(whatNext({ ...none, ...facts })).toBe(step);
});
