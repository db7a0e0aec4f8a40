import { spaces } from '@/ui/theme/theme';

import { Button, type ButtonProps } from '../Button';

export type SubmitProps = Pick<
  ButtonProps,
  'title' | 'testID' | 'layout' | 'loading' | 'disabled' | 'onPress' | 'width' | 'disabledColor'
>;

/** The green button that sends a form. */
export const Submit = (props: SubmitProps) => <Button {...props} paddingHorizontal={spaces.xl} />;
