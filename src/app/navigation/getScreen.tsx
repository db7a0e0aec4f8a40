import type { ComponentType } from 'react';

import { firstScreens } from '@/app/navigation/firstScreens';
import type { ScreenName } from '@/app/navigation/routeTable';
import { ComingScreen } from '@/app/screens/ComingScreen';
import { useLaterParts } from '@/app/useLaterParts';

type LaterName = Exclude<ScreenName, keyof typeof firstScreens>;

const createLaterScreen = (name: LaterName): ComponentType =>
  function LaterScreen(props) {
    const Screen = useLaterParts({ isWaitedFor: true })?.screens[name]() as ComponentType | undefined;
    return Screen ? <Screen {...props} /> : <ComingScreen />;
  };

/** Made once each: a component made anew would lose its state. */
const created: Partial<Record<LaterName, ComponentType>> = {};

const isFirst = (name: ScreenName): name is keyof typeof firstScreens => name in firstScreens;

/** The component of a screen. One that isn't part of the start shows that it is coming until it has arrived. */
export const getScreen = (name: ScreenName): ComponentType =>
  isFirst(name) ? firstScreens[name]() : (created[name] ??= createLaterScreen(name));
