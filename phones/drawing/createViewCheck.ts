/*
 * Holds what React gives a native view against the component's codegen schema and against the
 * styles that phones take, and passes each mismatch on to `complain`. `props` judges the values
 * that a node is made or changed with, while `style` goes back to the fiber for the style as it
 * was written. Both share one memory of what was already told.
 */
import type { ComponentShape } from '@react-native/codegen/lib/CodegenSchema';

import type { Engine } from '../engine/createEngine';
import { findMismatch } from '../native/findMismatch';
import type { Fiber } from './createRenderer';
import { findStyleFaults } from './findStyleFaults';

interface ViewConfigs {
  get(kind: string): { validAttributes: { style?: object } };
}

const VIEW_CONFIGS = 'node_modules/react-native/Libraries/Renderer/shims/ReactNativeViewConfigRegistry.js';

/** The components from the one that wrote the view outwards. */
function ownersOf({ _debugOwner: owner }: Fiber): string[] {
  if (!owner) return [];
  const { type } = owner;
  const name =
    typeof type === 'object' || typeof type === 'function' ? (type.displayName ?? type.name) : type;
  // A component without a name is left out, but its owners are still followed.
  return [...(name ? [name] : []), ...ownersOf(owner)];
}

/** Complains of what a view is given and a phone makes nothing of, once each. */
export function createViewCheck(
  engine: Engine,
  complain: (text: string) => void,
  components: Record<string, ComponentShape>,
) {
  const known = new Set<string>();
  // The place isn't part of the memory: the same fault in two components is told once, with the
  // place of the first.
  function complainOnce(text: string, place = '') {
    if (!known.has(text)) complain(text + place);
    known.add(text);
  }
  return {
    props(kind: string, props: Record<string, unknown>) {
      // Schemas may lack the prefix: `RCTModalHostView` is also sought as `ModalHostView`. A kind
      // without a schema is not checked.
      const component = components[kind] ?? components[kind.replace(/^RCT/, '')];
      component?.props.forEach(({ name, typeAnnotation }) => {
        const mismatch = props[name] != null && findMismatch(props[name], typeAnnotation, name);
        if (mismatch) complainOnce(`<${kind}> ${mismatch}`);
      });
    },
    style(kind: string, fiber: Fiber) {
      const { style } = fiber.pendingProps;
      if (!style) return;
      // Fetched only when needed, since `need` depends on the `__r` that the bundle sets up.
      const configs = engine.need<ViewConfigs>(VIEW_CONFIGS);
      findStyleFaults(style, configs.get(kind).validAttributes.style).forEach((fault) =>
        complainOnce(`<${kind}> ${fault}`, ` in ${ownersOf(fiber).slice(0, 5).join(' < ')}`),
      );
    },
  };
}
