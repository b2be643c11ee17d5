/*
 * Lets the user choose when the oven starts or when the program ends. OptionDrawer passes the
 * edited schedule to the controls and takes their changes, and scheduleProblem judges it against
 * the present minute. What leaves on confirming is a schedule; NewCooking turns it into a delay.
 */
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { TimeWheels } from '@/_shared/blocks/option-drawer/TimeWheels';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { translate } from '@/app/core/translate';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { firstTimeAfter, MINUTE_STEP } from '@/scheduling/forms/model/delayedCooking';
import { WaitingFoodNote } from '@/scheduling/forms/oven/WaitingFoodNote';
import { delayOf, scheduleProblem, type Schedule } from './model/schedule';

/**
 * as const keeps the values as literals, so the chosen segment fits the type of startEnd.
 */
const edges = [
  { value: 'start_at', key: 'GLOBALS.GENERAL.START_AT' },
  { value: 'end_at', key: 'GLOBALS.GENERAL.FINISH_AT' },
] as const;

interface ScheduleDrawerProps {
  isVisible: boolean;
  /** The duration of the whole program in minutes. */
  duration: number;
  /** The program's definition of it. */
  delayTime: ParameterDefinition | undefined;
  /**
   * Gets the edge and the time, not a delay, because the delay depends on the moment of
   * confirming.
   */
  onConfirm: (schedule: Schedule) => void;
  onClose: () => void;
}

/** Schedules the oven's start, or the time when its last dish is done. */
export function ScheduleDrawer({ duration, delayTime, ...drawer }: ScheduleDrawerProps) {
  // Suggestion, check and note share this one value, so they agree within a render.
  const now = usePresentMinute();
  // An end needs room for the whole program: at 18:00 with 80 minutes it can't be before 19:20,
  // whereas a start counts from now.
  const soonest = (startEnd: Schedule['startEnd']): Schedule => ({
    startEnd,
    time: firstTimeAfter(startEnd === 'end_at' ? duration : 0, now),
  });

  // Switching between start and end drops the chosen time for the soonest one of the new edge,
  // since a possible start may be too early as an end. The key then mounts new TimeWheels, which
  // begin at that time instead of keeping their old position.
  return (
    <OptionDrawer
      {...drawer}
      title={translate('GLOBALS.GENERAL.SCHEDULE')}
      confirmLabel={translate('GLOBALS.GENERAL.SAVE_SCHEDULE')}
      value={soonest('start_at')}
      problemOf={(schedule) => scheduleProblem(schedule, duration, now, delayTime)}
    >
      {(schedule = soonest('start_at'), onChange) => (
        <>
          <SegmentedControl
            accessibilityLabel={translate('GLOBALS.GENERAL.SCHEDULE')}
            segments={edges.map(({ value, key }) => ({ value, label: translate(key) }))}
            value={schedule.startEnd}
            onChange={(startEnd) => onChange(soonest(startEnd))}
          />
          <TimeWheels
            key={schedule.startEnd}
            value={schedule.time}
            onChange={(time) => onChange({ ...schedule, time })}
            minuteStep={MINUTE_STEP}
          />
          <WaitingFoodNote minutes={Number(delayOf(schedule, duration, now, delayTime))} />
        </>
      )}
    </OptionDrawer>
  );
}
