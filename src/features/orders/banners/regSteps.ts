import type { RouteName } from '@/core/navigation/routes';
import type { TextKey, TextNameIn } from '@/core/texts/TextKey';

type StepRoute = Extract<
  RouteName,
  'RegistrationMainData' | 'RegistrationFinanceType' | 'ProductsCommon' | 'RegistrationScheduleMain'
>;

export interface RegStep {
  key: string;
  title: TextKey;
  text: TextKey;
  button: TextKey;
  /** Where the step is done; the delivery zone has a sheet over the list instead. */
  route?: StepRoute;
}

type Name = TextNameIn<'empty_reg_steps'>;

const step = (key: string, texts: [title: Name, text: Name, button: Name], route?: StepRoute): RegStep => {
  const [title, text, button] = texts.map((name) => `empty_reg_steps.${name}` as const);
  return { key, title, text, button, route };
};

/** In the order in which the server asks for them. */
export const REG_STEPS = [
  step('mainData', ['mainDataTitle', 'maindatadesc_2', 'btn_fill'], 'RegistrationMainData'),
  step('finance', ['financeTitle', 'financeDesc', 'btn_fill'], 'RegistrationFinanceType'),
  step('products', ['productsTitle', 'productsDesc', 'btn_add'], 'ProductsCommon'),
  step('scheduleWeek', ['timetabletitle', 'timetabledesc', 'btn_set'], 'RegistrationScheduleMain'),
  step('deliveryZones', ['deliveryZones', 'delivery_desc', 'delivery_btn']),
];

const KEYS = [...REG_STEPS.map(({ key }) => key), ''];

/** Whatever comes before the active step is done; an empty one means that all are. */
export const isStepDone = (key: string, active: string) =>
  // A shop with a step that this version doesn't know has surely given its main data.
  KEYS.includes(active) ? KEYS.indexOf(key) < KEYS.indexOf(active) : key === KEYS[0];
