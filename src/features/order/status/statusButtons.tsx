import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { rem, spaces } from '@/ui/theme/theme';

type Props = Pick<
  ButtonProps,
  'title' | 'subtitle' | 'testID' | 'layout' | 'loading' | 'disabled' | 'onPress' | 'width' | 'titleLayout'
> & { centered?: boolean };

interface HideDesk {
  /** There is no line under the title, so the title stands in the middle. */
  hideDesk?: boolean;
}

/** Two of them share a row. */
const HALF = '48%';

const Submit = ({ centered, ...rest }: Props) => (
  <Button
    width={HALF}
    {...rest}
    kind="light"
    size="S"
    isAligned={!centered}
    layout={[!!rest.subtitle && styles.withSubtitle, rest.layout]}
    subtitleLayout={styles.subtitle}
  />
);

const Cancel = ({ centered, ...rest }: Props) => (
  <Button width={HALF} {...rest} kind="lightOutlined" size="S" isAligned={!centered} />
);

const Accept = ({ hideDesk, centered, ...rest }: Props & HideDesk) => (
  <Submit {...rest} centered={hideDesk || centered} />
);

const Refuse = ({ hideDesk, centered, ...rest }: Omit<Props, 'title'> & HideDesk) => (
  <Cancel {...rest} title={t('card.refuse_btn')} centered={hideDesk || centered} />
);

const Contact = (props: Pick<Props, 'onPress' | 'loading' | 'testID'>) => (
  <Button
    kind="quiet"
    size="S"
    title={t('order.contact_client_btn')}
    titleLayout={styles.contact}
    {...props}
  />
);

/** The buttons on the coloured blocks of an order's states: white for the way ahead, outlined for the other one. */
export const statusButtons = { Submit, Cancel, Accept, Refuse, Contact };

const styles = StyleSheet.create({
  withSubtitle: { paddingVertical: spaces.s },
  subtitle: { color: '#707070', fontSize: rem(0.66), lineHeight: rem(0.9) },
  contact: { fontWeight: 'normal' },
});
