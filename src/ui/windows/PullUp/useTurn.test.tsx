import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { PullUp, usePullUp } from '.';
import type { PullUpValue } from './context';

const { FILIAL, PROMO, FORMULA } = PullUp.UID;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('sheets that open together are shown one after the other, without those closed meanwhile', async () => {
  let pullUp!: PullUpValue;
  const Spy = () => {
    pullUp = usePullUp();
    return null;
  };
  const frame = { x: 0, y: 0, width: 320, height: 568 };
  const insets = { top: 20, left: 0, right: 0, bottom: 0 };
  render(
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <PullUp.Provider>
        <Spy />
        {[FORMULA, PROMO, FILIAL].map((uid) => (
          <PullUp.Component key={uid} uid={uid}>
            <Text>{uid}</Text>
          </PullUp.Component>
        ))}
      </PullUp.Provider>
    </SafeAreaProvider>,
  );
  const shown = () => [FORMULA, PROMO, FILIAL].filter((uid) => screen.queryByText(uid));
  const hide = (uid: string) => act(() => void pullUp.hide(uid));
  const pass = () => act(() => jest.advanceTimersByTimeAsync(600));

  for (const uid of [FILIAL, PROMO, FORMULA]) act(() => pullUp.show(uid));
  expect(shown()).toEqual([FILIAL]);
  hide(PROMO);
  hide(FILIAL);
  await pass();
  expect(shown()).toEqual([FORMULA]);
  hide(FORMULA);
  await pass();
  expect(shown()).toEqual([]);
});
