import { ok, type Feature } from '../api';
import { countries } from '../countries';
import { HERE, HERE_LIVE } from '../here';

export const settings: Feature = (api) => {
  // No `domain` here: the app would leave this server for it.
  api.open.get('second', 'setting/init/', ({ text }) => {
    // Nobody is logged in yet: the phone says where it is.
    const place = countries.find(({ code }) => code === text('countryCode')) ?? countries[0];
    return ok({
      cluster: place.cluster,
      country_id: place.id,
      showWALoginButton: true,
      mapProviderId: 'google',
      chats: { websocketUrl: HERE_LIVE },
      offerta_link: `${HERE}/pages/terms-of-service`,
      privacy_link: `${HERE}/pages/personal-data`,
    });
  });
};
