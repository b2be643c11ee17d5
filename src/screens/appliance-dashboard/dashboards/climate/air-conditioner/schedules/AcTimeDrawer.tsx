/*
 * Lets a person choose when an air conditioner schedule starts and, if wanted, when it ends. The
 * choice is one slot of two time strings, in which an empty end stands for a schedule with just a
 * start. The segments, the wheels and the text below are all derived from that slot, so switching
 * segments does no more than fill or empty the end. On confirmation both strings go into the
 * form's `time` as a single change.
 */
import { useState } from 'react';
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { TimeWheels } from '@/_shared/blocks/option-drawer/TimeWheels';
import { SlotTimes } from '@/_shared/blocks/schedule/SlotDrawer';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { minutesOfTime, timeOfMinutes } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { firstTimeAfter } from '@/scheduling/forms/model/delayedCooking';
import type { StepDrawerProps } from '@/scheduling/forms/model/StepDrawer';
import { formatTimeString } from '@/scheduling/model/scheduleRows';
import { AlertLine } from './AlertLine';
import { timeData } from './model/formChoices';

const USUAL_MINUTES = 120;

/**
 * Used when a range is chosen and no end is set yet: a start of 20:30 is minute 1230, plus 120 is
 * 1350, so the range ends at 22:30.
 */
const usualEndOf = (start: string) => timeOfMinutes(minutesOfTime(start) + USUAL_MINUTES);

/** A start time, and optionally an end time. The text at the bottom follows the selected times. */
export function AcTimeDrawer({ drawer, form: { time }, onConfirm }: StepDrawerProps) {
  // Kept in state so that the default start stays put while the drawer re-renders and the clock
  // moves on.
  const [soon] = useState(() => firstTimeAfter(5, Date.now()));
  // An empty start also falls back to the default, whereas an empty end is kept because it means
  // there is none.
  const value = { start: time.startTime || soon, end: time.endTime ?? '' };
  return (
    <OptionDrawer
      {...drawer}
      value={value}
      problemOf={({ start, end }) => (start === end ? translate('BLOCKS.SCHEDULE.NO_LENGTH') : undefined)}
      onConfirm={({ start, end }) => onConfirm({ changes: { time: { startTime: start, endTime: end } } })}
    >
      {(slot = value, onChange) => {
        const { start, end } = slot;
        return (
          <>
            <SegmentedControl
              accessibilityLabel={drawer.title}
              segments={timeData.map(({ id, label }) => ({ value: id, label: translate(label) }))}
              value={end ? 'TIME_RANGE' : 'START_TIME'}
              onChange={(kind) => onChange({ start, end: kind === 'TIME_RANGE' ? end || usualEndOf(start) : '' })}
            />
            {end ? (
              <SlotTimes slot={slot} onChange={onChange} />
            ) : (
              <TimeWheels value={start} onChange={(turned) => onChange({ start: turned, end })} />
            )}
            <AlertLine
              text={translate(end ? 'AC.PROGRAM_SCHEDULE.TIME_RANGE_END_FOOTER' : 'AC.START_TIME_DRAWER.FOOTER_TEXT', {
                time_start: formatTimeString(start),
                time_end: formatTimeString(end),
              })}
            />
          </>
        );
      }}
    </OptionDrawer>
  );
}
