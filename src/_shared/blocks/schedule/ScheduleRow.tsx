/*
 * Lays out one schedule as two press areas side by side: the framed texts, which open it, and a
 * switch if a toggle is given. The row keeps no state; a press on the switch only reports the
 * opposite of isOn, and the look changes once the caller passes the new value. Without a toggle, a
 * chevron takes the place of the switch.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { ToggleMark } from '@/_shared/design-system/components/items/ToggleMark';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { SettingState } from '@/_shared/design-system/model/SettingState';
import { timeText, weekdaysText } from '@/app/core/dates';
import { slotText } from './model/timeSlots';

interface ScheduleRowProps {
  /** What is scheduled. */
  title: string;
  /** "HH:mm". */
  start: string;
  /**
   * Left out for a schedule that has only a starting time.
   */
  end?: string;
  /** Replaces the times: "All day". */
  hours?: string;
  /** The weekdays on which it repeats, or a text for any other date: "Once, 12 March". */
  days: readonly number[] | string;
  /** Opens it. */
  onPress: () => void;
  /** For a schedule that can be switched off without being deleted. */
  toggle?: { isOn: boolean; onChange: (isOn: boolean) => void; state?: SettingState };
  /**
   * Set on the part that opens the schedule, not on the switch.
   */
  testID?: string;
}

/** A schedule in a list: when, what, and whether it's on. */
export function ScheduleRow({ title, start, end, hours, days, onPress, toggle, testID }: ScheduleRowProps) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  // The item's background and corners go on the outer box, so that the frame and the switch look
  // like one item.
  const { item } = componentTkn;
  // The replacement text wins over both times. Otherwise a start of 09:15 alone gives one time,
  // while 06:30 and 08:00 give a range. The switch's label repeats this text, which tells
  // schedules with the same title apart.
  const time = hours ?? (end === undefined ? timeText(start) : slotText({ start, end }));
  // Compared with false because a row without a toggle has undefined here and must not be muted.
  const isResting = toggle?.isOn === false;
  const muted = semanticTkn.colors.kuv_sem_color_onSurface_secondary;
  // Adds a spinner beside the switch and reports it as busy; the mark keeps following isOn.
  const isWaiting = toggle?.state === 'waiting';
  return (
    <Box
      flexDirection="row"
      borderRadius={item.kuv_comp_item_cornerRadius}
      backgroundColor={item.kuv_comp_item_backgroundColor}
    >
      <View style={styles.grows}>
        <ItemFrame onPress={onPress} testID={testID}>
          <View style={styles.grows}>
            <Typography variant="title_sm" color={isResting ? muted : undefined}>
              {time}
            </Typography>
            <ItemCore
              title={title}
              description={typeof days === 'string' ? days : weekdaysText(days)}
              state={toggle?.state}
              isDisabled={isResting}
            />
          </View>
          {!toggle && <IconMonochrome name="icon.common.chevron-right" />}
        </ItemFrame>
      </View>
      {toggle && (
        <CustomPressable
          accessibilityRole="switch"
          accessibilityLabel={`${title}, ${time}`}
          accessibilityState={{ checked: toggle.isOn, busy: isWaiting }}
          onPress={() => toggle.onChange(!toggle.isOn)}
          style={[styles.toggle, { paddingEnd: item.kuv_comp_item_padding }]}
        >
          {isWaiting && <Spinner size={18} color={muted} />}
          <ToggleMark isOn={toggle.isOn} />
        </CustomPressable>
      )}
    </Box>
  );
}

/**
 * The first style is used twice: around the frame, so that it fills the width the switch leaves,
 * and around the texts within it.
 */
const styles = StyleSheet.create({
  grows: { flex: 1, gap: 2 },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
