import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import * as sessionActions from '@/store/auth/sessionActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import * as notifPermissionActions from '@/store/permissions/notifPermissionActions';
import {
  getPermissionNotifStatus,
  isPermissionNotifGranted,
  isPermissionNotifRequestable,
} from '@/store/permissions/selectors';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { Pager, type PagerHandle } from '@/ui/gestures/Pager';
import { InitialBanner0 } from '@/ui/pictures/InitialBanner0';
import { InitialBanner1 } from '@/ui/pictures/InitialBanner1';
import { InitialBanner2 } from '@/ui/pictures/InitialBanner2';
import { InitialBanner3 } from '@/ui/pictures/InitialBanner3';
import { InitialBanner4 } from '@/ui/pictures/InitialBanner4';
import { Screen } from '@/ui/screens/Screen';
import { Text } from '@/ui/texts/Text';
import { colors, rem, screen } from '@/ui/theme/theme';

const PAGES: { Picture: typeof InitialBanner0; title: TextKey; text: TextKey }[] = [
  { Picture: InitialBanner0, title: 'start.initial_banner_0_title', text: 'start.initial_banner_0' },
  { Picture: InitialBanner1, title: 'start.initial_banner_1_title', text: 'start.initial_banner_1' },
  { Picture: InitialBanner2, title: 'start.initial_banner_2_title', text: 'start.initial_banner_2' },
  { Picture: InitialBanner3, title: 'start.initial_banner_3_title', text: 'start.initial_banner_3' },
  { Picture: InitialBanner4, title: 'start.initial_banner_4_title', text: 'start.initial_banner_4' },
];
const GRANTED = {
  title: 'start.initial_banner_4_title_granted',
  text: 'start.initial_banner_4_granted',
} as const;
const NOTIFICATIONS = PAGES.length - 1;

/** Presents the marketplace to a shop, once on a phone; the last page asks to be allowed to notify. */
export function InitialBannerScreen() {
  const dispatch = useAppDispatch();
  const { replace } = useAppNavigation();
  const status = useAppSelector(getPermissionNotifStatus);
  const isRequestable = useAppSelector(isPermissionNotifRequestable);
  const isGranted = useAppSelector(isPermissionNotifGranted);
  const [active, setActive] = useState(0);
  const pager = useRef<PagerHandle>(null);
  const isLeft = useRef(false);

  const goToStartScreen = () => {
    if (isLeft.current) return;
    isLeft.current = true;
    replace('Start');
  };
  const changeActive = (index: number) => {
    if (index === PAGES.length) goToStartScreen();
    else setActive(index);
  };
  const onSubmit = () => {
    if (active === NOTIFICATIONS) changeActive(PAGES.length);
    else pager.current?.scrollOn(NOTIFICATIONS);
  };
  // Any answer will do, also one that changes nothing: Android may ask again after a first refusal.
  const askNotif = () =>
    dispatch(notifPermissionActions.askNotifStatus(isRequestable)).then(goToStartScreen, goToStartScreen);

  useEffect(
    () => () => {
      dispatch(sessionActions.initialBannerViewed());
    },
    [dispatch],
  );

  // Answered in the system's settings meanwhile: the last page has done its work.
  const lastStatus = useRef(status);
  useEffect(() => {
    const hasAnswered = lastStatus.current !== '' && lastStatus.current !== status;
    lastStatus.current = status;
    if (hasAnswered && active === NOTIFICATIONS) goToStartScreen();
  });

  const pages = PAGES.map(({ Picture, ...texts }, index) => {
    const { title, text } = index === NOTIFICATIONS && isGranted ? GRANTED : texts;
    return (
      <View key={index} style={styles.page}>
        <View style={[styles.half, styles.picture]}>
          <Picture width={screen.width * 0.72} />
        </View>
        <View style={styles.half}>
          <Text kind="h1" centered>
            {t(title)}
          </Text>
          <Text centered>{t(text)}</Text>
        </View>
      </View>
    );
  });

  return (
    <Screen>
      <Pager ref={pager} onIndexChanged={changeActive}>
        {[...pages, <View key="end" />]}
      </Pager>
      <View style={styles.footer}>
        {active === NOTIFICATIONS && !isGranted ? (
          <View style={styles.row}>
            <Answer
              title={t('notifications.later')}
              onPress={onSubmit}
              kind="outlined"
              testID="btn_banner_later"
            />
            <Answer
              title={t(isRequestable ? 'notifications.turn_on' : 'notifications.go_to_settings')}
              onPress={askNotif}
              testID="btn_banner_notif"
            />
          </View>
        ) : (
          <Answer title={t('common.next')} onPress={onSubmit} testID="btn_banner_next" />
        )}
        <View style={styles.dots}>
          {PAGES.map((_page, index) => (
            <View key={index} style={[styles.dot, index <= active && styles.passed]} />
          ))}
        </View>
      </View>
    </Screen>
  );
}

type AnswerProps = Pick<ButtonProps, 'title' | 'onPress' | 'kind' | 'testID'>;

const Answer = (props: AnswerProps) => <Button {...props} layout={styles.answer} />;

const styles = StyleSheet.create({
  // However long the words are, the pictures of all pages stand at one height.
  page: { flex: 1, paddingHorizontal: rem(1.5), gap: rem(1) },
  half: { flex: 1, gap: rem(1) },
  picture: { alignItems: 'center', justifyContent: 'flex-end' },
  footer: { paddingHorizontal: rem(1), paddingBottom: rem(1), gap: rem(1) },
  row: { flexDirection: 'row', gap: rem(0.75) },
  answer: { flexGrow: 1, flexBasis: 0 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: rem(0.5) },
  dot: { width: rem(0.5), height: rem(0.5), borderRadius: rem(0.25), backgroundColor: colors.gray },
  passed: { backgroundColor: colors.green },
});
