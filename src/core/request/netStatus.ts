/** Whether the server can be reached. */
export const STATUS = {
  UNKNOWN: 'unknown',
  ONLINE: 'online',
  OFFLINE: 'offline',
} as const;

export type NetStatus = (typeof STATUS)[keyof typeof STATUS];
