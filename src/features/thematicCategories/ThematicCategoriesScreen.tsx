import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import { send } from '@/store/changes/changeActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { categoryRemoval } from '@/store/thematicCategories/categoryRemoval';
import { getThematicCategoriesItems } from '@/store/thematicCategories/selectors';
import { fetchThematicCategories } from '@/store/thematicCategories/thematicCategoriesActions';
import type { ShopThematicCategory } from '@/store/thematicCategories/thematicCategoriesRequests';
import { useLoading } from '@/store/useLoading';
import { Button } from '@/ui/buttons/Button';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { ThematicCategoryEditPullUp } from './ThematicCategoryEditPullUp';
import { ThematicCategoryNewPullUp } from './ThematicCategoryNewPullUp';
import { ThematicCategoryRow } from './ThematicCategoryRow';

const { THEMATIC_CATEGORY_NEW, THEMATIC_CATEGORY_EDIT } = PullUp.UID;

/** The shop's own collections of products for a holiday or an event. */
export function ThematicCategoriesScreen() {
  const { show } = usePullUp();
  const dispatch = useAppDispatch();
  const categories = useAppSelector(getThematicCategoriesItems);
  const { isLoading, hasFailed, retry } = useLoading(fetchThematicCategories());
  const [edited, setEdited] = useState<ShopThematicCategory>();

  const edit = (category: ShopThematicCategory) => {
    setEdited(category);
    show(THEMATIC_CATEGORY_EDIT);
  };
  const remove = ({ id }: ShopThematicCategory) =>
    dialogs.alert(undefined, t('thematic_categories.confirm_removing'), [
      { text: t('common.no'), style: 'cancel' },
      { text: t('common.yes'), onPress: () => void dispatch(send(categoryRemoval, id)) },
    ]);

  return (
    <>
      <FormScreenLayout
        isLoading={isLoading && categories.length === 0}
        renderContent={() => (
          <View style={styles.page}>
            <Text kind="h1" role="heading">
              {t('thematic_categories.main_title')}
            </Text>
            <Text color={colors.quietText}>{t('thematic_categories.main_desc')}</Text>
            {hasFailed && <FailedLoad onRetry={() => void retry()} layout={styles.failed} />}
            {categories.length > 0 && (
              <View style={styles.list}>
                {categories.map((category) => (
                  <ThematicCategoryRow
                    key={category.id}
                    name={category.name}
                    onEdit={() => edit(category)}
                    onRemove={() => remove(category)}
                  />
                ))}
              </View>
            )}
            <Button
              kind="outlined"
              title={t('thematic_categories.add_btn')}
              onPress={() => show(THEMATIC_CATEGORY_NEW)}
              testID="btn_category_add"
            />
          </View>
        )}
      />
      <ThematicCategoryNewPullUp />
      <ThematicCategoryEditPullUp item={edited} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: spaces.l },
  list: { borderTopWidth: 1, borderColor: colors.line },
  failed: { marginHorizontal: 0, marginBottom: 0 },
});
