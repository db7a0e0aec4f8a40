import { t } from '@/core/texts/i18n';
import { didSucceed } from '@/core/request/envelope';
import type { RequestAction } from '@/core/store/types';
import { useAppSelector } from '@/store/hooks';
import { isThematicCategoriesUpdating } from '@/store/thematicCategories/selectors';
import { useRequest } from '@/store/useRequest';
import { Input } from '@/ui/fields/Input';
import { Text } from '@/ui/texts/Text';
import { colors } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { isCategoryName } from './isCategoryName';

interface Props {
  uid: string;
  title: string;
  desc: string;
  submitTitle: string;
  name: string;
  onChange: (name: string) => void;
  /** Makes the request that saves the name. */
  save: (name: string) => RequestAction;
  onSaved: () => void;
  onHide?: () => void;
}

/** Asks for a category's name. It closes once the server has taken it: what was typed isn't lost before. */
export function CategoryNamePullUp(props: Props) {
  const { uid, title, desc, submitTitle, name, onChange, save, onSaved, onHide } = props;
  const send = useRequest();
  const pullUp = usePullUp();
  const isUpdating = useAppSelector(isThematicCategoriesUpdating);
  const submit = async () => {
    if (!didSucceed(await send(save(name)))) return;
    await pullUp.hide(uid);
    onSaved();
  };
  return (
    <PullUp.Component
      uid={uid}
      isFilled={isCategoryName(name)}
      isFetching={isUpdating}
      submitTitle={submitTitle}
      submitTestID="btn_category_save"
      onSubmit={() => void submit()}
      onHide={onHide}
    >
      <PullUp.Page title={title}>
        <Text color={colors.quietText}>{desc}</Text>
        <Input
          title={t('thematic_categories.input_title')}
          placeholder={t('thematic_categories.input_placeholder')}
          value={name}
          onChange={onChange}
          testID="input_category"
        />
      </PullUp.Page>
    </PullUp.Component>
  );
}
