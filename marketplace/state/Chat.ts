export type Person = {
  id: number;
  type: 'client' | 'manager' | 'admin' | 'bot' | 'ticket';
  name: string;
  photo?: string;
  /** The marketplace's own people and its bot. */
  isFB?: boolean;
};

export type Message = {
  message_id: number;
  type: 'text' | 'image' | 'dispute';
  text: string | { header: string; desc: string }[];
  /** Negated unix seconds. */
  date: number;
  sender_type: Person['type'];
  user: Person;
  /** Disputes only. */
  gallery?: string[];
  gallery_header?: string;
  dispute_text?: string;
  comment?: string;
};

export type Dispute = Record<string, string | number | boolean>;

export type Ticket = {
  ticket_id: number;
  /** "answered": the shop may rate the answer or ask on. */
  status: 'open' | 'answered';
};

export type Chat = {
  id: number;
  shopId: number;
  type: 'shop_client' | 'shops' | 'shop_bots' | 'dispute';
  /** Who answers the shop. */
  partner: Person;
  orders: number[];
  dispute?: Dispute;
  /** How many of the shop's reports the customer of a dispute turns down before being content. */
  doubts: number;
  ticket?: Ticket;
  /** The order is done, so the chat may leave the list. */
  canArchive: boolean;
  isArchived: boolean;
  /** Someone of the shop reads along. */
  isOpen: boolean;
  unread: number;
  /** Newest first, as are the earlier ones, which are handed out by the page. */
  recent: Message[];
  earlier: Message[];
  /** What the partner says next; then it starts again. */
  replies: string[];
};
