import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useNavigation } from '@react-navigation/native';
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { t } from '@/core/texts/i18n';
import { isPossiblePhone } from '@/core/texts/readPhone';
import type { TextNameIn } from '@/core/texts/TextKey';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { tellEnding } from '@/store/changes/changeActions';
import { WhenShopIsKnown } from '@/features/registration/WhenShopIsKnown';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getShopLogo } from '@/store/shop/selectors';
import * as shopActions from '@/store/shop/shopActions';
import { aboutShopForm } from '@/store/shop/shopForms';
import { useForm } from '@/store/unfinished/useForm';
import { Touchable } from '@/ui/buttons/Touchable';
import { Input } from '@/ui/fields/Input';
import { PhoneInput } from '@/ui/fields/Input/PhoneInput';
import { Photo } from '@/ui/photos/Photo';
import { usePhotoAccess } from '@/ui/photos/usePhotoAccess';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import type { ScrollHandle } from '@/ui/screens/KeyboardAwareScrollView';
import { useLeaveGuard } from '@/ui/screens/useLeaveGuard';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { WhenPhotoIsBack } from '../WhenPhotoIsBack';
import { findErrors, type AboutShop, type AboutShopErrors } from './findErrors';

/** What customers see of the shop: its names, its logo and how to reach it. */
export function AboutShopScreen() {
  useScreenHeader({ title: t('user.main_data_reg_title') });
  return (
    <WhenShopIsKnown>
      <WhenPhotoIsBack>
        <AboutShopForm />
      </WhenPhotoIsBack>
    </WhenShopIsKnown>
  );
}

function AboutShopForm() {
  const { goBack } = useAppNavigation();
  const dispatch = useAppDispatch();
  const logo = useAppSelector(getShopLogo);
  const [errors, setErrors] = useState<AboutShopErrors>({});
  const [isSaved, setSaved] = useState(false);
  const { values, change, forget, isTouched, isSaving, ...form } = useForm(aboutShopForm, undefined, {
    isOpen: useNavigation().isFocused,
    onEnd(ending) {
      setSaved(ending.status === 'done');
      tellEnding(ending);
    },
  });
  const { photo, ...fields } = values;
  const { askInMenu, deniedSheet } = usePhotoAccess((picked) => change({ photo: picked }), 'shop logo');

  const scroll = useRef<ScrollHandle>(null);
  /** Where the blocks below the names begin. */
  const places = useRef<Partial<Record<keyof AboutShop, number>>>({});
  const keepPlace =
    (key: keyof AboutShop) =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      places.current[key] = nativeEvent.layout.y;
    };

  const isPhoneValid = isPossiblePhone(fields.phone);
  const bind = (key: keyof AboutShop) => ({
    value: fields[key],
    hasError: !!errors[key],
    onChange: (text: string) => {
      change({ [key]: text });
      setErrors((before) => ({ ...before, [key]: false }));
    },
    testID: `input_about_${key}`,
  });

  const save = async () => {
    const found = findErrors(fields);
    setErrors(found);
    const [wrong] = Object.keys(found) as (keyof AboutShop)[];
    if (wrong) {
      scroll.current?.scrollTo({ y: places.current[wrong] ?? 0 });
      return false;
    }
    const ending = await form.save();
    // The marketplace may have put in order what it was sent.
    dispatch(shopActions.fetch()).catch(() => undefined);
    return ending?.status === 'done';
  };
  const saveAndLeave = async () => {
    if (await save()) pass(goBack);
  };
  const pass = useLeaveGuard(isTouched && !isSaving, {
    onDrop: forget,
    onSave: isPhoneValid ? () => void saveAndLeave() : undefined,
  });

  return (
    <>
      <FormScreenLayout
        scrollRef={scroll}
        isFilled
        largeSubmit
        isFetching={isSaving}
        submitBtnDisabled={!isTouched || !isPhoneValid}
        btnSubmitTitle={t(isSaved && !isTouched ? 'settings.success' : 'common.save')}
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
                hasError={!!errors.phone || (!isPhoneValid && (isTouched || fields.phone !== ''))}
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
