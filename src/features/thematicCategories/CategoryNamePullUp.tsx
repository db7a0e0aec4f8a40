import { t } from '@/core/texts/i18n';
import { tellEnding } from '@/store/changes/changeActions';
import { useSending } from '@/store/changes/useSending';
import { categoryName } from '@/store/thematicCategories/categoryName';
import { Input } from '@/ui/fields/Input';
import { Text } from '@/ui/texts/Text';
import { colors } from '@/ui/theme/theme';
import { PullUp } from '@/ui/windows/PullUp';

import { isCategoryName } from './isCategoryName';

interface Props {
  uid: string;
  title: string;
  desc: string;
  submitTitle: string;
  name: string;
  onChange: (name: string) => void;
  /** Of the category that gets another name. */
  id?: number;
  onSaved?: () => void;
  onHide?: () => void;
}

/** Asks for a category's name. It closes once the server has taken it: what was typed isn't lost before. */
export function CategoryNamePullUp(props: Props) {
  const { uid, title, desc, submitTitle, name, onChange, id, onSaved, onHide } = props;
  const { isBusy, send } = useSending(categoryName, { about: id });
  const submit = async (hide: () => Promise<void>) => {
    const ending = await send({ name, id });
    if (ending) tellEnding(ending);
    if (ending?.status !== 'done') return;
    await hide();
    onSaved?.();
  };
  return (
    <PullUp.Component
      uid={uid}
      isFilled={isCategoryName(name)}
      isFetching={isBusy}
      submitTitle={submitTitle}
      submitTestID="btn_category_save"
      onSubmit={(hide) => void submit(hide)}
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
