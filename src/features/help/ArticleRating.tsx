import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { sendRating } from '@/store/faq/faqActions';
import { useAppDispatch } from '@/store/hooks';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/texts/Text';
import { colors, hairline, rem, spaces } from '@/ui/theme/theme';

/** Below an article. Nobody waits for what becomes of the answer. */
export function ArticleRating({ id }: { id: number | string }) {
  const dispatch = useAppDispatch();
  const [isRated, setRated] = useState(false);
  const rate = (value: 1 | 2) => () => {
    setRated(true);
    dispatch(sendRating(id, value)).catch(() => undefined);
  };
  return (
    <View style={styles.foot}>
      {isRated ? (
        <Text color={colors.quietText} role="status">
          {t('advice.thx_response')}
        </Text>
      ) : (
        <>
          <Text kind="d2" color={colors.quietText} style={styles.question}>
            {t('advice.was_useful')}
          </Text>
          <Button
            size="S"
            look={{ text: colors.error, border: colors.error }}
            title={t('common.no')}
            layout={styles.button}
            paddingHorizontal={spaces.m}
            onPress={rate(2)}
            testID="btn_article_no"
          />
          <Button
            kind="outlined"
            size="S"
            title={t('common.yes')}
            layout={styles.button}
            paddingHorizontal={spaces.m}
            onPress={rate(1)}
            testID="btn_article_yes"
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    minHeight: rem(3.6),
    paddingHorizontal: spaces.l,
    paddingVertical: spaces.s,
    borderTopWidth: hairline,
    borderColor: colors.line,
  },
  question: { flex: 1 },
  button: { minWidth: rem(3.6) },
});
