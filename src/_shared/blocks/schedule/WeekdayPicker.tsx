/*
 * Shows the week as a row of pressable days in the order of the language, while the values stay
 * numbers counted from Monday. The selection belongs to the caller: a press only reports the new
 * list. With isSingle the days act as radio buttons, otherwise as checkboxes.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { shownWeekdays, weekdayName } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { toggled } from '../choices/model/Choice';

interface WeekdayPickerProps {
  /** Monday is 0, whichever day the language shows first. */
  days: readonly number[];
  /** In rising order. */
  onChange: (days: number[]) => void;
  /** Only one day can be selected: a press replaces it. */
  isSingle?: boolean;
  /** One letter for each day. */
  hasInitials?: boolean;
}

/** The longest label that fits into a day's circle. */
const LONGEST = 4;

export function WeekdayPicker({ days, onChange, isSingle = false, hasInitials = false }: WeekdayPickerProps) {
  const { colors } = useDesignSystem().semanticTkn;
  // Only the positions depend on the language; these are the same numbers as in the selection.
  const week = shownWeekdays();
  // The hook has to come first: behind the other condition it would be skipped in some renders,
  // which React's rules for hooks forbid. A single name of five characters is enough to shorten
  // the whole week, so the labels stay alike.
  const isTight = useIsLargeText() || week.some((day) => weekdayName(day, 'short').length > LONGEST);
  const length = hasInitials || isTight ? 'narrow' : 'short';
  // Both looks set a border colour, since the border's width applies to every day.
  const chosen = {
    backgroundColor: colors.kuv_sem_color_accent_primary,
    borderColor: colors.kuv_sem_color_accent_primary,
  };
  const other = {
    backgroundColor: colors.kuv_sem_color_surface_containerLow,
    borderColor: colors.kuv_sem_color_stroke_divider_primary,
  };
  return (
    <View
      role={isSingle ? 'radiogroup' : 'group'}
      accessibilityLabel={translate('BLOCKS.SCHEDULE.DAYS')}
      style={styles.week}
    >
      {week.map((day) => {
        // In a single choice, pressing the selected day reports it again, so it can't be cleared.
        // Otherwise the list is sorted after the change: adding 0 to 1 and 3 gives 0, 1, 3. The
        // full name is the accessibility label even where one letter is shown.
        const isChosen = days.includes(day);
        return (
          <CustomPressable
            key={day}
            accessibilityRole={isSingle ? 'radio' : 'checkbox'}
            accessibilityLabel={weekdayName(day)}
            accessibilityState={{ checked: isChosen }}
            onPress={() => onChange(isSingle ? [day] : toggled(days, day).sort((a, b) => a - b))}
            style={[styles.day, isChosen ? chosen : other]}
            pressableStyle={{ borderRadius: SIDE, backgroundColor: colors.kuv_sem_color_stateLayer_neutral }}
          >
            <Typography
              variant="body_sm_bold"
              numberOfLines={1}
              color={isChosen ? colors.kuv_sem_color_onAccent_primary : undefined}
            >
              {weekdayName(day, length)}
            </Typography>
          </CustomPressable>
        );
      })}
    </View>
  );
}

/**
 * Height and corner radius in one: a radius above half the height keeps the ends round at any
 * width. It's read only while rendering, so it can be declared below the component.
 */
const SIDE = 48;

const styles = StyleSheet.create({
  week: { flexDirection: 'row', gap: 4 },
  day: { flex: 1, height: SIDE, alignItems: 'center', justifyContent: 'center', borderRadius: SIDE, borderWidth: 1 },
});
