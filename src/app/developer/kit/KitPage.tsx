import { useState, type ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { KitControls } from '@/app/developer/kit/KitControls';
import { KitDevice } from '@/app/developer/kit/KitDevice';
import { KitRow, KitSection } from '@/app/developer/kit/KitSection';
import { dialogs } from '@/platform/dialogs';
import { Button, type ButtonKind } from '@/ui/buttons/Button';
import { ButtonKit } from '@/ui/buttons/ButtonKit';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { HeaderBackButton } from '@/ui/buttons/HeaderBackButton';
import { Input } from '@/ui/fields/Input';
import type { InputProps } from '@/ui/fields/Input/BaseInput';
import { PhoneInput } from '@/ui/fields/Input/PhoneInput';
import { DATE_MASK } from '@/ui/fields/Input/typedText';
import { CameraBlocked, GalleryBlocked } from '@/ui/pictures/Blocked';
import { Cities } from '@/ui/pictures/Cities';
import { FirstImg } from '@/ui/pictures/FirstImg';
import { InitialBanner0 } from '@/ui/pictures/InitialBanner0';
import { InitialBanner1 } from '@/ui/pictures/InitialBanner1';
import { InitialBanner2 } from '@/ui/pictures/InitialBanner2';
import { InitialBanner3 } from '@/ui/pictures/InitialBanner3';
import { InitialBanner4 } from '@/ui/pictures/InitialBanner4';
import { LocationPin } from '@/ui/pictures/LocationPin';
import { Logo } from '@/ui/pictures/Logo';
import { NoSignal } from '@/ui/pictures/NoSignal';
import { NotificationBell } from '@/ui/pictures/NotificationBell';
import { UpdateApp } from '@/ui/pictures/UpdateApp';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import type { SheetProps } from '@/ui/windows/PullUp/Sheet';
import { Screen } from '@/ui/screens/Screen';
import { Text, type TextKind } from '@/ui/texts/Text';
import { colors, rem, screen, spaces } from '@/ui/theme/theme';

const { Main, Nav, Submit, SIZE } = ButtonKit;

const LONG = 'Confirm the delivery and tell the customer about it right now';
const SIZES = Object.keys(SIZE) as (keyof typeof SIZE)[];
const KINDS_ON_WHITE: ButtonKind[] = ['main', 'outlined', 'quiet', 'danger', 'text'];
const KINDS: TextKind[] = ['h1', 'h2', 'h3', 'd1', 'd2', 'd3'];

/** Every piece of the kit in every state, to look at while developing. */
export function KitPage() {
  const pullUp = usePullUp();
  return (
    <Screen>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <KitSection title="Texts">
          {KINDS.map((kind) => (
            <Text key={kind} kind={kind}>{`${kind}: 12 roses, 45 minutes`}</Text>
          ))}
        </KitSection>

        <KitSection title="Sized buttons">
          {SIZES.map((size) => (
            <Button key={size} size={size} title={`${size}: Accept`} />
          ))}
          <Button size="LG" title="Accept" subtitle="2 400 for delivery" />
          <KitRow>
            <Button kind="outlined" width="48%" title="Later" />
            <Button width="48%" title={LONG} />
          </KitRow>
          {([{}, { loading: true }, { disabled: true }] as const).map((state, index) => (
            <KitRow key={index}>
              {KINDS_ON_WHITE.map((kind) => (
                <Button key={kind} {...state} kind={kind} size="S" width="19%" title={kind} />
              ))}
            </KitRow>
          ))}
          <View style={styles.dark}>
            <KitRow>
              <Button kind="light" size="S" width="48%" title="light" />
              <Button kind="lightOutlined" size="S" width="48%" title="lightOutlined" />
            </KitRow>
          </View>
          <KitRow>
            <Submit title="Next" />
            <Submit loading title="Next" />
            <Submit disabled disabledColor={colors.disabledGround} title="Next" />
          </KitRow>
        </KitSection>

        <KitSection title="Buttons with colours of their own">
          {([{}, { loading: true }, { disabled: true }] as const).map((state, index) => (
            <KitRow key={index}>
              <Main
                {...state}
                width="31%"
                title="Default"
                fontSize={SIZE.MD / 3}
                primaryColor={colors.green}
                secondaryColor={colors.white}
                renderBody={ButtonKit.Default}
              />
              <Main
                {...state}
                width="31%"
                title="Outline"
                fontSize={SIZE.MD / 3}
                primaryColor={colors.green}
                renderBody={ButtonKit.Outline}
              />
              <Main
                {...state}
                width="15%"
                title="Text"
                fontSize={SIZE.MD / 3}
                primaryColor={colors.green}
                renderBody={ButtonKit.Text}
              />
              <Main {...state} width="15%" title="Done" renderBody={ButtonKit.Done} />
            </KitRow>
          ))}
          <Main
            bold
            title={LONG}
            primaryColor={colors.green}
            secondaryColor={colors.white}
            renderBody={ButtonKit.Default}
          />
          <KitRow>
            <HeaderBackButton />
            <View style={styles.dark}>
              <HeaderBackButton mode="light" />
            </View>
            <DotsLoader />
            <Nav title="Save" scene="Kit" />
            <Nav disabled title="Save" scene="Kit" />
          </KitRow>
        </KitSection>

        <KitSection title="Fields">
          <Field title="Reason" />
          <Field title="Reason" value="Holiday" showClearBtn />
          <Field title="Category name" placeholder="Enter event name" />
          <Field title="Card number" value="0000 0000" hasError keyboardType="numeric" />
          <Field title="European VAT identification number of the company, as the office wrote it" />
          <Field title="Legal address" value="Flower street 5" editable={false} />
          <Field title="City" value="Riga" loading />
          <Field title="Date" useMask={DATE_MASK} testID="kit_date" />
          <Field title="Your message" multiline autoGrow layout={styles.area} testID="kit_area" />
          <Field Kind={PhoneInput} title="Phone number" value="79123456789" testID="kit_phone" />
          <Field Kind={PhoneInput} />
          <Field Kind={Input.Search} />
          <Field Kind={Input.Search} value="roses" />
        </KitSection>

        <KitSection title="Sheets">
          <KitRow>
            {SHEETS.map(({ uid, name }) => (
              <Submit key={uid} title={name} testID={`kit_${name}`} onPress={() => pullUp.show(uid)} />
            ))}
          </KitRow>
          {SHEETS.map(({ uid, name, Body = SheetText, ...rest }) => (
            <PullUp.Component
              key={uid}
              uid={uid}
              onSubmit={(hide) => hide()}
              submitTitle="Continue"
              {...rest}
            >
              <Body />
            </PullUp.Component>
          ))}
        </KitSection>

        <KitSection title="Pictures">
          <KitRow>
            {PICTURES.map((Drawn, index) => (
              <Drawn key={index} width={screen.width * 0.27} />
            ))}
          </KitRow>
        </KitSection>

        <KitSection title="Dialogs">
          <KitRow>
            <Submit
              title="One"
              onPress={() => dialogs.alert('Order 4521', 'The customer has changed the address.')}
            />
            <Submit
              title="Three"
              testID="kit_dialog"
              onPress={() =>
                dialogs.alert('Leave without saving?', 'The photos that you have added will be lost.', [
                  { text: 'Ask me later' },
                  { text: 'Cancel', style: 'cancel' },
                  { text: 'Leave', style: 'destructive' },
                ])
              }
            />
          </KitRow>
        </KitSection>

        <KitControls />
        <KitDevice />
      </ScrollView>
    </Screen>
  );
}

function SheetText() {
  return (
    <View style={styles.sheet}>
      <Text kind="h3">Are you sure the order has been delivered?</Text>
      <Text>Please provide information that will be useful in case the order is lost.</Text>
    </View>
  );
}

function SheetForm() {
  return (
    <View style={styles.sheet}>
      <Text kind="h3">Delivery</Text>
      {['Street', 'House', 'Flat', 'Floor', 'Door code', 'Recipient', 'Comment', 'Landmark', 'Last'].map(
        (title) => (
          <Field key={title} title={title} />
        ),
      )}
    </View>
  );
}

const PICTURES = [
  Logo,
  Cities,
  FirstImg,
  InitialBanner0,
  InitialBanner1,
  InitialBanner2,
  InitialBanner3,
  InitialBanner4,
  NotificationBell,
  LocationPin,
  CameraBlocked,
  GalleryBlocked,
  NoSignal,
  UpdateApp,
];

interface SheetCase extends Omit<SheetProps, 'children'> {
  name: string;
  Body?: ComponentType;
}

const SHEETS: SheetCase[] = [
  { name: 'Form', uid: PullUp.UID.EDIT_FORM, isFilled: true, Body: SheetForm },
  { name: 'Busy', uid: PullUp.UID.PROMO, isFilled: true, isFetching: true, fillAll: true },
  { name: 'Empty', uid: PullUp.UID.INVOICE_FORM, showDisabledSubmit: true },
  {
    name: 'Low',
    uid: PullUp.UID.FILIAL,
    isFilled: true,
    headerIndent: screen.height * 0.55,
    showStatic: true,
  },
  { name: 'Firm', uid: PullUp.UID.USER_NAME, isFilled: true, isUserHideDisabled: true },
];

type FieldProps = InputProps & { Kind?: ComponentType<InputProps> };

/** A field that holds what is typed. */
function Field({ Kind = Input, value = '', ...rest }: FieldProps) {
  const [text, setText] = useState(value);
  return <Kind {...rest} value={text} onChange={setText} />;
}

const styles = StyleSheet.create({
  page: { padding: spaces.l, gap: spaces.xxl },
  sheet: { paddingHorizontal: spaces.l, gap: spaces.m },
  area: { minHeight: rem(6), maxHeight: rem(13.5) },
  dark: { padding: spaces.s, backgroundColor: colors.black },
});
