import { setUserProperty, updateMpWidgetsUserProperties } from '@/app/frame/analytics/userProperties';
import { sortWidgets } from '@/app/frame/widgets/model/widgetCatalogue';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import type { HomeRows } from '@/appliances/modules/modulePoints';
import type { HubWidget } from '@/services/model/records/HubWidget';
import type { Pet } from '@/services/model/records/Pet';
import type { PetTask } from '@/services/model/records/PetTask';
import { getWidgetStatus } from '@/services/model/records/widgetStatus';
import { getPetDataFromApiResult } from './model/getPetDataFromApiResult';
import { hubsSlice } from './state/hubsSlice';

const { actions: hubs } = hubsSlice;

export const homeRows = {
  pets: {
    module: 'pets',
    store(pets: Pet[]) {
      setUserProperty('PET_NUMBER_ADDED', pets.length);
      return pets.length > 0 && [hubs.storePetData(getPetDataFromApiResult(pets)), hubs.setSelectedPetImage(undefined)];
    },
  },
  petTaskHistory: { module: 'petTasksHistory', store: (tasks: PetTask[]) => hubs.storePetTasksHistory(tasks) },
  petTasks: { module: 'petTasks', store: (tasks: PetTask[]) => hubs.storeUpcomingPetTasks(tasks) },
  pinnedAppliances: { module: 'pinnedAppliances', store: (pinned: unknown[]) => hubs.storePinnedAppliances(pinned) },
  widget: {
    module: 'widget',
    store(widgets: HubWidget[], { isDemoMode }) {
      const own = widgets.map((widget) => ({
        ...widget,
        currentStatus: isDemoMode ? ('WIDGET_NEW' as const) : getWidgetStatus(widget),
      }));
      updateMpWidgetsUserProperties(own);
      return widgetsSlice.actions.saveWidgets(sortWidgets(own));
    },
  },
} satisfies HomeRows;
