import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { tellEnding } from '@/store/changes/changeActions';
import { useSending } from '@/store/changes/useSending';
import type { ChatID } from '@/store/chats/chatRecords';
import { ticketStep } from '@/store/chats/ticketStep';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import type { MaterialIconsName } from '@/ui/theme/iconNames';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { FooterBlock } from '../conversation/FooterBlock';

/** From 1 to 5. */
const FACES: MaterialIconsName[] = [
  'sentiment-very-dissatisfied',
  'sentiment-dissatisfied',
  'sentiment-neutral',
  'sentiment-satisfied',
  'sentiment-very-satisfied',
];

/** The support has answered: the shop grades that, or says that it was no answer. */
export function TicketRatingRow(ticket: { chatID: ChatID; ticketID: ChatID }) {
  const { isBusy, send } = useSending(ticketStep, { about: ticket.ticketID, onEnd: tellEnding });
  const [currentRate, setCurrentRate] = useState(0);
  return (
    <FooterBlock>
      <Text bold centered>
        {t('chat_support_ticket.rate_title')}
      </Text>
      <View role="radiogroup" aria-label={t('chat_support_ticket.rate_title')} style={styles.faces}>
        {FACES.map((icon, index) => {
          const rate = index + 1;
          const isChosen = rate === currentRate;
          return (
            <Touchable
              key={icon}
              role="radio"
              aria-label={String(rate)}
              aria-checked={isChosen}
              feedback="fade"
              onPress={() => setCurrentRate(isChosen ? 0 : rate)}
              style={[styles.face, isChosen && styles.chosen]}
              testID={`btn_ticket_rate_${rate}`}
            >
              <MaterialIcons name={icon} size={rem(1.7)} color={isChosen ? colors.greenText : colors.label} />
            </Touchable>
          );
        })}
      </View>
      {currentRate > 0 && (
        <Button
          title={t('common.done')}
          loading={isBusy}
          onPress={() => void send({ ...ticket, rating: currentRate })}
          testID="btn_ticket_rate"
        />
      )}
      <Button
        kind="text"
        size="S"
        title={t('chat_support_ticket.rate_btn')}
        onPress={() => void send(ticket)}
        testID="btn_ticket_reopen"
      />
    </FooterBlock>
  );
}

const FACE = rem(2.7);

const styles = StyleSheet.create({
  faces: { flexDirection: 'row', justifyContent: 'center', gap: spaces.m },
  face: {
    width: FACE,
    height: FACE,
    borderRadius: FACE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.ground,
  },
  chosen: { backgroundColor: colors.ownMessage },
});
