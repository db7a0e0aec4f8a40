import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { links } from '@/platform/links';
import { useAppSelector } from '@/store/hooks';
import { getSuperstoreData } from '@/store/progress/progressActions';
import { getProgressSuperstoreInfo, isProgressSceneKnown } from '@/store/progress/selectors';
import type { ProgrammeRequirement } from '@/store/progress/types';
import { getShopOffertaLink } from '@/store/shop/selectors';
import { useLoading } from '@/store/useLoading';
import { InlineLink } from '@/ui/buttons/InlineLink';
import { TextLink } from '@/ui/buttons/TextLink';
import { Screen } from '@/ui/screens/Screen';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { showFigure } from '../showFigure';
import { VantorelPenaltiesPullUp } from './VantorelPenaltiesPullUp';

/** How far the shop is from the status that customers see. */
export function ProgressVantorelScreen() {
  const { show } = usePullUp();
  const { texts, requirements, isSuperStoreCompleted } = useAppSelector(getProgressSuperstoreInfo);
  const isKnown = useAppSelector((state) => isProgressSceneKnown(state, 'superstore'));
  const offer = useAppSelector(getShopOffertaLink);
  const loading = useLoading(getSuperstoreData());
  return (
    <Screen edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.content}>
        <Loaded isKnown={isKnown} {...loading}>
          <Text kind="h1" role="heading">
            {t('progress.main_nav_superstore')}
          </Text>
          {isSuperStoreCompleted !== undefined && (
            <Text
              kind="d2"
              bold
              color={isSuperStoreCompleted ? colors.greenText : colors.quietText}
              style={[styles.state, isSuperStoreCompleted && styles.reached]}
            >
              {t(
                isSuperStoreCompleted
                  ? 'progress.vantorel.current_status_reached'
                  : 'progress.vantorel.current_status_not_reached',
              )}
            </Text>
          )}
          <Text color={colors.quietText}>{texts.main.title}</Text>
          <Text>
            {t('progress.vantorel.oferta_text')}{' '}
            <InlineLink onPress={() => void links.open(offer)} testID="link_offer">
              {t('progress.vantorel.oferta_link')}
            </InlineLink>
          </Text>
          <TextLink
            onPress={() => show(PullUp.UID.PROGRESS_VANTOREL_PENALTIES)}
            testID="btn_vantorel_penalties"
          >
            {t('progress.vantorel.penalty_btn')}
          </TextLink>
          <Text color={colors.quietText} style={styles.heading}>
            {texts.stats.title}
          </Text>
          {requirements.map((requirement, index) => (
            <Requirement key={index} {...requirement} />
          ))}
        </Loaded>
      </ScrollView>
      <VantorelPenaltiesPullUp />
    </Screen>
  );
}

const Requirement = ({ title, desc, value, percentage, mainColor, infoText }: ProgrammeRequirement) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text bold>{title}</Text>
      <Text kind="d2" color={colors.quietText}>
        {desc}
      </Text>
    </View>
    <View style={styles.figures}>
      <View style={styles.figure}>
        <Text bold color={mainColor}>
          {showFigure(value)}
        </Text>
        <View style={styles.track}>
          <View
            style={[styles.bar, { width: `${Math.min(100, percentage)}%`, backgroundColor: mainColor }]}
          />
        </View>
      </View>
      {!!infoText && (
        <Text kind="d3" color={colors.quietText} style={styles.info}>
          {infoText}
        </Text>
      )}
    </View>
  </View>
);

const TRACK = rem(6);

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'stretch',
    gap: spaces.m,
    paddingHorizontal: spaces.l,
    paddingTop: spaces.s,
    paddingBottom: spaces.xl,
  },
  state: {
    alignSelf: 'flex-start',
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.xs,
    borderRadius: radii.card,
    backgroundColor: colors.ground,
    overflow: 'hidden',
  },
  reached: { backgroundColor: colors.chosenGround },
  heading: { marginTop: spaces.m },
  row: {
    flexDirection: 'row',
    gap: spaces.m,
    paddingBottom: spaces.m,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  texts: { flex: 1, gap: spaces.xs },
  figures: { alignItems: 'flex-end', gap: spaces.xs },
  figure: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  track: { width: TRACK, height: 6, borderRadius: 3, backgroundColor: '#EEEEEE', overflow: 'hidden' },
  bar: { height: 6, borderRadius: 3 },
  info: { maxWidth: TRACK * 1.5, textAlign: 'right' },
});
