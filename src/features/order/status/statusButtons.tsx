import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import { ButtonKit } from '@/ui/buttons/ButtonKit';
import type { BasisProps } from '@/ui/buttons/ButtonKit/Basis';
import type { ContentProps } from '@/ui/buttons/ButtonKit/Content';
import { colors, rem } from '@/ui/theme/theme';

type FrameProps = Pick<BasisProps, 'testID' | 'layout' | 'loading' | 'disabled' | 'onPress' | 'width'>;

interface CancelProps extends FrameProps, Pick<ContentProps, 'title' | 'subtitle' | 'centered'> {}

interface SubmitProps extends CancelProps, Pick<ContentProps, 'titleLayout' | 'numberOfTitleLines'> {}

interface HideDesk {
  /** There is no line under the title, so the title stands in the middle. */
  hideDesk?: boolean;
}

/** Two of them share a row, where a long title breaks before it is cut. */
const HALF = '48%';
const LINES = 2;

function Submit(props: SubmitProps) {
  const { title, subtitle, centered, titleLayout, numberOfTitleLines = LINES, ...frame } = props;
  return (
    <ButtonKit.Basis width={HALF} {...frame} color={colors.white} size={ButtonKit.SIZE.S}>
      <ButtonKit.Content
        title={title}
        subtitle={subtitle}
        centered={centered}
        titleLayout={[styles.dark, titleLayout]}
        subtitleLayout={styles.subtitle}
        numberOfTitleLines={numberOfTitleLines}
      />
    </ButtonKit.Basis>
  );
}

function Cancel({ title, subtitle, centered, ...frame }: CancelProps) {
  return (
    <ButtonKit.Basis
      width={HALF}
      {...frame}
      outline
      color={colors.white}
      loaderColor={colors.white}
      size={ButtonKit.SIZE.S}
    >
      <ButtonKit.Content
        title={title}
        subtitle={subtitle}
        centered={centered}
        titleLayout={styles.white}
        subtitleLayout={styles.white}
        numberOfTitleLines={LINES}
      />
    </ButtonKit.Basis>
  );
}

const Accept = ({ hideDesk, centered, ...rest }: SubmitProps & HideDesk) => (
  <Submit {...rest} centered={hideDesk || centered} />
);

const Refuse = ({ hideDesk, centered, ...rest }: Omit<CancelProps, 'title'> & HideDesk) => (
  <Cancel {...rest} title={t('card.refuse_btn')} centered={hideDesk || centered} />
);

const Contact = (props: Pick<FrameProps, 'onPress' | 'loading' | 'testID'>) => (
  <ButtonKit.Main
    renderBody={ButtonKit.Outline}
    title={t('order.contact_client_btn')}
    height={ButtonKit.HEIGHT.S}
    primaryColor="#d5d5d5"
    fontColor={colors.black}
    fontSize={rem(0.8667)}
    padding={rem(1)}
    {...props}
  />
);

/** The buttons on the coloured blocks of an order's states: white for the way ahead, outlined for the other one. */
export const statusButtons = { Submit, Cancel, Accept, Refuse, Contact };

const styles = StyleSheet.create({
  dark: { color: colors.black },
  white: { color: colors.white },
  subtitle: { color: '#707070', fontSize: rem(0.66) },
});
