/*
 * Gathers the state, epics, contributions and screens of the appliances in one `Subsystem` object.
 * Slices and epics are imported statically, so they are there as soon as the object is. The rows
 * for home and dashboard and the MQTT screen are behind `load` functions instead, whose dynamic
 * `import()` runs only when they are called.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { analytics } from '@/app/frame/analytics/logMixPanelEvent';
import { analyticsEpics } from './analytics/analyticsEpics';
import { sendEvent } from './analytics/sendEvent';
import { commandEpics } from './commandEpics';
import { commandOutcomeEpics } from './commandOutcomeEpics';
import { programEpics } from './database/programEpics';
import { demoEpics } from './demo/demoEpics';
import { sampleAddresses } from './demo/sampleAddresses';
import { groupEpics } from './groups/groupEpics';
import { historyEpics } from './historyEpics';
import { listEpics } from './listEpics';
import { mqttEpics } from './live/mqttEpics';
import { liveSlice } from './live/state/liveSlice';
import { mqttSlice } from './live/state/mqttSlice';
import { applianceStatusChangeListenerEpic } from './live/statusEpics';
import { guidedWashingEpics } from './maintenance/guidedWashingEpics';
import { maintenanceEpics } from './maintenance/maintenanceEpics';
import { suggestionEpics } from './maintenance/suggestionEpics';
import { linkEpics } from './modules/linkEpics';
import { moduleEpics } from './modules/moduleEpics';
import { dashboardModules, homeModules } from './modules/modulePoints';
import { settingEpics } from './settingEpics';
import { appliancesSlice } from './state/appliancesSlice';
import { guidedWashingSlice } from './state/guidedWashingSlice';
import { selectedCommandSlice } from './state/selectedCommandSlice';

/**
 * The epics come as arrays that are spread into one flat list; `applianceStatusChangeListenerEpic`
 * is a single epic and stands there without a spread. A new array has to be spread too, or the
 * list would hold an array in place of an epic.
 */
export const appliances: Subsystem = {
  name: 'appliances',
  slices: [appliancesSlice, selectedCommandSlice, guidedWashingSlice, liveSlice, mqttSlice],
  epics: [
    ...analyticsEpics,
    ...listEpics,
    ...programEpics,
    ...commandEpics,
    ...commandOutcomeEpics,
    ...settingEpics,
    ...historyEpics,
    ...mqttEpics,
    ...demoEpics,
    ...moduleEpics,
    ...linkEpics,
    ...groupEpics,
    ...maintenanceEpics,
    ...suggestionEpics,
    ...guidedWashingEpics,
    applianceStatusChangeListenerEpic,
  ],
  brings: [
    analytics.with({ send: sendEvent }),
    sampleAddresses,
    homeModules.with({ load: async () => (await import('./modules/homeRows')).homeRows }),
    dashboardModules.with({
      for: ['GROUP'],
      // `import()` resolves with the whole module, so the export is picked by name, and `load`
      // resolves with the rows themselves.
      load: async () => (await import('./modules/dashboardRows')).dashboardRows,
    }),
  ],
  screens: {
    MqttTest: { load: async () => (await import('./live/MqttTestScreen')).MqttTestScreen },
  },
};
