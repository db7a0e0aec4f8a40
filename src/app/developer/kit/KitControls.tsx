import { useState, type ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { KitPieces } from '@/app/developer/kit/KitPieces';
import { KitRow, KitSection } from '@/app/developer/kit/KitSection';
import { dialogs } from '@/platform/dialogs';
import type { Photo } from '@/platform/photos';
import { ButtonKit } from '@/ui/buttons/ButtonKit';
import { Carousel } from '@/ui/photos/Carousel';
import { CheckRow } from '@/ui/fields/CheckRow';
import { DayRangeCalendar } from '@/ui/pickers/DayRangeCalendar';
import { DropdownSelect } from '@/ui/fields/DropdownSelect';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { ImageViewer } from '@/ui/photos/ImageViewer';
import { Input } from '@/ui/fields/Input';
import { LinkedText } from '@/ui/texts/LinkedText';
import { ListPicker } from '@/ui/pickers/ListPicker';
import { ModalKit, useModals } from '@/ui/windows/ModalKit';
import { Price } from '@/ui/texts/Price';
import { RadioList } from '@/ui/fields/RadioList';
import { showActionSheet } from '@/ui/windows/showActionSheet';
import { linkPatterns } from '@/ui/texts/splitLinks';
import { StarRating } from '@/ui/fields/StarRating';
import { Suggestions } from '@/ui/fields/Suggestions';
import { Text } from '@/ui/texts/Text';
import { colors, rem, screen, spaces } from '@/ui/theme/theme';
import { TimeOfDayPicker } from '@/ui/pickers/TimeOfDayPicker';
import { ToggleSwitch } from '@/ui/fields/ToggleSwitch';
import { UnreadDot } from '@/ui/states/UnreadDot';
import { usePhotoAccess } from '@/ui/photos/usePhotoAccess';
import { WheelPicker } from '@/ui/pickers/WheelPicker';

const { Submit } = ButtonKit;

/** Whatever is chosen, pressed or taken, in every state. */
export function KitControls() {
  return (
    <>
      <KitSection title="Marks and switches">
        <Marks />
      </KitSection>
      <KitPieces />
      <KitSection title="Stars">
        <Stars />
      </KitSection>
      <KitSection title="Amounts and texts">
        <KitRow>
          <Price value={1234567.891} currency="RUB" />
          <Price bold value={-5} currency="USD" />
          <Price value="1 500,5" currency="EUR" />
        </KitRow>
        <LinkedText rules={RULES}>
          Call +7 912 345-67-89, write to shop@flowers.example or look at https://flowers.example/roses.
        </LinkedText>
      </KitSection>
      <KitSection title="Wheels">
        <Wheels />
      </KitSection>
      <KitSection title="Lists">
        <Lists />
      </KitSection>
      <KitSection title="Days">
        <Days />
      </KitSection>
      <KitSection title="Notices">
        <Notices />
      </KitSection>
      <KitSection title="Form screen">
        <View style={styles.form}>
          <FormScreenLayout
            isFilled
            title="Enter the employee's phone number and their role"
            renderContent={() => <Input title="Phone number" value="" />}
            submitTestID="kit_form_submit"
          />
        </View>
      </KitSection>
      <KitSection title="Photos">
        <Photos />
      </KitSection>
    </>
  );
}

const RULES = Object.values(linkPatterns).map((pattern) => ({
  pattern,
  onPress: (found: string) => dialogs.alert(found),
}));

function Marks() {
  const [isTicked, setTicked] = useState(true);
  const [isOn, setOn] = useState(true);
  const [role, setRole] = useState<number>(2);
  return (
    <>
      <CheckRow checked={isTicked} title="Do not show again" onPress={() => setTicked(!isTicked)} />
      <CheckRow hasLine checked={!isTicked} title="With a line below" onPress={() => setTicked(!isTicked)} />
      <CheckRow disabled checked={false} title="Around the clock" onPress={() => undefined} />
      <KitRow>
        <ToggleSwitch checked={isOn} onPress={setOn} label="Free" testID="kit_switch" />
        <ToggleSwitch
          checked
          onPress={() => undefined}
          askingModal={{ title: 'Close the shop?', desc: 'Customers will not see it.' }}
          label="Asks"
        />
        <ToggleSwitch
          checked={false}
          onPress={() => new Promise((resolve) => setTimeout(resolve, 900))}
          label="Refused"
        />
        <ToggleSwitch disabled checked onPress={() => undefined} label="Disabled" />
        <View style={styles.dark}>
          <UnreadDot hasUnread />
        </View>
      </KitRow>
      <RadioList
        value={String(role)}
        onPress={setRole}
        onEdit={() => undefined}
        itemTestID="kit_role"
        items={[
          { value: 1, title: 'Director', desc: 'Sees everything, also the money' },
          { value: 2, title: 'Florist', desc: 'Sees the orders and the catalogue' },
          { value: 6, title: 'Courier' },
        ]}
      />
    </>
  );
}

function Stars() {
  const [rating, setRating] = useState(0);
  return (
    <>
      <StarRating
        rating={rating}
        selectedStar={setRating}
        starSize={rem(3)}
        label="Order"
        testID="kit_stars"
      />
      <KitRow>
        <StarRating disabled rating={4} starSize={rem(1.2)} />
        <View style={styles.blue}>
          <StarRating
            rating={rating}
            selectedStar={setRating}
            emptyStar="star"
            fullStarColor={colors.white}
            emptyStarColor="rgba(255,255,255,0.5)"
          />
        </View>
      </KitRow>
    </>
  );
}

const DELAYS = [0, 15, 30, 45, 60].map((value) => ({ value, label: value ? `${value} mins` : 'Delay time' }));

function Wheels() {
  const [delay, setDelay] = useState(0);
  const [slot, setSlot] = useState<number>();
  const [time, setTime] = useState<number>();
  return (
    <>
      <WheelPicker items={DELAYS} value={delay} onChange={setDelay} title="Delay" testID="kit_wheel" />
      <KitRow>
        <WheelPicker
          hasError={slot === undefined}
          items={DELAYS}
          value={slot}
          onChange={setSlot}
          placeholder="10:00 - 11:00"
          layout={styles.half}
        />
        <WheelPicker hasWarning items={DELAYS} value={30} onChange={() => undefined} layout={styles.half} />
      </KitRow>
      <TimeOfDayPicker
        title="Delivery available from"
        minuteInterval={30}
        value={time}
        onChange={setTime}
        testID="kit_time"
      />
    </>
  );
}

const UNITS = ['cm', 'm', 'inches'].map((label, value) => ({ label, value }));
const HALF_HOURS = Array.from({ length: 48 }, (_, index) => ({
  value: index * 30,
  label: `${Math.floor(index / 2)}:${index % 2 ? '30' : '00'}`,
}));

function Lists() {
  const [unit, setUnit] = useState(0);
  const [time, setTime] = useState(540);
  const [paper, setPaper] = useState('');
  return (
    <>
      <ListPicker title="Region" items={UNITS} value={undefined} onChange={() => undefined} />
      <KitRow>
        <ListPicker
          title="From"
          items={HALF_HOURS}
          value={time}
          onChange={setTime}
          layout={styles.half}
          testID="kit_list"
        />
        <ListPicker isPlain items={UNITS} value={unit} onChange={setUnit} />
        <ListPicker disabled isPlain items={UNITS} value={unit} onChange={setUnit} />
      </KitRow>
      <ListPicker hasError title="Gender" items={UNITS} value={1} onChange={() => undefined} />
      <DropdownSelect
        placeholder="Document"
        items={[
          { value: '1', title: 'Passport' },
          { value: '2', title: 'Identity card' },
        ]}
        selected={paper}
        onPress={setPaper}
        testID="kit_dropdown"
      />
      <DropdownSelect
        editable={false}
        placeholder="Document"
        items={[{ value: '1', title: 'Passport' }]}
        selected="1"
        onPress={() => undefined}
      />
      <Suggestions
        items={[{ title: 'Rose' }, { title: 'Rose "Juliet"', text: 'A garden rose' }]}
        onPress={() => undefined}
      />
      <Submit
        title="Actions"
        testID="kit_actions"
        onPress={() =>
          showActionSheet(
            [
              { text: 'Call' },
              { text: 'Archive' },
              { text: 'Submit a complaint', style: 'destructive' },
              { text: 'Cancel', style: 'cancel' },
            ],
            { title: 'Order 4521' },
          )
        }
      />
    </>
  );
}

function Days() {
  const [range, setRange] = useState<{ from?: string; to?: string }>({});
  return (
    <DayRangeCalendar
      {...range}
      minDate="2030-05-06"
      isDayDisabled={(day) => day === '2030-05-23'}
      onChange={(from, to) => setRange({ from, to })}
    />
  );
}

function Notices() {
  const { isModalVisible, showModal, hideModal } = useModals(['FINE']);
  return (
    <>
      <Submit title="Notice" testID="kit_notice" onPress={() => showModal('FINE')} />
      <ModalKit.Wrapper
        showClose
        uid="FINE"
        isVisible={isModalVisible}
        hide={hideModal}
        btns={[{ text: 'Got it', color: 'green', onPress: hideModal }]}
        renderBody={() => (
          <ModalKit.TextAndTitle
            title="What is a penalty, and why does an order that came late have one?"
            text="The customer waited for the flowers longer than agreed."
          />
        )}
      />
    </>
  );
}

const GROUNDS = ['#f6c7b6', '#bfe3dc', '#f7dfa4'];
const drawing = (color: string, index: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="900" height="700"><rect width="900" height="700" fill="${color}"/><circle cx="450" cy="350" r="200" fill="#fff"/><text x="400" y="420" font-size="200">${index + 1}</text></svg>`,
  )}`;
const IMAGES = GROUNDS.map(drawing);

function Photos() {
  const [photo, setPhoto] = useState<Photo>();
  const [isOpen, setOpen] = useState(false);
  const access = usePhotoAccess(setPhoto);
  const side = screen.width * 0.6;
  return (
    <>
      <KitRow>
        <Submit title="In a dialog" testID="kit_photo" onPress={() => access.askInDialog('Take a photo')} />
        <Submit title="In a menu" onPress={access.askInMenu} />
      </KitRow>
      {photo && <Image source={{ uri: photo.path }} style={styles.photo} testID="kit_taken" />}
      {photo && <Text>{`${photo.width} x ${photo.height}, ${photo.mime}, ${photo.size} bytes`}</Text>}
      {access.deniedSheet}
      <Carousel
        loop
        lazy
        count={IMAGES.length}
        width={side}
        height={side}
        renderPage={(index): ReactNode => <Image source={{ uri: IMAGES[index] }} style={styles.page} />}
      />
      <Submit title="View" testID="kit_view" onPress={() => setOpen(true)} />
      {isOpen && <ImageViewer images={IMAGES} initialIndex={1} onClose={() => setOpen(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  dark: { padding: spaces.s, backgroundColor: colors.black },
  blue: { padding: spaces.s, backgroundColor: colors.lightBlue },
  half: { width: '48%' },
  form: { height: rem(16), borderWidth: 1, borderColor: colors.line },
  photo: { width: rem(8), height: rem(8) },
  page: { flex: 1 },
});
