/*
 * Gives one schedule its switch, combining the stored position with the progress of a change.
 * `onChange` either sends at once or hands the sending to the conflict modal as a callback, so
 * nothing is sent until that runs.
 */
import type { Action } from '@reduxjs/toolkit';
import { useState } from 'react';
import type { SettingState } from '@/_shared/design-system/model/SettingState';
import { useSchedulingConflict } from '../forms/useSchedulingConflict';
import { collisionsOf } from '../model/conflicts';
import { isSwitchedOn, type Timed } from '../model/Timed';
import { useScheduleChange } from '../useScheduleChange';

export interface ScheduleSwitch {
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  state?: SettingState;
}

/** The switch of a schedule in a list of `all`. Switching on one that overlaps another asks first. */
export function useScheduleSwitch(
  schedule: Timed,
  all: readonly Timed[],
  changeOf: (isOn: boolean) => Action,
): ScheduleSwitch {
  const { submit, isSaving, hasFailed } = useScheduleChange();
  const { openSchedulingConflictModal } = useSchedulingConflict();
  // Read only while saving. Afterwards the stored schedule decides again, so a failed change falls
  // back by itself.
  const [wished, setWished] = useState(false);

  function send(isOn: boolean) {
    setWished(isOn);
    submit(changeOf(isOn));
  }
  return {
    isOn: isSaving ? wished : isSwitchedOn(schedule),
    state: isSaving ? 'waiting' : hasFailed ? 'failed' : undefined,
    onChange(isOn) {
      // Ignores presses during a save, so `wished` keeps matching the change under way.
      if (isSaving) return;
      if (isOn && collisionsOf(schedule, all).length > 0) openSchedulingConflictModal(() => send(isOn));
      else send(isOn);
    },
  };
}
