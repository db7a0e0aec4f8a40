import { dayjs } from '@/core/time/dayjs';

/** The day of a notice, as the phone's clock has it. */
export const formatNoticeDate = (createdAt: string): string => {
  const date = dayjs(createdAt);
  return date.isValid() ? date.format('DD.MM.YYYY') : '';
};
