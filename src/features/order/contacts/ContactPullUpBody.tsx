import type { MessageTemplate } from '@/store/ordersNew/orderRequests';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { insist } from '@/core/request/insist';
import { tellFailure } from '@/core/request/tellFailure';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import * as callActions from '@/store/callReason/callActions';
import { getChatItem_APIS } from '@/store/chats/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { tellSeen } from '@/store/net/tellSeen';
import { FAKE_ORDER_TYPE } from '@/store/ordersNew/orderConstants';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { getOrder } from '@/store/ordersNew/selectors';
import { isUserCourier } from '@/store/role/selectors';
import { DotsLoader } from '@/ui/states/DotsLoader';
import type { MaterialIconsName } from '@/ui/theme/iconNames';
import { usePullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { asAsked, colors, hairline, radii, rem, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

import { PEOPLE, type ContactMode } from './people';

interface Props {
  mode: ContactMode;
  orderUID: OrderUID;
  title: string;
  /** The person's number is being fetched. */
  isLoading: boolean;
  templates: MessageTemplate[];
  /** The one that is being looked at. */
  template?: MessageTemplate;
  delay: { isWaiting: boolean; timeLeft: string };
  onSmsSelect: (index: number) => void;
}

export function ContactPullUpBody({ mode, orderUID, title, isLoading, template, ...sms }: Props) {
  const dispatch = useAppDispatch();
  const isTraining = orderUID.type === FAKE_ORDER_TYPE;
  const call = async () => {
    const { error } = await dispatch(insist(callActions.call(PEOPLE[mode].callee, orderUID)));
    if (error) dispatch(tellSeen(() => tellFailure()));
  };
  return (
    <View style={styles.page}>
      <Text kind="h3" role="heading" style={styles.title}>
        {title}
      </Text>
      {template ? (
        <Message text={template.template} />
      ) : (
        <>
          {mode === 'customer' && !isTraining && <ChatRow orderUID={orderUID} disabled={isLoading} />}
          {!isTraining &&
            (isLoading ? (
              <View style={styles.row}>
                <DotsLoader itemLayout={{ backgroundColor: colors.black }} />
              </View>
            ) : (
              <WayRow
                icon="phone"
                title={t('order.call_up')}
                onPress={() => void call()}
                testID="btn_contact_call"
              />
            ))}
          {sms.templates.length > 0 && <Templates {...sms} />}
        </>
      )}
    </View>
  );
}

function ChatRow({ orderUID, disabled }: { orderUID: OrderUID; disabled: boolean }) {
  const { navigate } = useAppNavigation();
  const { hideAll } = usePullUp();
  const chatID = useAppSelector((state) => getOrder(state, orderUID)?.chatID);
  const canOpenChat = useAppSelector(
    (state) => !!chatID && !!getChatItem_APIS(state, chatID) && !isUserCourier(state),
  );
  const open = async () => {
    await hideAll();
    navigate('Chat', { id: chatID, skipListFetch: true });
  };
  return canOpenChat ? (
    <WayRow
      icon="chat"
      title={t('order.contact_chat')}
      disabled={disabled}
      onPress={() => void open()}
      testID="btn_contact_chat"
    />
  ) : null;
}

interface WayProps {
  icon: MaterialIconsName;
  title: string;
  disabled?: boolean;
  onPress: () => void;
  testID: string;
}

const WayRow = ({ icon, title, ...rest }: WayProps) => (
  <Touchable {...rest} feedback="fade" style={[styles.row, rest.disabled && styles.faded]}>
    <View style={styles.disc}>
      <MaterialIcons name={icon} size={rem(1.3) * asAsked} color={colors.white} />
    </View>
    <Text bold>{title}</Text>
  </Touchable>
);

function Templates({ templates, delay, onSmsSelect }: Pick<Props, 'templates' | 'delay' | 'onSmsSelect'>) {
  return (
    <View style={styles.templates}>
      <Text bold>{t('order.contact_modal.sms_subtitle')}</Text>
      {delay.isWaiting && (
        <Text kind="d2" color={colors.quietText}>
          {t('order.contact_modal.sms_timer', { time: delay.timeLeft })}
        </Text>
      )}
      {templates.map(({ id, title }, index) => (
        <Touchable
          key={id}
          feedback="fade"
          disabled={delay.isWaiting}
          onPress={() => onSmsSelect(index)}
          style={[styles.row, delay.isWaiting && styles.faded]}
          testID={`btn_sms_${index}`}
        >
          <Text style={styles.templateTitle}>{title}</Text>
          <MaterialIcons name="chevron-right" size={rem(1.5)} color={colors.mildGray} />
        </Touchable>
      ))}
    </View>
  );
}

/** Whom the message comes from. */
const SENDER = 'Quenvar';

const Message = ({ text }: { text: string }) => (
  <View style={styles.bubble}>
    <View style={styles.sender}>
      <MaterialIcons name="sms" size={rem(1.2)} color={colors.green} />
      <Text bold>{SENDER}</Text>
    </View>
    <Text>{text}</Text>
  </View>
);

const DISC = rem(2.2);

const styles = StyleSheet.create({
  page: { paddingHorizontal: spaces.l },
  title: { marginBottom: spaces.s, paddingRight: spaces.xl },
  row: { minHeight: rem(3), flexDirection: 'row', alignItems: 'center', gap: spaces.m },
  faded: { opacity: 0.5 },
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.green,
  },
  templates: {
    marginTop: spaces.m,
    paddingTop: spaces.l,
    borderTopWidth: hairline,
    borderColor: colors.gray,
  },
  templateTitle: { flex: 1 },
  bubble: {
    alignSelf: 'flex-start',
    gap: spaces.s,
    marginTop: spaces.s,
    padding: spaces.l,
    borderRadius: radii.sheet,
    borderTopLeftRadius: radii.button,
    backgroundColor: colors.ground,
  },
  sender: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
});
