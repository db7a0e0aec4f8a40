import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { TextNameIn } from '@/core/texts/TextKey';
import { isEmailValid } from '@/core/texts/isEmailValid';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { didSucceed } from '@/core/request/envelope';
import type { Photo as PickedPhoto } from '@/platform/photos';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getShopEmailRef,
  getShopLogo,
  getShopName,
  getShopNameEn,
  getShopPhone,
  isShopLogoFetching,
} from '@/store/shop/selectors';
import * as shopActions from '@/store/shop/shopActions';
import { useRefusedEdits } from '@/store/useRefusedEdits';
import { useRequest } from '@/store/useRequest';
import { Touchable } from '@/ui/buttons/Touchable';
import { Input } from '@/ui/fields/Input';
import { PhoneInput } from '@/ui/fields/Input/PhoneInput';
import { isPossiblePhone } from '@/ui/fields/isPossiblePhone';
import { Photo } from '@/ui/photos/Photo';
import { usePhotoAccess } from '@/ui/photos/usePhotoAccess';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import type { ScrollHandle } from '@/ui/screens/KeyboardAwareScrollView';
import { useLeaveGuard } from '@/ui/screens/useLeaveGuard';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

interface Fields {
  name: string;
  nameEN: string;
  email: string;
  phone: string;
}

type Errors = Partial<Record<keyof Fields, boolean>>;

const isWrong = (key: keyof Fields, value: string) =>
  value.trim() === '' || (key === 'email' && !isEmailValid(value));

const findErrors = (fields: Fields): Errors =>
  Object.fromEntries(
    (Object.keys(fields) as (keyof Fields)[])
      .filter((key) => isWrong(key, fields[key]))
      .map((key) => [key, true]),
  );

