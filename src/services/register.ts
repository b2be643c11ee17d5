import type { Subsystem } from '@/app/core/Subsystem';
import { smartGridStart } from '@/appliances/live/smartGridStart';
import { applianceOptionEpics } from './configuration/applianceOptionEpics';
import { discoverEpics } from './configuration/discoverEpics';
import { dryerProposalEpics } from './configuration/dryerProposalEpics';
import { energyEpics } from './configuration/energyEpics';
import { fetchEpics } from './configuration/fetchEpics';
import { ToggleFeature } from './configuration/model/configEnums';
import { personEpics } from './configuration/personEpics';
import { startEpics } from './configuration/startEpics';
import { configSlice } from './configuration/state/configSlice';
import { utilsEpics } from './utils/register';

smartGridStart.isOn = (state, macAddress) =>
  configSlice.selectors.getAllSmartGridOptions(state)?.[macAddress]?.toggleFeature === ToggleFeature.ENABLE;

/** The remote configuration, which tells every other subsystem how to behave. */
export const services: Subsystem = {
  name: 'services',
  slices: [configSlice],
  epics: [
    ...startEpics,
    ...fetchEpics,
    ...applianceOptionEpics,
    ...discoverEpics,
    ...energyEpics,
    ...dryerProposalEpics,
    ...personEpics,
    ...utilsEpics,
  ],
};
