import { defineChange } from '@/store/changes/defineChange';
import { readChat } from '@/store/chats/chatActions';
import type { ChatID, DisputeRecord } from '@/store/chats/chatRecords';
import { getChatDispute_APIS } from '@/store/chats/selectors';

import { accept, delivered, refuse, solved } from './disputeActions';

type Decisions = Pick<DisputeRecord, 'shop_agreed' | 'shop_solved' | 'deliver' | 'closed'>;

/** What the shop can do about a dispute, and what its record says then. */
const STEPS = {
  accept: { send: accept, reached: { shop_agreed: '1' } },
  refuse: { send: refuse, reached: { shop_agreed: '2' } },
  solve: { send: solved, reached: { shop_solved: '1' } },
  deliver: { send: delivered, reached: { deliver: '1' } },
} satisfies Record<string, { send: typeof accept; reached: Partial<Decisions> }>;

interface Step {
  chatID: ChatID;
  orderID: ChatID;
  step: keyof typeof STEPS;
}

export const disputeStep = defineChange({
  name: 'dispute step',
  about: ({ chatID }) => chatID,
  read: readChat,
  record: ({ dispute }): Decisions | null | undefined => dispute,
  held: (state, { chatID }) => getChatDispute_APIS(state, chatID),
  wish: ({ step }: Step): Partial<Decisions> => STEPS[step].reached,
  basis: ['closed'],
  send: ({ step, orderID }) => STEPS[step].send(orderID),
});
