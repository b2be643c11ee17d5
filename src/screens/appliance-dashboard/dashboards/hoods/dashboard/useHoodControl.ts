/*
 * Joins the definition, value and change state of one hood setting with the functions that change
 * it.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useSetting } from '@/appliances/hooks/useSetting';
import type { HoodControl, HoodValues } from '../model/HoodCommandParameters';
import { getHoodSettings } from '../state/hoodSelectors';
import { hoodSlice } from '../state/hoodSlice';

const { sendCommandHood, storeSendCommandParameters } = hoodSlice.actions;

/** A setting of the active hood. */
export function useHoodControl(control: HoodControl) {
  const dispatch = useAppDispatch();
  const definition = useAppSelector((store) => getHoodSettings(store)?.[control]);
  const { value, state } = useSetting(control);
  const isOn = value === '1';

  /** `others` are sent in the same command. */
  function choose(chosen: string, others?: HoodValues) {
    // The chosen value comes last, so it wins over the same key in others. The values must be
    // stored before sending, because the command gets just the control's name.
    dispatch(storeSendCommandParameters({ ...others, [control]: chosen }));
    dispatch(sendCommandHood(control));
  }
  // For on/off settings: turn((wasOn) => !wasOn) sends 0 if the value was 1.
  const turn = (next: (wasOn: boolean) => boolean) => choose(next(isOn) ? '1' : '0');

  return { definition, isAvailable: !!definition, value, isOn, state, choose, turn };
}
