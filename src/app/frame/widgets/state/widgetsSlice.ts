import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';
import type { HubWidget } from '@/services/model/records/HubWidget';
import type { WidgetTypeName } from '../model/widgetCatalogue';

interface WidgetsState {
  widgetItems: readonly HubWidget[];
  /** What the dashboard's frame shows in place of an appliance. */
  activeWidget: WidgetTypeName | null;
}

const initialState: WidgetsState = { widgetItems: [], activeWidget: null };

/** The person's widgets. */
export const widgetsSlice = defineSlice({
  name: 'widgets',
  initialState,
  reducers: {
    saveWidgets(state, { payload }: PayloadAction<readonly HubWidget[]>) {
      state.widgetItems = payload.filter(({ active }) => active !== 'false');
    },
    setActiveWidget(state, { payload }: PayloadAction<WidgetTypeName | null>) {
      state.activeWidget = payload;
    },
  },
  selectors: {
    getAllWidgets: (state) => state.widgetItems,
    getVisibleWidgets: (state) => state.widgetItems.filter(({ visible }) => visible),
    getActiveWidget: (state) => state.activeWidget,
  },
});
