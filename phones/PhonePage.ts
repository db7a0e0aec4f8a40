import type { Page } from '@playwright/test';
import { setTimeout as sleep } from 'node:timers/promises';
import vm from 'node:vm';

import type { Phone } from './createPhone';
import { givenTo, within, type NativeView } from './drawing/createRenderer';

type Wanted = string | RegExp;
interface Options {
  name?: Wanted;
  exact?: boolean;
}

const PATIENCE = 20_000;

/** What the web calls the roles that phones name otherwise. */
const ROLES: Record<string, string> = { header: 'heading' };

const isText = ({ kind }: NativeView) => kind === 'RCTRawText';
const textOf = (view: NativeView) =>
  within(view)
    .filter(isText)
    .map(({ props }) => String(props.text))
    .join('');

const labelOf = (view: NativeView) => givenTo(view)['aria-label'] ?? givenTo(view).accessibilityLabel;
const roleOf = (view: NativeView) => {
  const role = String(givenTo(view).role ?? givenTo(view).accessibilityRole);
  return ROLES[role] ?? role;
};

function fits(text: unknown, wanted: Wanted, isExact = false) {
  if (typeof text !== 'string') return false;
  const plain = text.replace(/\s+/g, ' ').trim();
  if (wanted instanceof RegExp) return wanted.test(plain);
  return isExact ? plain === wanted : plain.toLowerCase().includes(wanted.toLowerCase());
}

/** The innermost views with such a text. */
const withText = (views: NativeView[], text: Wanted, isExact?: boolean) =>
  views.filter(
    (view) =>
      !isText(view) &&
      fits(textOf(view), text, isExact) &&
      !view.children.some((child) => !isText(child) && fits(textOf(child), text, isExact)),
  );

type Find = () => NativeView[];

/** Views by what the user knows them by, looked for anew each time. */
class PhoneLocator {
  constructor(
    protected readonly phone: Phone,
    protected readonly find: Find,
  ) {}

  private narrow = (choose: (views: NativeView[]) => NativeView[]) =>
    new PhoneLocator(this.phone, () => choose(this.find()));

  /** Chooses from these and all that the user sees inside them. */
  private below = (choose: (views: NativeView[]) => NativeView[]) =>
    new PhoneLocator(this.phone, () => {
      const inside = new Set(this.find());
      return choose(
        this.phone.views().filter((view) => {
          if (view.parent && inside.has(view.parent)) inside.add(view);
          return inside.has(view);
        }),
      );
    });

  getByTestId = (id: Wanted) =>
    this.below((views) => views.filter(({ props }) => fits(props.testID, id, true)));
  getByText = (text: Wanted, { exact }: Options = {}) => this.below((views) => withText(views, text, exact));
  getByLabel = (label: Wanted, { exact }: Options = {}) =>
    this.below((views) => views.filter((view) => fits(labelOf(view), label, exact)));
  getByRole = (role: string, { name, exact }: Options = {}) =>
    this.below((views) =>
      views.filter(
        (view) => roleOf(view) === role && (!name || fits(labelOf(view) ?? textOf(view), name, exact)),
      ),
    );

  first = () => this.narrow((views) => views.slice(0, 1));
  last = () => this.narrow((views) => views.slice(-1));
  or = (other: PhoneLocator) => new PhoneLocator(this.phone, () => [...this.find(), ...other.find()]);
  filter = ({ hasText }: { hasText?: Wanted }) =>
    this.narrow((views) => views.filter((view) => !hasText || fits(textOf(view), hasText)));

  isVisible = async () => this.find().length > 0;
  innerText = async () => textOf(await this.one());

  waitFor = ({ state = 'visible', timeout }: { state?: string; timeout?: number } = {}) =>
    this.until(`was ${state}`, () => this.find().length > 0 === (state === 'visible'), timeout);

  private async until(what: string, isTrue: () => boolean | Promise<boolean>, timeout = PATIENCE) {
    const end = performance.now() + timeout;
    while (!(await isTrue())) {
      if (performance.now() > end) throw new Error(`It never ${what}. There is: ${this.phone.text()}`);
      await sleep(20);
    }
  }

  /** The one in front, once it is there. */
  private async one() {
    await this.waitFor();
    return this.find().at(-1)!;
  }

  /** Presses the one in front, as soon as it takes presses. */
  click = ({ timeout }: { timeout?: number } = {}) =>
    this.until('took a press', () => this.phone.press(this.find().at(-1)), timeout);

  async fill(text: string) {
    const field = within(await this.one()).find(({ kind }) => kind.includes('TextInput'));
    if (!field) throw new Error('No field to fill');
    this.phone.type(field, text);
  }
}

/**
 * A phone that takes what the journeys say to a page, as far as they and the drill's moments do: the same way through
 * the app is gone in a browser and here.
 */
export class PhonePage extends PhoneLocator {
  private scripts: (() => void)[] = [];

  constructor(phone: Phone) {
    super(phone, phone.views);
  }

  /** A page's scripts find the phone's storage in place of the page's. */
  private run(code: (arg: never) => unknown, arg?: unknown) {
    const { storage } = this.phone.device;
    const surroundings = {
      arg,
      localStorage: {
        getItem: (key: string) => storage.get(key) ?? null,
        setItem: (key: string, value: string) => storage.set(key, value),
      },
      __notices: { tap: ({ data }: { data: object }) => this.phone.tapNotice(data) },
    };
    return vm.runInNewContext(`(${code})(arg)`, surroundings);
  }

  async addInitScript(code: () => unknown, arg?: unknown) {
    this.scripts.push(() => this.run(code, arg));
  }
  evaluate = async (code: () => unknown, arg?: unknown) => this.run(code, arg);
  waitForFunction = this.evaluate;

  async goto() {
    this.scripts.forEach((run) => run());
    this.phone.start();
  }

  static of = (phone: Phone) => new PhonePage(phone) as unknown as Page;
}
