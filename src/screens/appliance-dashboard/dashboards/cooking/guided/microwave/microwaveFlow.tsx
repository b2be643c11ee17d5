/*
 * Holds what the microwave's guided steps share: texts, header, the order of the recorded answers,
 * and the facts they read from the active appliance.
 */
import type { AppState } from '@/app/core/AppState';
import { getSettingsSetParameters, getStartProgram } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getProbeAtHand } from '../../../ovens/state/getProbeAtHand';
import type { GuidedFlow } from '../step/GuidedStep';
import { GuidedSpecialProgramsHeader } from '../step/GuidedSpecialProgramsHeader';

const { getActiveAppliance } = appliancesSlice.selectors;

/**
 * The version stands in for a missing series. `MicrowaveFacts` is derived from this result, so a
 * new fact needs no second declaration.
 */
const select = (state: AppState) => ({
  programs: getStartProgram(state),
  probeSetting: getSettingsSetParameters(state)?.parameters?.tempSelEmployedProbe1,
  probeObstacle: getProbeAtHand(state).probeObstacle,
  series: getActiveAppliance(state)?.series || getActiveAppliance(state)?.seriesVersion,
});

export type MicrowaveFacts = ReturnType<typeof select>;

/**
 * Places run from 0 to 4, and the proposal page takes the last.
 */
export const MICROWAVE_STEPS = 5;

export const microwaveFlow: GuidedFlow<MicrowaveFacts> = {
  title: 'OVEN_MENU.EVERYDAY_COOKING',
  help: 'GUIDED.HELP.MW',
  Header: GuidedSpecialProgramsHeader,
  record: { family: 'MW', order: ['foodCategory', 'subCategory', 'weight', 'probe', 'probeTemperature'] },
  select,
  // Adds the series to the request for a proposal.
  asks: ({ series }) => ({ series }),
};
