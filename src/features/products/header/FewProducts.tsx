import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/sections/Card';
import { Text } from '@/ui/texts/Text';
import { spaces } from '@/ui/theme/theme';

/** A shop with a handful of products gets no orders. */
export const FewProducts = ({ onAdd }: { onAdd: () => void }) => (
  <Card title={t('products.newWarningTitle')} layout={styles.box} testID="products_few">
    <Text>{t('products.newWarningDesc')}</Text>
    <Button size="S" title={t('products.newWarningBtn')} layout={styles.add} onPress={onAdd} />
  </Card>
);

const styles = StyleSheet.create({
  box: { gap: spaces.s },
  add: { alignSelf: 'flex-start', marginTop: spaces.xs },
});
