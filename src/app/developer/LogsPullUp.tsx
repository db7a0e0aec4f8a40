import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NetworkLogView } from '@/app/developer/NetworkLogView';
import { getCentrifugeStatus } from '@/store/centrifuge/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { openForOrder } from '@/store/ordersNew/openForOrder';
import { getAPIConfig } from '@/store/setting/selectors';
import * as settingActions from '@/store/setting/settingActions';
import { ButtonKit } from '@/ui/buttons/ButtonKit';
import { Input } from '@/ui/fields/Input';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

const MODES = ['Logs', 'Branch'];
const BRANCH = 1;

const MARKS = { connected: '✅', connecting: '🔄', disconnected: '❌', '': '❌' };

/** The order of the test notice; nobody has to have it. */
const TEST_ORDER = { id: 7445785, type: '' };

interface Props {
  onShowKit: () => void;
}

/** What developers and testers look at: requests, the live channel, a test notice, the branch of the marketplace. */
export function LogsPullUp({ onShowKit }: Props) {
  const dispatch = useAppDispatch();
  const { hideAll } = usePullUp();
  const apiUrl = useAppSelector((state) => getAPIConfig(state).URL);
  const devBranch = useAppSelector((state) => getAPIConfig(state).DEV_BRANCH);
  const status = useAppSelector(getCentrifugeStatus);
  const [mode, setMode] = useState(0);
  const [typed, setTyped] = useState<string>();
  const branch = typed ?? devBranch;

  const onSubmit = async () => {
    if (!branch.trim()) setTyped(undefined);
    else if (branch !== devBranch) await dispatch(settingActions.changeDevBranch(branch));
    hideAll();
  };

  return (
    <PullUp.Component
      uid={PullUp.UID.LOGS}
      fillAll
      showStatic
      submitTitle="Save"
      isFilled={mode === BRANCH}
      onSubmit={onSubmit}
    >
      <View style={styles.page}>
        <Text>{`Chats mode: CENT ${MARKS[status]}`}</Text>
        <ButtonKit.Main
          renderBody={ButtonKit.Text}
          primaryColor={colors.blue}
          title="Send test local push for order"
          onPress={() => openForOrder(TEST_ORDER, 'Logs modal')}
        />
        <ButtonKit.Main
          renderBody={ButtonKit.Text}
          primaryColor={colors.blue}
          title="Show the kit"
          onPress={() => hideAll().then(onShowKit)}
        />
        <View style={styles.modes} role="tablist">
          {MODES.map((title, index) => (
            <ButtonKit.Basis
              key={title}
              width="49%"
              size={ButtonKit.SIZE.XS}
              color={index === mode ? colors.green : colors.light}
              onPress={() => setMode(index)}
            >
              <ButtonKit.Content centered title={title} titleLayout={index === mode && styles.active} />
            </ButtonKit.Basis>
          ))}
        </View>
        {mode === BRANCH ? (
          <>
            <Input title="Set your branch name" value={branch} onChange={setTyped} />
            <Text bold>Current API</Text>
            <Text selectable>{apiUrl}</Text>
          </>
        ) : (
          <NetworkLogView />
        )}
      </View>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: spaces.l, gap: spaces.s },
  modes: { flexDirection: 'row', justifyContent: 'space-between' },
  active: { color: colors.white },
});
