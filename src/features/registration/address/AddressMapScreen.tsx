import { useState } from 'react';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { Screen } from '@/ui/screens/Screen';

import { AddressPicker } from './AddressPicker';
import { AddressSearch } from './AddressSearch';

/** Where the shop delivers from: typed, or shown on a map. The caller finds the choice in the store. */
export function AddressMapScreen() {
  const { goBack } = useAppNavigation();
  const [isMap, setMap] = useState(false);
  return (
    <Screen edges={isMap ? NONE : TOP}>
      {isMap ? (
        <AddressPicker
          onBack={() => setMap(false)}
          onSaved={(isValid) => (isValid ? goBack() : setMap(false))}
        />
      ) : (
        <AddressSearch onBack={goBack} onMap={() => setMap(true)} />
      )}
    </Screen>
  );
}

const TOP = ['top'] as const;
const NONE = [] as const;
