import type { Subsystem } from '@/app/core/Subsystem';
import { commandEpics } from './commandEpics';
import { programEpics } from './database/programEpics';
import { demoEpics } from './demo/demoEpics';
import { favouriteEpics } from './favourites/favouriteEpics';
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
import { openProgramEpics } from './openProgramEpics';
import { appliancesSlice } from './state/appliancesSlice';
import { commandSlice } from './state/commandSlice';
import { guidedWashingSlice } from './state/guidedWashingSlice';
import { selectedCommandSlice } from './state/selectedCommandSlice';

export const appliances: Subsystem = {
  name: 'appliances',
  slices: [appliancesSlice, commandSlice, selectedCommandSlice, guidedWashingSlice, liveSlice, mqttSlice],
  epics: [
    ...listEpics,
    ...programEpics,
    ...commandEpics,
    ...historyEpics,
    ...mqttEpics,
    ...demoEpics,
    ...moduleEpics,
    ...linkEpics,
    ...groupEpics,
    ...favouriteEpics,
    ...maintenanceEpics,
    ...suggestionEpics,
    ...guidedWashingEpics,
    ...openProgramEpics,
    applianceStatusChangeListenerEpic,
  ],
  screens: {
    MqttTest: { load: async () => (await import('./live/MqttTestScreen')).MqttTestScreen },
  },
};
