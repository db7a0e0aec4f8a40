import { encodeForm } from '@/core/request/encodeForm';
import { foundSections, helpItem, helpRating, sections } from '@/store/faq/faqRequests';

export const fetchAllToChat = () => sections({ endpoint: 'faq/index/' });

export const onSearchInChat = (text: string) =>
  foundSections({ endpoint: `faq/find/?${encodeForm({ q: text })}`, allowMultiple: true });

export const fetchOneToChat = (id: number | string) =>
  helpItem({ endpoint: `faq/view/?${encodeForm({ id })}` });

/** 1: the item was useful, 2: it was not. */
export const sendRating = (id: number | string, value: 1 | 2) =>
  helpRating({ endpoint: 'faq/setUseful/', data: encodeForm({ value, id }) });
