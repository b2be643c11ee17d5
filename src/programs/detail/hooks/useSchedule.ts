/*
 * Hands out a function that opens one of three scheduling pages, or undefined where the program
 * can't be delayed. The function stores the parameters for the demo mode, picks the page from the
 * energy facts and passes the same details on in the shape which that page takes.
 */
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { getCurrentApplianceTypeOptions } from '@/appliances/state/activeAppliance';
import type { ScheduleParams } from '@/scheduling/delayed-start/model/routes';
import { washingSlice } from '@/screens/appliance-dashboard/dashboards/laundry/state/washingSlice';
import type { ProgramCommand } from '../../engine/model/ProgramCommand';
import { payloadOfStart } from '../../engine/payloadOfStart';
import type { OpenProgram } from '../../engine/useProgramDraft';
import { checkSchedulableProgram, programDontAllowSchedule } from '../../model/schedulable';
import { scheduleRoute } from '../model/scheduleRoute';
import { getEnergyFacts } from '../state/getEnergyFacts';

/** Opens the scheduling page with the program as it was confirmed. */
export function useSchedule({ draft, machine, cycle, figures }: OpenProgram) {
  const store = useStore<AppState>();

  // The command is an argument because the questions asked beforehand may return another one than
  // the draft holds.
  function schedule(badWeatherProp: boolean, selectedCommand: ProgramCommand, minutes: number | undefined) {
    const { macAddress } = machine.appliance;
    // The load is taken from the figures and replaces a loadCapacity among the command's own
    // parameters.
    const parameters = { ...selectedCommand.command.parameters, loadCapacity: figures.loadCapacity };
    store.dispatch(washingSlice.actions.setDemoParameters({ macAddress, parameters }));

    // Read after the dispatch, so that it includes the parameters just stored.
    const state = store.getState();
    const route = scheduleRoute(getEnergyFacts(state, cycle.type));
    const params: ScheduleParams = {
      activeCommandId: selectedCommand.command.programName,
      activeApplianceId: macAddress,
      originScreen: AnalyticsScreen.PROGRAM_DETAIL,
      selectedCommand,
      cycleDurationFromDetails: minutes,
      badWeatherProp,
    };
    if (route === Screen.NewScheduleProgram) return NavigationService.navigate(route, params);
    if (route === Screen.ProgramSchedule) return NavigationService.navigate(route, { scheduleParams: params });
    const options = getCurrentApplianceTypeOptions(state);
    // This page gets the details one level deeper, along with the payload of a start, which is
    // worked out now from the confirmed command and the same minutes.
    NavigationService.navigate(route, {
      navigationPath: 'EnergyOptimizedScheduleWashing',
      navigationParams: {
        ...params,
        energyOptimizedCommand: payloadOfStart(machine, selectedCommand, minutes, options),
      },
      cycleDurationForEnergy: minutes,
    });
  }

  // Both conditions must hold: the typology of delayTime has to allow it, and the program must not
  // be one of those ruled out by name.
  const canWait =
    checkSchedulableProgram(cycle.program.parameters.delayTime?.typology) &&
    !programDontAllowSchedule(draft.command.programName);
  return canWait ? schedule : undefined;
}
