import { useState, type ReactNode } from 'react';
import { Typography } from '@/_shared/design-system/components/Typography';
import { timeText, weekdaysText } from '@/app/core/dates';
import { Spoken } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { OptionDrawer, type DrawerProps } from '../option-drawer/OptionDrawer';
import { TimeWheels } from '../option-drawer/TimeWheels';
import { SegmentedControl } from '../segmented-control/SegmentedControl';
import { byStart, passesMidnight, slotProblem, slotText, type SlotProblem, type TimeSlot } from './model/timeSlots';

export interface SlotRules<Slot> {
  /** Times that the slot must not overlap, such as those of other schedules. */
  taken?: readonly TimeSlot[];
  minuteStep?: number;
  /** Renders controls for a slot's other values, such as its temperature. */
  renderMore?: (slot: Slot, onChange: (slot: Slot) => void) => ReactNode;
}

interface SlotDrawerProps<Slot> extends DrawerProps<Slot>, SlotRules<Slot> {
  value: Slot;
  /** Returns the slots that it would replace. */
  replacedBy?: (slot: Slot) => readonly Slot[];
}

function problemText(problem: SlotProblem): string {
  if (problem.kind === 'noLength') return translate('BLOCKS.SCHEDULE.NO_LENGTH');
  if (problem.kind === 'endsBeforeStart') return translate('BLOCKS.SCHEDULE.ENDS_BEFORE_START');
  const { days } = problem.other;
  return translate('BLOCKS.SCHEDULE.OVERLAPS', {
    slot: slotText(problem.other) + (days ? ` (${weekdaysText(days)})` : ''),
  });
}

const ends = [
  { value: 'start', key: 'BLOCKS.SCHEDULE.FROM' },
  { value: 'end', key: 'BLOCKS.SCHEDULE.UNTIL' },
] as const;

interface SlotTimesProps<Slot> {
  slot: Slot;
  onChange: (slot: Slot) => void;
  minuteStep?: number;
}

/** The start and the end of a slot, edited with one pair of wheels. */
function SlotWheels<Slot extends TimeSlot>({ slot, onChange, minuteStep }: SlotTimesProps<Slot>) {
  const [turned, setTurned] = useState<'start' | 'end'>('start');
  return (
    <>
      <SegmentedControl
        accessibilityLabel={translate('BLOCKS.SCHEDULE.SLOT')}
        segments={ends.map(({ value, key }) => ({ value, label: translate(key, { time: timeText(slot[value]) }) }))}
        value={turned}
        onChange={setTurned}
      />
      <TimeWheels
        key={turned}
        value={slot[turned]}
        minuteStep={minuteStep}
        onChange={(time) => onChange({ ...slot, [turned]: time })}
      />
    </>
  );
}

/** Keeps its line while there's nothing to say, so that nothing below it moves. */
const SlotNote = ({ text }: { text?: string }) => (
  <Spoken text={text} role="status">
    <Typography variant="body_sm_regular" textAlign="center">
      {text ?? '\u00A0'}
    </Typography>
  </Spoken>
);

/** The times of a slot that may run past midnight. */
export const SlotTimes = <Slot extends TimeSlot>(props: SlotTimesProps<Slot>) => (
  <>
    <SlotWheels {...props} />
    <SlotNote text={passesMidnight(props.slot) ? translate('BLOCKS.SCHEDULE.ENDS_NEXT_DAY') : undefined} />
  </>
);

const replacedText = (slots: readonly TimeSlot[]) =>
  slots.length > 0
    ? translate('BLOCKS.SCHEDULE.REPLACES', { slots: byStart(slots).map(slotText).join(', ') })
    : undefined;

/** A drawer to edit a slot's start and end. An empty, reversed or overlapping slot can't be confirmed. */
export function SlotDrawer<Slot extends TimeSlot>(props: SlotDrawerProps<Slot>) {
  const { taken = [], minuteStep, renderMore, replacedBy, ...drawer } = props;
  const problemOf = (slot: Slot) => {
    const problem = slotProblem(slot, taken);
    return drawer.problemOf?.(slot) ?? (problem && problemText(problem));
  };
  return (
    <OptionDrawer {...drawer} problemOf={problemOf}>
      {(chosen, onChange) => {
        const slot = chosen ?? drawer.value;
        return (
          <>
            <SlotWheels slot={slot} onChange={onChange} minuteStep={minuteStep} />
            {renderMore?.(slot, onChange)}
            {replacedBy && <SlotNote text={replacedText(replacedBy(slot))} />}
          </>
        );
      }}
    </OptionDrawer>
  );
}
