import { useState, type ReactNode } from 'react';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import type { Draft } from '@/_shared/blocks/draft-page/useDraft';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { DeleteScheduleQuestion } from '@/scheduling/forms/DeleteScheduleQuestion';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import type { HeatPumpSchedule } from '@/services/model/records/heatPump';
import { airToWaterSlice } from '../state/airToWaterSlice';

const { insertAtwSchedule, updateAtwSchedule, deleteAtwSchedule } = airToWaterSlice.actions;

interface Props<Values> {
  stored: HeatPumpSchedule | undefined;
  draft: Draft<Values>;
  /** The key of what it still lacks. */
  problem: string | undefined;
  /** Nothing where the page has told why it can't be saved. */
  recordOf: () => HeatPumpSchedule | undefined;
  children: ReactNode;
}

/** A schedule in the making. It's left when the cloud has taken it, and keeps the draft when it hasn't. */
export function SchedulePage<Values>({ stored, draft, problem, recordOf, children }: Props<Values>) {
  const { submit, isSaving, hasFailed } = useScheduleChange();
  const [isAskingToDelete, setIsAskingToDelete] = useState(false);
  /** Nothing has come of the button: the page asks again before it's left. */
  const keepDraft = () => draft.change({});

  function save() {
    const record = recordOf();
    if (!record) return keepDraft();
    submit((stored ? updateAtwSchedule : insertAtwSchedule)(record), NavigationService.goBack);
  }
  const missing = problem ?? (draft.isChanged ? undefined : 'BLOCKS.SETTINGS.NO_CHANGE');
  return (
    <>
      <DraftPage
        title={translate(stored ? 'ATW.SCHEDULE.EDIT_TITLE' : 'ATW.SCHEDULE.NEW_TITLE')}
        draft={draft}
        saveLabel={translate('OV.SCHEDULE_PROGRAM.SAVE_SCHEDULE')}
        problem={missing && translate(missing)}
        onSave={save}
        isSaving={isSaving}
        hasFailed={hasFailed}
        removeButton={
          stored && { label: translate('GLOBALS.GENERAL.DELETE_SCHEDULE'), onPress: () => setIsAskingToDelete(true) }
        }
      >
        {children}
      </DraftPage>
      <DeleteScheduleQuestion
        isVisible={isAskingToDelete}
        description={translate('ATW.SCHEDULE.DELETE_DESCRIPTION')}
        onAnswer={(isConfirmed) => {
          setIsAskingToDelete(false);
          if (isConfirmed && stored?.SK) submit(deleteAtwSchedule({ SK: stored.SK }), NavigationService.goBack);
          else keepDraft();
        }}
      />
    </>
  );
}
