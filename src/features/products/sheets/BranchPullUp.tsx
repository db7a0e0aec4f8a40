import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getShopFilialData } from '@/store/shop/selectors';
import * as shopActions from '@/store/shop/shopActions';
import { useRequest } from '@/store/useRequest';
import { openBranch } from '@/store/workplace/openBranch';
import { Touchable } from '@/ui/buttons/Touchable';
import { SelectMark } from '@/ui/fields/SelectMark';
import { Spinner } from '@/ui/states/Spinner';
import { Text } from '@/ui/texts/Text';
import { sizes, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { BranchMark } from '../header/BranchMark';

const { FILIAL } = PullUp.UID;

/** Goes on with another branch of the shop: the session begins anew there. */
export function BranchPullUp() {
  const dispatch = useAppDispatch();
  const send = useRequest();
  const pullUp = usePullUp();
  const branches = useAppSelector(getShopFilialData);
  const [chosen, setChosen] = useState<number>();
  const marked = chosen ?? branches?.active.id;

  const isOpen = pullUp.isVisible(FILIAL);
  useEffect(() => {
    // The branches may have changed since the app was opened.
    if (isOpen) dispatch(shopActions.fetch());
  }, [dispatch, isOpen]);

  const choose = async (id: number | undefined) => {
    if (!id || chosen || id === marked) return;
    setChosen(id);
    await send(shopActions.switchFilial(id));
    await pullUp.hide(FILIAL);
    dispatch(openBranch());
  };

  if (!branches?.active.id) return null;
  return (
    <PullUp.Component fillAll uid={FILIAL}>
      <PullUp.Page title={t('shop.choose_branch')}>
        {branches.items.map(({ cityId, cityName, items }) => (
          <View key={cityId} role="radiogroup" aria-label={cityName}>
            <Text bold>{cityName}</Text>
            {items.map((branch) => (
              <Touchable
                key={branch.id}
                role="radio"
                aria-checked={branch.id === marked}
                aria-label={branch.fullAddress}
                feedback="fade"
                onPress={() => void choose(branch.id)}
                style={styles.branch}
                testID={`btn_branch_${branch.id}`}
              >
                <Text style={styles.address}>{branch.fullAddress}</Text>
                <BranchMark branch={branch} />
                {branch.id === chosen ? <Spinner /> : <SelectMark isOn={branch.id === marked} />}
              </Touchable>
            ))}
          </View>
        ))}
      </PullUp.Page>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  branch: { minHeight: sizes.touch, flexDirection: 'row', alignItems: 'center', gap: spaces.m },
  address: { flex: 1 },
});
