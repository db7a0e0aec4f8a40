import { t } from '@/core/texts/i18n';
import { links } from '@/platform/links';
import { settings } from '@/platform/settings';
import { TextLink } from '@/ui/buttons/TextLink';

/** The tax service's own page for people who want to work for themselves. */
export const BecomeSelfEmployedLink = () => (
  <TextLink onPress={() => void links.open(settings.selfEmployedPage)} testID="link_become_self_employed">
    {t('profile.requisites.connect_fns.how_banner.link')}
  </TextLink>
);
