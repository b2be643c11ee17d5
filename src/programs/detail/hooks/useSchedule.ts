import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { getCurrentApplianceTypeOptions } from '@/appliances/state/activeAppliance';
import type { ScheduleParams } from '@/scheduling/delayed-start/model/routes';
import { washingSlice } from '@/screens/appliance-dashboard/dashboards/laundry/state/washingSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { ProgramCommand } from '../../engine/model/ProgramCommand';
import { payloadOfStart } from '../../engine/payloadOfStart';
import type { OpenProgram } from '../../engine/useProgramDraft';
import { checkSchedulableProgram, programDontAllowSchedule } from '../../model/schedulable';
import { scheduleRoute } from '../model/scheduleRoute';
import { getEnergyFacts } from '../state/getEnergyFacts';

/** Hands the program, as the person has agreed to it, to the page on which its time is chosen. */
export function useSchedule({ draft, machine, cycle, figures }: OpenProgram) {
  const store = useStore<AppState>();

  function schedule(badWeatherProp: boolean, selectedCommand: ProgramCommand, minutes: number | undefined) {
    const { macAddress } = machine.appliance;
    const parameters = { ...selectedCommand.command.parameters, loadCapacity: figures.loadCapacity };
    store.dispatch(washingSlice.actions.setDemoParameters({ macAddress, parameters }));

    const state = store.getState();
    const facts = getEnergyFacts(state, cycle.type);
    const route = scheduleRoute(facts);
    const assets = configSlice.selectors.getAssets(state);
    const params: ScheduleParams = {
      activeCommandId: selectedCommand.command.programName,
      activeApplianceId: macAddress,
      applianceType: machine.appliance.applianceTypeName,
      originScreen: AnalyticsScreen.PROGRAM_DETAIL,
      selectedCommand,
      cycleDurationFromDetails: minutes,
      imageUri: 'THUNDERSTORM',
      badWeatherProp,
    };
    if (route === Screen.NewScheduleProgram) return NavigationService.navigate(route, params);
    if (route === Screen.ProgramSchedule) return NavigationService.navigate(route, { scheduleParams: params });
    const options = getCurrentApplianceTypeOptions(state);
    NavigationService.navigate(route, {
      navigationPath: 'EnergyOptimizedScheduleWashing',
      navigationParams: {
        ...params,
        energyOptimizedCommand: payloadOfStart(machine, selectedCommand, minutes, options),
      },
      providerName: facts.smartSolar?.providers[0]?.name,
      cycleDurationForEnergy: minutes,
      isGroup: false,
      isWashing: true,
      assetPath: '',
      assets,
    });
  }

  const canWait =
    checkSchedulableProgram(cycle.program.parameters.delayTime?.typology) &&
    !programDontAllowSchedule(draft.command.programName);
  return canWait ? schedule : undefined;
}
