import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { ContactButton } from '../contacts/ContactButton';
import { listContacts } from '../contacts/listContacts';
import type { OrderViewProps } from '../orderView';
import { DetailsCard } from './DetailsCard';
import { Note } from '@/ui/sections/Note';

/** Who ordered, and who receives the order. */
export function CustomerReceiverBlock({ orderUID, order }: Pick<OrderViewProps, 'orderUID' | 'order'>) {
  const [isCustomerOpen, setCustomerOpen] = useState(false);
  const [isReceiverOpen, setReceiverOpen] = useState(false);
  const { customerName, customerRating, receiverName, receiverIsCustomer } = order;
  const contacts = listContacts(order);
  if (!contacts.length) return null;
  return (
    <DetailsCard>
      {order.customerAnonym && <Note icon="visibility-off" text={t('order.anonym')} />}
      <Person button={<ContactButton mode="customer" orderUID={orderUID} />}>
        <Text
          bold
          numberOfLines={isCustomerOpen ? undefined : 1}
          ellipsizeMode="tail"
          onPress={() => setCustomerOpen(true)}
        >
          {t(receiverIsCustomer ? 'order.sender' : 'order.client_default')}
        </Text>
        {!!customerName && <Text>{customerName}</Text>}
        {!!customerRating && (
          <View style={styles.rating} accessible aria-label={`${customerRating}/5`}>
            <MaterialIcons name="star" size={rem(1.1)} color={colors.orangeMild} />
            <Text>{` ${customerRating}`}</Text>
            <Text kind="d3" color={colors.quietText}>
              /5
            </Text>
          </View>
        )}
      </Person>
      {!receiverIsCustomer && (
        <Person
          button={contacts.includes('receiver') && <ContactButton mode="receiver" orderUID={orderUID} />}
        >
          <Text bold numberOfLines={receiverName ? 1 : 2}>
            {t('order.receiver')}
          </Text>
          {!!receiverName && (
            <Text
              numberOfLines={isReceiverOpen ? undefined : 1}
              ellipsizeMode="tail"
              onPress={() => setReceiverOpen(true)}
            >
              {receiverName}
            </Text>
          )}
        </Person>
      )}
    </DetailsCard>
  );
}

const Person = ({ button, children }: { button: ReactNode; children: ReactNode }) => (
  <View style={styles.person}>
    <View style={styles.texts}>{children}</View>
    {button}
  </View>
);

const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: spaces.m, minHeight: rem(2.6667) },
  texts: { flex: 1 },
  rating: { flexDirection: 'row', alignItems: 'center' },
});
