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

/** The switches of a list. One changes at a time, and who switches on a schedule in another's way is asked first. */
export function useScheduleSwitches(all: readonly Timed[]) {
  const { submit, isSaving, hasFailed } = useScheduleChange();
  const { openSchedulingConflictModal } = useSchedulingConflict();
  const [wish, setWish] = useState<{ id: Timed['id']; isOn: boolean }>();

  return (schedule: Timed, changeOf: (isOn: boolean) => Action): ScheduleSwitch => {
    const isWished = wish !== undefined && wish.id === schedule.id;
    return {
      isOn: isWished && isSaving ? wish.isOn : isSwitchedOn(schedule),
      state: (isWished && ((isSaving && 'waiting') || (hasFailed && 'failed'))) || undefined,
      onChange(isOn) {
        if (isSaving) return;
        const send = () => {
          setWish({ id: schedule.id, isOn });
          submit(changeOf(isOn));
        };
        if (isOn && collisionsOf(schedule, all).length > 0) openSchedulingConflictModal(send);
        else send();
      },
    };
  };
}
