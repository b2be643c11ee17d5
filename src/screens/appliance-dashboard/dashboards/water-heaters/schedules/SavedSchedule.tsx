/*
 * Turns a flag in the schedule slice into a toast and renders nothing itself. Three things must
 * hold at once: the flag is set, the program saved last belongs to the active appliance, and the
 * screen is focused. The effect then calls `tell`, which shows the toast and clears the flag, so
 * that a later focus doesn't repeat it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useNotification } from '@/notifications/useNotification';
import { programTitle } from '@/scheduling/forms/model/stepValues';
import { scheduleSlice } from '@/scheduling/state/scheduleSlice';

const { actions, selectors } = scheduleSlice;

/** Shows a toast once after a new schedule for the active heater was saved. Only on the focused tab. */
export function SavedSchedule() {
  const dispatch = useAppDispatch();
  const { toastMessageV2 } = useNotification();
  const isFocused = useIsFocused();
  const macAddress = useMacAddress();
  const program = useAppSelector((state) => selectors.getLastProgramSaved(state)?.programName);
  const isAdded = useAppSelector(
    (state) => selectors.getScheduleAdded(state) && selectors.getLastProgramSaved(state)?.macAddress === macAddress,
  );
  // As an effect event it reads the latest program name without being a dependency, so a changed
  // name alone doesn't run the effect again.
  const tell = useEffectEvent(() => {
    toastMessageV2('', { text: translate('WH.SCHEDULE_PROGRAM.SAVED', { program: programTitle(program) }) });
    dispatch(actions.scheduleAdded(false));
  });
  useEffect(() => {
    if (isAdded && isFocused) tell();
  }, [isAdded, isFocused]);
  return null;
}
