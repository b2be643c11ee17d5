import { useState } from 'react';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { slotText } from '@/_shared/blocks/schedule/model/timeSlots';
import { weekdaysText } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import { StaleNote } from '../../../../components/StaleNote';
import { Question } from '../components/Question';
import { SlotFields, slotProblemOf } from '../components/SlotFields';
import { diffuserSlotOf, overlapsDiffuser, sleepSlotOf, slotToSend, type Slot } from '../model/schedules';
import { airPurifierSlice } from '../state/airPurifierSlice';
import { useReading } from '../useReading';

const { actions, selectors } = airPurifierSlice;

const NIGHT: Slot = { start: '22:00', end: '06:00', days: [] };

const toDashboard = () => NavigationService.navigate(Screen.ApplianceDashboardWithTab);

/** The days and times on which the purifier turns to sleep mode by itself. */
export function SleepModeScheduleScreen() {
  const { isStale, ...reading } = useReading('scheduledPrograms');
  const stored = useAppSelector(selectors.getScheduledPrograms)?.payload;
  const sleep = sleepSlotOf(stored);
  const diffuser = diffuserSlotOf(stored);
  const draft = useDraft(sleep ?? NIGHT);
  const { submit, ...saving } = useScheduleChange();
  const [question, setQuestion] = useState<'overlap' | 'delete'>();

  const save = () => submit(actions.sendScheduleAP({ ...slotToSend(draft.values), type: 'sleepMode' }), toDashboard);
  // The page has counted the press as a saving. After a no it has to guard the draft again.
  const leaving = { onClose: () => setQuestion(undefined), onCancel: () => draft.change({}) };

  return (
    <>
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
      </DraftPage>
      <Question
        isVisible={question === 'overlap'}
        title={translate('AP.SLEEP_MODE_SCHEDULE.OVERLAP')}
        description={translate(
          'AP.SLEEP_MODE_SCHEDULE.OVERLAP_SUBTITLE',
          diffuser && { slot: slotText(diffuser), days: weekdaysText(diffuser.days) },
        )}
        confirmLabel={translate('AP.SLEEP_MODE_SCHEDULE.SAVE_ANYWAY')}
        onConfirm={save}
        {...leaving}
      />
      <Question
        isVisible={question === 'delete'}
        isDestructive
        title={translate('AP.SLEEP_MODE_SCHEDULE.DELETE')}
        description={translate('AP.SLEEP_MODE_SCHEDULE.DELETE_SUBTITLE')}
        confirmLabel={translate('GLOBALS.GENERAL.DELETE_SCHEDULE')}
        onConfirm={() => submit(actions.deleteSchedulation('sleepMode'), toDashboard)}
        {...leaving}
      />
    </>
  );
}
