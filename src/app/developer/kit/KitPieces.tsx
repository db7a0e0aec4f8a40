import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useState } from 'react';

import { KitRow, KitSection } from '@/app/developer/kit/KitSection';
import { BarRow } from '@/ui/charts/BarRow';
import { LineChart } from '@/ui/charts/LineChart';
import { Chips } from '@/ui/fields/Chips';
import { Segments } from '@/ui/fields/Segments';
import { Tabs } from '@/ui/fields/Tabs';
import { ToggleSwitch } from '@/ui/fields/ToggleSwitch';
import { Avatar } from '@/ui/pictures/Avatar';
import { NotificationBell } from '@/ui/pictures/NotificationBell';
import { Card } from '@/ui/sections/Card';
import { MenuRow } from '@/ui/sections/MenuRow';
import { EmptyState } from '@/ui/states/EmptyState';
import { Spinner } from '@/ui/states/Spinner';
import { Text } from '@/ui/texts/Text';
import { colors, rem } from '@/ui/theme/theme';

const nothing = () => undefined;

/** What the screens are put together of. */
export const KitPieces = () => (
  <>
    <KitSection title="Cards and menus">
      <Card title="Revenue" aside={<Spinner />}>
        <Text>One subject of a screen.</Text>
      </Card>
      <Card isFlush title="Shop">
        <MenuRow icon="clock-o" title="Opening hours" value="9:00 - 21:00" onPress={nothing} />
        <MenuRow icon="users" title="Staff" text="Florists and couriers" onPress={nothing} />
        <MenuRow
          icon="bell-o"
          title="Notices"
          aside={<ToggleSwitch checked label="Notices" onPress={nothing} />}
        />
        <MenuRow isLast disabled icon="credit-card" title="Card" onPress={nothing} />
      </Card>
      <EmptyState
        picture={<NotificationBell width={rem(6)} />}
        title="You have no reviews yet"
        text="Once you receive the first review, it will appear here"
        button={{ title: 'Invite a customer', onPress: nothing }}
      />
    </KitSection>
    <KitSection title="Faces">
      <KitRow>
        {['Anna', 'Boris', 'Chloé', 'Дарья', 'Emil', ''].map((name) => (
          <Avatar key={name} name={name} size={rem(3)} />
        ))}
      </KitRow>
    </KitSection>
    <KitSection title="Figures">
      <Figures />
    </KitSection>
  </>
);

const DAYS = [12400, 8150, 0, 15900, 21300, 18700, 9900, 11200, 14600, 13100, 22500, 19800];
const PERIODS = ['Week', 'Month', 'Year'].map((title, value) => ({ title, value }));
const MARKS = [5, 4, 3, 2, 1];

function Figures() {
  const [period, setPeriod] = useState(1);
  const [selected, setSelected] = useState(4);
  const days = DAYS.slice(0, [7, 12, 4][period]);
  return (
    <>
      <Chips label="Period" items={PERIODS} value={period} onPress={setPeriod} testID="kit_period" />
      <Tabs items={PERIODS} value={period} onPress={setPeriod} testID="kit_tab" />
      <Segments label="Period" items={PERIODS} value={period} onChange={setPeriod} testID="kit_segment" />
      <Card>
        <LineChart
          label="Revenue"
          points={days.map((value, index) => ({ value, label: `${index + 1} Dec` }))}
          selected={selected}
          onPress={(index) => setSelected(index === selected ? -1 : index)}
          formatValue={(value) => `${value / 1000}k`}
          testID="kit_chart"
        />
      </Card>
      <Card>
        {MARKS.map((mark) => (
          <BarRow
            key={mark}
            name={`${mark} / 5`}
            label={
              <>
                <Text kind="d2">{mark}</Text>
                <FontAwesome name="star" size={rem(0.8)} color={colors.gray} />
              </>
            }
            count={mark * mark * 3}
            total={165}
          />
        ))}
      </Card>
    </>
  );
}
