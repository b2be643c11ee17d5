import type { Subsystem } from '@/app/core/Subsystem';
import { commandEpics } from './commandEpics';
import { programEpics } from './database/programEpics';
import { demoEpics } from './demo/demoEpics';
import { historyEpics } from './historyEpics';
import { listEpics } from './listEpics';
import { mqttEpics } from './live/mqttEpics';
import { liveSlice } from './live/state/liveSlice';
import { mqttSlice } from './live/state/mqttSlice';
import { applianceStatusChangeListenerEpic } from './live/statusEpics';
import { appliancesSlice } from './state/appliancesSlice';
import { commandSlice } from './state/commandSlice';

export const appliances: Subsystem = {
  name: 'appliances',
  slices: [appliancesSlice, commandSlice, liveSlice, mqttSlice],
  epics: [
    ...listEpics,
    ...programEpics,
    ...commandEpics,
    ...historyEpics,
    ...mqttEpics,
    ...demoEpics,
    applianceStatusChangeListenerEpic,
  ],
  screens: {
    MqttTest: { load: async () => (await import('./live/MqttTestScreen')).MqttTestScreen },
  },
};
