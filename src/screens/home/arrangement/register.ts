/*
 * Registers the arrangement pages and their epics with the app, so that both are loaded on demand.
 * The actions under `on` are those for which the epics are needed, and each screen has its own
 * import. The slices list is empty because the slices used here are loaded separately.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { hubsSlice } from '../state/hubsSlice';

const { actions: hubs } = hubsSlice;
const { actions: widgets } = widgetsSlice;

export const homeArrangement: Subsystem = {
  name: 'homeArrangement',
  logic: {
    slices: [],
    // Needed because these slices load before the home: a link or a notice may dispatch their actions that early.
    on: [
      sessionSlice.actions.homeShown,
      hubs.activeWidget,
      hubs.retrieveUnitMeasureWidget,
      hubs.updateUnitMeasureWidget,
      widgets.retrieveWidgets,
    ],
    // A static import would pull the epics, and whatever they import, into the code that registers
    // them.
    load: async () => (await import('./logic')).logic,
  },
  screens: {
    HubApplianceList: { load: async () => (await import('./HubApplianceListScreen')).HubApplianceListScreen },
    HubWidgetsSettings: { load: async () => (await import('./HubWidgetsSettingsScreen')).HubWidgetsSettingsScreen },
    HubWidgetsOrderEdit: { load: async () => (await import('./HubWidgetsOrderEditScreen')).HubWidgetsOrderEditScreen },
    HubLoadCapacitySelect: {
      load: async () => (await import('./HubLoadCapacitySelectScreen')).HubLoadCapacitySelectScreen,
    },
    HubActivateWidget: {
      // `open` in `useHubWidget` passes the whole widget record as `widgetSelected`, hence an
      // object.
      load: async () => (await import('./HubActivateWidgetScreen')).HubActivateWidgetScreen,
      subject: { params: { widgetSelected: 'object' } },
    },
  },
};
