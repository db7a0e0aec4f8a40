/*
 * Makes one fault per row of a table inside the running app and waits until the phone complains of
 * it in the expected words. A row's `draw` is called as the body of a component, so its fault
 * arises while React renders; rows that return null make theirs by a call on the way.
 */
import type { ReactElement } from 'react';

import { expect, test } from './test';

type React = typeof import('react');
type Toolkit = typeof import('react-native');
type Draw = (createElement: React['createElement'], toolkit: Toolkit) => ReactElement | null;

/** What a browser and the type checker let pass, and a phone wouldn't. */
const FAULTS: [name: string, complaint: RegExp, draw: Draw][] = [
  [
    'a text outside of a Text',
    /Text strings must be rendered within a <Text>/,
    (createElement, { View }) => createElement(View, null, 'loose'),
  ],
  [
    'a style that only browsers know',
    /style position: fixed/,
    (createElement, { View }) => createElement(View, { style: { position: 'fixed' } as object }),
  ],
  [
    'a property of a wrong kind',
    /animationType: none or slide or fade expected, got "spin"/,
    (createElement, { Modal }) => createElement(Modal, { animationType: 'spin' as never }),
  ],
  [
    'an argument of a wrong kind',
    /StatusBarManager.setHidden: hidden: Boolean expected, got "yes"/,
    (_, { StatusBar }) => {
      StatusBar.setHidden('yes' as never);
      return null;
    },
  ],
  [
    'a promise that nobody catches',
    /Not caught: Error: not today/,
    () => {
      void Promise.reject(new Error('not today'));
      return null;
    },
  ],
  [
    'a component that is not there',
    /Exception: .*Element type is invalid/,
    (createElement) => createElement(undefined as never),
  ],
];

const REACT = 'node_modules/react/index.js';
const TOOLKIT = 'node_modules/react-native/index.js';

for (const [name, complaint, draw] of FAULTS) {
  test(`the phone complains of ${name}`, async ({ phone }) => {
    phone.wake();
    // Both modules come out of the app's bundle, because the elements must belong to the same
    // React that draws them. The imports above give types only.
    const toolkit = phone.need<Toolkit>(TOOLKIT);
    const { createElement } = phone.need<React>(REACT);
    // The outer function is the provider that the registry asks for, the inner one the component.
    // The name must be registered before `runApplication` looks for it.
    toolkit.AppRegistry.registerComponent('Fault', () => () => draw(createElement, toolkit));
    toolkit.AppRegistry.runApplication('Fault', { rootTag: 12 });
    // Drawing and complaining go on in timers, so the list is asked again and again. It is joined
    // because other complaints may stand beside the expected one.
    await expect.poll(() => phone.complaints.join()).toMatch(complaint);
    phone.end();
    // The fault was meant.
    phone.complaints.length = 0;
  });
}
