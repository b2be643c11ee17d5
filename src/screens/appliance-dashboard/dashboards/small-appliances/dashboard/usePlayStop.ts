import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { commandRequest } from '@/appliances/commandRequest';
import { useMustWait } from '@/appliances/hooks/useMustWait';
import { useReportedPhase } from '@/appliances/hooks/useReportedPhase';
import { runsProgram } from '@/appliances/model/phases/runsProgram';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { useOutOfReachReason } from '../../../components/useOutOfReachReason';
import { useSmallStart } from '../programs/useSmallStart';
import { smallAppliances, type SmallApplianceType } from './model/smallAppliances';
import { useCommandPopups } from './useCommandPopups';

const { getCommandProblemOf, getStatusOf } = appliancesSlice.selectors;

interface PlayStop {
  macAddress: string;
  type: SmallApplianceType;
  isAtWork: boolean;
  /** The temperature to which a kettle would heat. */
  goal?: number;
}

/** The main button of a kettle's or a blender's dashboard. It starts the manual program, and stops any program. */
export function usePlayStop({ macAddress, type, isAtWork, goal }: PlayStop) {
  const { manualProgram, startsWith, stopMark } = smallAppliances[type];
  const store = useStore<AppState>();
  const dispatch = useAppDispatch();
  const outOfReach = useOutOfReachReason();
  const mustWait = useMustWait();
  const programs = useAppSelector(getStartProgram);
  const {
    startProgram,
    obstacle,
    cautionFor,
    isStarting: isAsking,
  } = useSmallStart(AnalyticsScreen.APPLIANCE_DASHBOARD);
  const { askToStop } = useCommandPopups(macAddress, type, isAtWork, sendStop);
  const phase = useAppSelector((state) => getStatusOf(state, macAddress));
  const isStarting = useReportedPhase(phase, macAddress) === 'STARTING_PROGRAM';
  const stops = isAtWork || isStarting;

  /** `isLastQuestion` comes with the answer to the question; what is stopped without one, or once more, has none. */
  function sendStop(isLastQuestion?: boolean) {
    const state = store.getState();
    const { settings } = appliancesSlice.selectors.getCommandsOf(state, macAddress) ?? {};
    const definition = { ancillaryParameters: settings?.setParameters?.ancillaryParameters };
    const context = { originScreen: AnalyticsScreen.APPLIANCE_DASHBOARD };
    const request = commandRequest(state, macAddress, 'stopProgram', { definition, context });
    if (isLastQuestion) dispatch(popupsSlice.actions.hidePopup(stopMark));
    // The program may have ended while the question was open. Nobody knows while the appliance is away, or if the start's
    // answer was lost.
    const present = getStatusOf(state, macAddress);
    const isUnknown = present === 'NOT_CONNECTED' || !!getCommandProblemOf(state, macAddress);
    if (request && (isLastQuestion === undefined || isUnknown || runsProgram(type, present)))
      dispatch(appliancesSlice.actions.sendApplianceCommand(request));
  }

  function stop() {
    if (popupsSlice.selectors.getPopup(store.getState(), stopMark)) sendStop();
    else askToStop();
  }

  const noProgram = programs && !programs[manualProgram] ? translate('LAUNDRY.UNKNOWN_PROGRAM') : undefined;
  return {
    isStarting,
    isSending: stops ? mustWait('stopProgram') : mustWait('startProgram') || isAsking,
    obstacle: stops ? outOfReach : (obstacle ?? noProgram),
    caution: stops ? undefined : cautionFor(goal),
    /** Starts the manual program with these settings, or stops the running program. */
    press: (settings: Readonly<Record<string, number>>) =>
      stops ? stop() : startProgram({ programName: manualProgram, asTheyAre: { ...startsWith, ...settings } }),
  };
}
