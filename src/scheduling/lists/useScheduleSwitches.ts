/*
 * Serves the switches of a whole list from a single hook, keeping the wishes in one record by
 * schedule id. The returned function calls no hooks, so it can run in a loop over the rows. A
 * change is marked as waiting, sent, and then marked with its outcome.
 */
import type { Action } from '@reduxjs/toolkit';
import { useState } from 'react';
import type { SettingState } from '@/_shared/design-system/model/SettingState';
import { useSchedulingConflict } from '../forms/useSchedulingConflict';
import { collisionsOf } from '../model/conflicts';
import { isSwitchedOn, type Timed } from '../model/Timed';
import type { Outcome } from '../state/scheduleSlice';
import { useSendScheduleChange } from '../useSendScheduleChange';

export interface ScheduleSwitch {
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  state?: SettingState;
}

interface Wish {
  isOn: boolean;
  outcome: Outcome | undefined;
}

/** The switches of a list. Switching on a schedule that overlaps another asks first. */
export function useScheduleSwitches(all: readonly Timed[]) {
  const { send: sendChange } = useSendScheduleChange();
  const { openSchedulingConflictModal } = useSchedulingConflict();
  /** Switch positions that aren't confirmed yet, by schedule id. */
  const [wishes, setWishes] = useState<Partial<Record<string, Wish>>>({});

  return (schedule: Timed, changeOf: (isOn: boolean) => Action): ScheduleSwitch => {
    // Ids may be numbers or strings, so 7 and '7' share one entry.
    const id = String(schedule.id);
    const { isOn: wished = false, outcome } = wishes[id] ?? {};
    const isWaiting = outcome === 'waiting';

    async function send(isOn: boolean) {
      // Merges into the latest record, not the one from this render: if a second switch is sent
      // while the first waits, the first one's answer must not erase the second's entry.
      const tell = (told: Outcome | undefined) => setWishes((known) => ({ ...known, [id]: { isOn, outcome: told } }));
      tell('waiting');
      tell(await sendChange(changeOf(isOn)));
    }
    // The wish shows only while waiting. After that the stored schedule gives the position, and a
    // saved change needs no mark.
    return {
      isOn: isWaiting ? wished : isSwitchedOn(schedule),
      state: outcome === 'saved' ? undefined : outcome,
      onChange(isOn) {
        if (isWaiting) return;
        if (isOn && collisionsOf(schedule, all).length > 0) openSchedulingConflictModal(() => void send(isOn));
        else void send(isOn);
      },
    };
  };
}
