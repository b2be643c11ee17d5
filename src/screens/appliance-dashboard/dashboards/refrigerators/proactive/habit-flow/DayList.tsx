/*
 * Lets the person tick morning and evening for each shopping day. The list holds no state of its
 * own: a press copies the day with one part flipped, the list puts that copy into a new array, and
 * the parent gets the whole array through onChange. The parent has to pass the new days back in
 * for the tick to appear.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import type { ShoppingDay } from '@/services/model/records/HabitProfile';
import { ChoiceCard } from '../ChoiceCard';
import { isChosen } from '../model/shoppingDays';
import { Question } from './Question';

/**
 * The order here is the order on the card. The const assertion keeps the part names as literal
 * types, so they can index a ShoppingDay.
 */
const parts = [
  { part: 'morning', label: 'REF.PROFILE_HABIT.MORNING' },
  { part: 'evening', label: 'REF.PROFILE_HABIT.EVENING' },
] as const;

/**
 * A day has no switch of its own, and its look follows from isChosen. Each checkbox flips one part
 * and leaves the other: with morning ticked and evening not, pressing evening gives a day with
 * both.
 */
function DayCard({ day, onChange }: { day: ShoppingDay; onChange: (day: ShoppingDay) => void }) {
  // The text and icons change colour together with the card, so that they stay readable on its
  // chosen background.
  const color = isChosen(day) ? colors.solidWhite : colors.mineShaft;
  return (
    <ChoiceCard isChosen={isChosen(day)}>
      <Box flex={1}>
        <Typography variant={isChosen(day) ? 'body_md_bold' : 'body_md_regular'} color={color}>
          {translate(day.name)}
        </Typography>
      </Box>
      {parts.map(({ part, label }) => (
        <CustomPressable
          key={part}
          accessibilityRole="checkbox"
          accessibilityLabel={`${translate(day.name)}, ${translate(label)}`}
          accessibilityState={{ checked: day[part] }}
          onPress={() => onChange({ ...day, [part]: !day[part] })}
        >
          <Box flexDirection="row" alignItems="center" gap={4} minHeight={44} paddingHorizontal={4}>
            <IconMonochrome
              name={day[part] ? 'icon.common.icon-checkbox-filled' : 'icon.common.icon-checkbox-blank'}
              color={color}
            />
            <Typography variant="body_md_regular" color={color}>
              {translate(label)}
            </Typography>
          </Box>
        </CustomPressable>
      ))}
    </ChoiceCard>
  );
}

interface DayListProps {
  days: readonly ShoppingDay[];
  onChange: (days: readonly ShoppingDay[]) => void;
}

/**
 * The changed day is found by identity, so the other days stay the same objects in the same order.
 * The name serves as both the React key and the text key, so it has to be unique within the list.
 */
export const DayList = ({ days, onChange }: DayListProps) => (
  <>
    <Question title="REF.PROFILE_HABIT.QUESTION_WHEN" subtitle="REF.PROFILE_HABIT.QUESTION_WHEN_SUBTITLE" />
    <Box gap={8}>
      {days.map((day) => (
        <DayCard
          key={day.name}
          day={day}
          onChange={(changed) => onChange(days.map((each) => (each === day ? changed : each)))}
        />
      ))}
    </Box>
  </>
);