/** What customers see of the shop: its names, its logo and how to reach it. */
export function AboutShopScreen() {
  useScreenHeader({ title: t('user.main_data_reg_title') });
  const { goBack } = useAppNavigation();
  const dispatch = useAppDispatch();
  const send = useRequest();
  const stored: Fields = {
    name: useAppSelector(getShopName),
    nameEN: useAppSelector(getShopNameEn),
    email: useAppSelector(getShopEmailRef),
    phone: useAppSelector(getShopPhone),
  };
  const logo = useAppSelector(getShopLogo);
  const isFetching = useAppSelector(isShopLogoFetching);
  const { found, keep } = useRefusedEdits<{ fields: Fields; photo?: PickedPhoto }>('about shop');
  const [fields, setFields] = useState(found?.fields ?? stored);
  const [photo, setPhoto] = useState(found?.photo);
  const [errors, setErrors] = useState<Errors>({});
  const [state, setState] = useState<'untouched' | 'dirty' | 'sent' | 'saved'>(found ? 'dirty' : 'untouched');
  const { askInMenu, deniedSheet } = usePhotoAccess((picked) => {
    setPhoto(picked);
    setState('dirty');
  }, 'shop logo');

  const scroll = useRef<ScrollHandle>(null);
  /** Where the blocks below the names begin. */
  const places = useRef<Partial<Record<keyof Fields, number>>>({});
  const keepPlace =
    (key: keyof Fields) =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      places.current[key] = nativeEvent.layout.y;
    };

  const isPhoneValid = isPossiblePhone(fields.phone);
  const isDirty = state === 'dirty';
  const bind = (key: keyof Fields) => ({
    value: fields[key],
    hasError: !!errors[key],
    onChange: (text: string) => {
      setFields((before) => ({ ...before, [key]: text }));
      setErrors((before) => ({ ...before, [key]: false }));
      setState('dirty');
    },
    testID: `input_about_${key}`,
  });

  const save = async () => {
    const found = findErrors(fields);
    setErrors(found);
    const [wrong] = Object.keys(found) as (keyof Fields)[];
    if (wrong) {
      scroll.current?.scrollTo({ y: places.current[wrong] ?? 0 });
      return false;
    }
    const { name, nameEN, email, phone } = fields;
    setState('sent');
    const answer = await send(
      shopActions.updateShopInfoAboutData({ name, name_en: nameEN, email, phone }, photo),
    );
    const isSaved = didSucceed(answer);
    // What was changed meanwhile has still to be saved.
    setState((now) => (now === 'sent' ? (isSaved ? 'saved' : 'dirty') : now));
    if (isSaved) setPhoto((now) => (now === photo ? undefined : now));
    else keep({ fields, photo });
    dispatch(shopActions.fetch()).catch(() => undefined);
    return isSaved;
  };
  const saveAndLeave = async () => {
    if (await save()) pass(goBack);
  };
  const pass = useLeaveGuard(isDirty && !isFetching, {
    onSave: isPhoneValid ? () => void saveAndLeave() : undefined,
  });

  return (
    <>
      <FormScreenLayout
        scrollRef={scroll}
        isFilled
        largeSubmit
        isFetching={isFetching}
        submitBtnDisabled={!isDirty || !isPhoneValid}
        btnSubmitTitle={t(state === 'saved' ? 'settings.success' : 'common.save')}
        onSubmit={() => void save()}
        pushUp={rem(2)}
        submitTestID="btn_about_save"
        renderContent={() => (
          <View style={styles.blocks}>
            <Block title="title_name" text="text_name_desc">
              <Input {...bind('name')} title={t('profile.shop_details.input_name_ru')} />
              <Input {...bind('nameEN')} title={t('profile.shop_details.input_name_en')} />
            </Block>
            <Block title="title_logo" text="text_logo">
              <Touchable
                aria-label={t('profile.shop_details.title_logo')}
                feedback="fade"
                onPress={askInMenu}
                style={styles.logo}
                testID="btn_about_logo"
              >
                {photo || logo ? (
                  <Photo uri={photo?.path ?? logo} style={styles.picture} />
                ) : (
                  <FontAwesome name="camera" size={rem(1.8)} color={colors.quietIcon} />
                )}
              </Touchable>
            </Block>
            <Block title="title_email" text="text_email" onLayout={keepPlace('email')}>
              <Input
                {...bind('email')}
                title={t('profile.shop_details.title_email')}
                keyboardType="email-address"
                autoCapitalize="none"
                autoCorrect={false}
              />
              {errors.email && (
                <Text kind="d2" color={colors.error} role="alert">
                  {t('profile.shop_details.input_email_error')}
                </Text>
              )}
            </Block>
            <Block title="title_phone" text="input_phone" onLayout={keepPlace('phone')}>
              <PhoneInput
                {...bind('phone')}
                title={t('settings_united.shop_phone')}
                hasError={!!errors.phone || (!isPhoneValid && (isDirty || fields.phone !== ''))}
              />
            </Block>
          </View>
        )}
      />
      {deniedSheet}
    </>
  );
}

interface BlockProps {
  title: TextNameIn<'profile.shop_details'>;
  text: TextNameIn<'profile.shop_details'>;
  children: ReactNode;
  onLayout?: (event: LayoutChangeEvent) => void;
}

const Block = ({ title, text, children, onLayout }: BlockProps) => (
  <View onLayout={onLayout} style={styles.block}>
    <View>
      <Text kind="h3" role="heading">
        {t(`profile.shop_details.${title}`)}
      </Text>
      <Text kind="d2" color={colors.quietText}>
        {t(`profile.shop_details.${text}`)}
      </Text>
    </View>
    {children}
  </View>
);

const LOGO = rem(5.625);

const styles = StyleSheet.create({
  blocks: { gap: spaces.xl },
  block: { gap: spaces.m },
  logo: {
    width: LOGO,
    height: LOGO,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: LOGO / 2,
    backgroundColor: colors.segmentGround,
  },
  picture: { width: LOGO, height: LOGO },
});
