/*
 * Shows a note once the dust total is due, provided that a reminder was wanted. The wish is set by
 * `confirmDustReset` and withdrawn by the note's button.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { numberOf } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import { Note, NoteButton } from '../../../../components/Note';
import { isTimeToDust } from '../model/dustBands';
import { airScannerSlice } from '../state/airScannerSlice';

const { actions, selectors } = airScannerSlice;

/** A reminder for people who have enabled it when they reset the counter. */
export function DustReminder() {
  const dispatch = useAppDispatch();
  const isWanted = useAppSelector(selectors.getReminderModalResetDust);
  const isDue = isTimeToDust(numberOf(useParameter('dustLevelTotal')));
  // Comes after the hooks, because React needs the same hooks to run in each render.
  if (!isWanted || !isDue) return null;
  return (
    <Note title="AS.DUST_REMINDER.TITLE" description="AS.DUST_REMINDER.DESCRIPTION">
      <NoteButton label="AS.DUST_REMINDER.STOP" onPress={() => dispatch(actions.setReminderModalResetDust(false))} />
    </Note>
  );
}
