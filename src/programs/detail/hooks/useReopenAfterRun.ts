import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { getRunningCycle } from '@/screens/appliance-dashboard/dashboards/laundry/state/dashboardFacts';
import { commandOf } from '../../engine/model/draft/ProgramDraft';
import { getProgramDraft } from '../../engine/state/programDraft';

/** When the running cycle on a detail screen ends, reopens it as a program that can be edited and started. */
export function useReopenAfterRun() {
  const dispatch = useAppDispatch();
  const ended = useAppSelector((state) => {
    const draft = getProgramDraft(state);
    return draft?.isRunning && getRunningCycle(state, draft.draftFor)?.programName !== draft.command.programName
      ? draft
      : undefined;
  });
  useEffect(() => {
    if (ended) dispatch(selectedCommandSlice.actions.setSelectedCommand(commandOf(ended)));
  }, [dispatch, ended]);
}
