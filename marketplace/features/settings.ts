import { ok, type Feature } from '../api';
import { country } from '../countries';
import { HERE, HERE_LIVE } from '../here';

export const settings: Feature = (api) => {
  // No `domain` here: the app would leave this server for it.
  api.open.get('second', 'setting/init/', () =>
    ok({
      cluster: country().cluster,
      country_id: country().id,
      showWALoginButton: true,
      mapProviderId: 'google',
      chats: { websocketUrl: HERE_LIVE },
      offerta_link: `${HERE}/pages/terms-of-service`,
      privacy_link: `${HERE}/pages/personal-data`,
    }),
  );
};
