/** The fixed identities of the app. */
export const appConfig = {
  /** The name under which the native shell starts the root component. */
  indexName: 'QvApp',
  /** Sent as `app` when a session is opened or checked. */
  id: 'shop',
  /** Part of the `User-Agent`. */
  serverName: 'Shop',
  /** Sent as `version` at login. */
  tutorialVersion: '0.1',
} as const;
