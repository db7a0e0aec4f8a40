import type { control } from '../../marketplace/control';

type Plan = Omit<NonNullable<Parameters<typeof control>[0]['next']>, 'endpoint'>;

interface Fault {
  name: string;
  plan: Plan;
  /** The answer says something else, so the usual content need not come. */
  isOtherContent?: boolean;
}

/** What becomes of an answer on its way, or in the server. */
export const faults: Fault[] = [
  { name: 'a broken server', plan: { http: 500 } },
  { name: 'a lost connection', plan: { drop: true } },
  {
    name: 'a page of somebody in between',
    plan: { body: '<html><body>Please log in to the Wi-Fi</body></html>' },
  },
  { name: 'nothing', plan: { body: '' } },
  { name: 'null', plan: { body: null } },
  { name: 'a list', plan: { body: [] } },
  { name: 'a refusal', plan: { refuse: { msg: 'Not now' } } },
  { name: 'a success without a result', plan: { body: { status: 1 } } },
  { name: 'a success without content', plan: { result: {} }, isOtherContent: true },
  { name: 'a late answer', plan: { delay: 2500 } },
  { name: 'hostile texts', plan: { mangle: 'texts' }, isOtherContent: true },
  { name: 'hostile numbers', plan: { mangle: 'numbers' }, isOtherContent: true },
];
