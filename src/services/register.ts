/*
 * Joins one state slice, the epics of eight modules and four contributions to other subsystems
 * into a single object. The contributions under `brings` fill in points that are declared
 * elsewhere, so those places needn't import the configuration themselves. The rows for the home
 * page and the dashboard are imported dynamically, when their `load` is called.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { smartGridStart } from '@/appliances/live/smartGridStart';
import { dashboardModules, homeModules } from '@/appliances/modules/modulePoints';
import { applianceOptionEpics } from './configuration/applianceOptionEpics';
import { discoverEpics } from './configuration/discoverEpics';
import { dryerProposalEpics } from './configuration/dryerProposalEpics';
import { energyEpics } from './configuration/energyEpics';
import { fetchEpics } from './configuration/fetchEpics';
import { ToggleFeature } from './configuration/model/configEnums';
import { personEpics } from './configuration/personEpics';
import { phonePosition } from './configuration/phonePosition';
import { startEpics } from './configuration/startEpics';
import { configSlice } from './configuration/state/configSlice';
import { readPhonePosition } from './device/readPhonePosition';
import { utilsEpics } from './utils/utilsEpics';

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
  brings: [
    phonePosition.with({ read: readPhonePosition }),
    smartGridStart.with({
      // Without stored options, or without an entry for this appliance, the chain gives undefined,
      // which isn't equal to ENABLE. The answer is then false and not an error.
      isOn: (state, macAddress) =>
        configSlice.selectors.getAllSmartGridOptions(state)?.[macAddress]?.toggleFeature === ToggleFeature.ENABLE,
    }),
    homeModules.with({ load: async () => (await import('./configuration/homeRows')).homeRows }),
    dashboardModules.with({
      for: ['WM', 'WD'],
      // A static import at the top would load the rows along with this subsystem. Repeated calls
      // get the same module, since the runtime evaluates it once.
      load: async () => (await import('./configuration/dashboardRows')).dashboardRows,
    }),
  ],
};
