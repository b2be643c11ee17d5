/*
 * Puts a schedule's form into the shared draft page and takes care of saving and deleting. The
 * caller supplies the fields as children, along with functions that name a problem and build the
 * request. Saving and deleting go through the same `submit`, so the page shows progress and
 * failure of both in the same way and is closed by the same callback.
 */
import type { Action } from '@reduxjs/toolkit';
import { useState, type ReactNode } from 'react';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import type { Draft } from '@/_shared/blocks/draft-page/useDraft';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { DeleteScheduleQuestion } from '@/scheduling/forms/DeleteScheduleQuestion';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import type { HeatPumpSchedule } from '@/services/model/records/heatPump';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { isTankSchedule } from './model/kinds';

const { deleteAtwSchedule } = airToWaterSlice.actions;

interface Props<Values> {
  /**
   * Undefined for a new schedule, which then has another title and no button for deleting.
   */
  stored: HeatPumpSchedule | undefined;
  draft: Draft<Values>;
  /** Returns the text key of what is still missing now. */
  problemOf: () => string | undefined;
  /** Undefined if it can't be saved; the page then shows the reason. */
  requestOf: () => Action | undefined;
  children: ReactNode;
}

/**
 * The layout for editing a schedule. It closes after the cloud has saved the schedule. If that fails, the draft is
 * kept.
 */
export function SchedulePage<Values>({ stored, draft, problemOf, requestOf, children }: Props<Values>) {
  const closePage = useClosePage();
  const { submit, ...saving } = useScheduleChange();
  const [isAskingToDelete, setIsAskingToDelete] = useState(false);

  // Without a request nothing is submitted, and the page stays open with its draft.
  function save() {
    const request = requestOf();
    if (request) submit(request, closePage);
  }
  // A missing entry is reported before a missing change: an untouched new draft without a name is
  // told about the name, if `problemOf` returns that. Undefined means that nothing stands in the
  // way of saving.
  const problemNow = () => {
    const problem = problemOf() ?? (draft.isChanged ? undefined : 'BLOCKS.SETTINGS.NO_CHANGE');
    return problem && translate(problem);
  };
  // The text for deleting depends on the kind: a tank schedule uses the key
  // 'ATW.SCHEDULE.DELETE_TANK_DESCRIPTION', any other 'ATW.SCHEDULE.DELETE_DESCRIPTION'.
  return (
    <>
      <DraftPage
        {...saving}
        title={translate(stored ? 'ATW.SCHEDULE.EDIT_TITLE' : 'ATW.SCHEDULE.NEW_TITLE')}
        draft={draft}
        saveLabel={translate('OV.SCHEDULE_PROGRAM.SAVE_SCHEDULE')}
        problem={problemNow}
        onSave={save}
        removeButton={
          stored && { label: translate('GLOBALS.GENERAL.DELETE_SCHEDULE'), onPress: () => setIsAskingToDelete(true) }
        }
      >
        {children}
      </DraftPage>
      <DeleteScheduleQuestion
        isVisible={isAskingToDelete}
        description={translate(`ATW.SCHEDULE.DELETE_${stored && isTankSchedule(stored) ? 'TANK_' : ''}DESCRIPTION`)}
        onAnswer={(isConfirmed) => {
          // The question closes on either answer. The request identifies the schedule by its SK
          // alone, so nothing is sent without one.
          setIsAskingToDelete(false);
          if (isConfirmed && stored?.SK) submit(deleteAtwSchedule({ SK: stored.SK }), closePage);
        }}
      />
    </>
  );
}
