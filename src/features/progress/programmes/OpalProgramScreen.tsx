import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { links } from '@/platform/links';
import { useAppSelector } from '@/store/hooks';
import { fetchOpalProgramData } from '@/store/opalProgram/fetchOpalProgramData';
import { getOpalProgramData } from '@/store/opalProgram/selectors';
import { useLoading } from '@/store/useLoading';
import { Button } from '@/ui/buttons/Button';
import { Screen } from '@/ui/screens/Screen';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/texts/Text';
import { spaces } from '@/ui/theme/theme';

/** The marketplace's chain of shops, and how to join it. */
export function OpalProgramScreen() {
  const { title, desc, link, link_survey: survey } = useAppSelector(getOpalProgramData);
  return (
    <Screen edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.content}>
        <Loaded isKnown={!!title || !!desc} {...useLoading(fetchOpalProgramData())}>
          <Text kind="h1" role="heading">
            {title}
          </Text>
          <Text>{desc}</Text>
          <View style={styles.buttons}>
            <Button
              title={t('progress.opal.presentation_btn')}
              onPress={() => void links.open(link)}
              testID="btn_opal_presentation"
            />
            <Button
              title={t('progress.opal.survey_btn')}
              onPress={() => void links.open(survey)}
              testID="btn_opal_survey"
            />
          </View>
        </Loaded>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: spaces.m, paddingHorizontal: spaces.l, paddingBottom: spaces.xl },
  buttons: { gap: spaces.m, marginTop: spaces.l },
});
