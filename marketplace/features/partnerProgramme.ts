import { ok, type Feature } from '../api';
import { HERE } from '../here';

export const partnerProgramme: Feature = (api) => {
  api.post('main', 'progress/opalProgram/', () =>
    ok({
      title: 'One chain, many florists',
      desc:
        'Shops of the chain share their suppliers, their deliveries and one name that customers know. ' +
        'You keep your shop and your bouquets; we bring the roses at wholesale prices.',
      link: `${HERE}/pages/partner-chain`,
      link_survey: `${HERE}/pages/partner-chain-survey`,
    }),
  );
};
