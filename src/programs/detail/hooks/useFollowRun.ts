import { useEffect, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { keepSame } from '@/appliances/model/keepSame';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { getGoodnightOptionOf } from '@/screens/appliance-dashboard/dashboards/laundry/goodnight/goodnightThunks';
import { isNight } from '@/screens/appliance-dashboard/dashboards/laundry/goodnight/model/night';
import { asRunningCommand } from '@/screens/appliance-dashboard/dashboards/laundry/model/runningCycle';
import { getRunningCycle } from '@/screens/appliance-dashboard/dashboards/laundry/state/dashboardFacts';
import { commandOf } from '../../engine/model/draft/ProgramDraft';
import { getProgramDraft } from '../../engine/state/programDraft';
import { lastingValues } from '../../model/asLastRun';

/**
 * Keeps the page of a running program up to date: another run is shown with its own settings, and once none is left, the
 * program can be edited and started. While the appliance is offline nobody knows.
 */
export function useFollowRun() {
  const dispatch = useAppDispatch();
  const open = useAppSelector(getProgramDraft);
  const draft = open?.isRunning ? open : undefined;
  const macAddress = useAppSelector(appliancesSlice.selectors.getActiveApplianceId) ?? '';
  const run = useAppSelector((state) => getRunningCycle(state, macAddress));
  const isOffline = useAppSelector(
    (state) => appliancesSlice.selectors.getStatusOf(state, macAddress) === 'NOTCONNECTED',
  );
  const option = useAppSelector((state) => getGoodnightOptionOf(state, macAddress));
  // The page may have been opened before the programs came, without which a run has no settings.
  const shown = useRef(run);

  useEffect(() => {
    if (!draft || isOffline) return;
    const before = shown.current;
    const isSameProgram = run?.programName === draft.command.programName;
    shown.current = run;
    if (isSameProgram && (!before || keepSame(before, run) === before)) return;
    const currentRunCommand = isSameProgram ? asRunningCommand(run) : undefined;
    const { command, ...favourite } = commandOf(draft);
    // Whoever starts it anew at night still wants it to rest.
    const isKept = currentRunCommand || isNight(option);
    const parameters = isKept ? command.parameters : lastingValues(command.parameters);
    const selected = { ...favourite, command: { ...command, parameters }, currentRunCommand };
    dispatch(selectedCommandSlice.actions.setSelectedCommand(selected));
  }, [dispatch, draft, isOffline, option, run]);
}
