/*
 * Edits the weekly sleep slot of the purifier in a draft, which starts from the stored schedule or
 * from a default night. A save is sent directly unless the slot overlaps the diffuser's; then the
 * user has to confirm it. Deletion has a question too. Both requests go through one `submit`,
 * which returns to the dashboard when it succeeds.
 */
import { useState } from 'react';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { slotText } from '@/_shared/blocks/schedule/model/timeSlots';
import { weekdaysText } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import { StaleNote } from '../../../../components/StaleNote';
import { SlotFields, slotProblemOf } from '../components/SlotFields';
import { diffuserSlotOf, overlapsDiffuser, sleepSlotOf, slotToSend, type Slot } from '../model/schedules';
import { airPurifierSlice } from '../state/airPurifierSlice';
import { useReading } from '../useReading';

const { actions, selectors } = airPurifierSlice;

/**
 * Ends before it starts, so it runs past midnight into the next day. No weekday is chosen yet.
 */
const NIGHT: Slot = { start: '22:00', end: '06:00', days: [] };

const toDashboard = () => NavigationService.navigate(Screen.ApplianceDashboardWithTab);

/** The weekly schedule on which the purifier switches to sleep mode. */
export function SleepModeScheduleScreen() {
  const { isStale, ...reading } = useReading('scheduledPrograms');
  // Holds the schedules of both kinds, so one reading provides the slot to edit and the one to
  // compare it with. Undefined until it has been read.
  const stored = useAppSelector(selectors.getScheduledPrograms)?.payload;
  const sleep = sleepSlotOf(stored);
  const diffuser = diffuserSlotOf(stored);
  // Stored separately from the schedule, under the purifier and the kind. Undefined if no offset
  // is known for this schedule.
  const timezoneOffset = useAppSelector((state) => selectors.getScheduleOffset(state, 'sleepMode'));
  // The offset belongs to the stored slot and is added only to that; `NIGHT` starts without one.
  const draft = useDraft(sleep ? { ...sleep, timezoneOffset } : NIGHT);
  const { submit, ...saving } = useScheduleChange();
  // One state for both questions, so they can't be open together.
  const [question, setQuestion] = useState<'overlap' | 'delete'>();

  // Takes the times from the draft, not from the slot that `onSave` passes. A confirmed overlap
  // therefore saves what the draft holds when the user answers, so the question mustn't stay open
  // over a different draft. `type` comes last and fixes the kind.
  const save = () => submit(actions.sendScheduleAP({ ...slotToSend(draft.values), type: 'sleepMode' }), toDashboard);
  // Makes an `onAnswer` handler from an action. The question closes after either answer, but the
  // action runs only after a "yes".
  const answering = (act: () => void) => (isConfirmed: boolean) => {
    setQuestion(undefined);
    if (isConfirmed) act();
  };

  // For example, 13:00 to 15:00 on day 0 overlaps a diffuser slot from 14:00 to 16:00 on the same
  // day: `onSave` opens the question and sends nothing yet. The remove button is there only if a
  // sleep slot is stored.
  return (
    <DraftPage
      {...reading}
      {...saving}
      title={translate('AP.SLEEP_MODE_SCHEDULE.SLEEP_MODE')}
      subtitle={translate('AP.SLEEP_MODE_SCHEDULE.SCHEDULE_DESCRIPTION')}
      draft={draft}
      problem={slotProblemOf(draft.values)}
      saveLabel={translate('OV.SCHEDULE_PROGRAM.SAVE_SCHEDULE')}
      onSave={(slot) => (overlapsDiffuser(slot, diffuser) ? setQuestion('overlap') : save())}
      removeButton={
        sleep && { label: translate('GLOBALS.GENERAL.DELETE_SCHEDULE'), onPress: () => setQuestion('delete') }
      }
    >
      {isStale && <StaleNote />}
      <SlotFields slot={draft.values} onChange={draft.change} />
      {/* Not beside the page: until the schedule has been read, a "yes" would save other times. */}
      <QuestionDialog
        isVisible={question === 'overlap'}
        title={translate('AP.SLEEP_MODE_SCHEDULE.OVERLAP')}
        description={translate(
          'AP.SLEEP_MODE_SCHEDULE.OVERLAP_SUBTITLE',
          diffuser && { slot: slotText(diffuser), days: weekdaysText(diffuser.days) },
        )}
        button={{ label: translate('AP.SLEEP_MODE_SCHEDULE.SAVE_ANYWAY') }}
        onAnswer={answering(save)}
      />
      <QuestionDialog
        isVisible={question === 'delete'}
        title={translate('AP.SLEEP_MODE_SCHEDULE.DELETE')}
        description={translate('AP.SLEEP_MODE_SCHEDULE.DELETE_SUBTITLE')}
        button={{ label: translate('GLOBALS.GENERAL.DELETE_SCHEDULE'), variant: 'dangerPrimary' }}
        onAnswer={answering(() => submit(actions.deleteSchedulation('sleepMode'), toDashboard))}
      />
    </DraftPage>
  );
}
