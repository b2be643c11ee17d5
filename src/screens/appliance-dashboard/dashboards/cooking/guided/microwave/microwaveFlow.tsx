import type { AppState } from '@/app/core/AppState';
import {
  getActiveApplianceSeriesVersion,
  getSettingsSetParameters,
  getStartProgram,
} from '@/appliances/state/activeAppliance';
import { getProbeAtHand } from '../getProbeAtHand';
import type { GuidedFlow } from '../step/GuidedStep';
import { GuidedSpecialProgramsHeader } from '../step/GuidedSpecialProgramsHeader';

const select = (state: AppState) => ({
  programs: getStartProgram(state),
  probeSetting: getSettingsSetParameters(state)?.parameters?.tempSelEmployedProbe1,
  probeObstacle: getProbeAtHand(state).probeObstacle,
  series: getActiveApplianceSeriesVersion(state),
});

export type MicrowaveFacts = ReturnType<typeof select>;

export const MICROWAVE_STEPS = 5;

export const microwaveFlow: GuidedFlow<MicrowaveFacts> = {
  title: 'OVEN_MENU.EVERYDAY_COOKING',
  help: 'GUIDED.HELP.MW',
  Header: GuidedSpecialProgramsHeader,
  record: { family: 'MW', order: ['foodCategory', 'subCategory', 'weight', 'probe', 'probeTemperature'] },
  select,
  series: ({ series }) => series,
};
