/*
 * Holds the person's widgets, their order and units, and the receipts of appliances, whose state
 * and reducers are merged in from their own module. Lists arrive whole through saveWidgets, and
 * single widgets are then replaced by name. Order changes go through the helpers of customOrder,
 * which keep the former order for one undo. Only the widget list is named for persisting; the rest
 * begins with the initial state.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { HubWidget } from '@/services/model/records/HubWidget';
import { changedOrder, loadedOrder, undoneOrder, type CustomOrder, type OrderMap } from '../model/customOrder';
import { DEFAULT_MEASURE_UNITS, type MeasureUnits } from '../model/MeasureUnits';
import { AVAILABLE_WIDGET_ID, type WidgetTypeName } from '../model/widgetCatalogue';
import { applianceReceiptCases, noApplianceReceipts, type ApplianceReceiptsState } from './applianceReceiptCases';

interface WidgetsState extends ApplianceReceiptsState {
  widgetItems: readonly HubWidget[];
  /** Whether a list has been loaded in this session, even an empty one. */
  hasList: boolean;
  /** What the dashboard's frame shows in place of an appliance. */
  activeWidget: WidgetTypeName | null;
  /**
   * Grouped, so the reducers below can take `settings` out of the draft and assign to its fields.
   * Assigning to the destructured variable itself would change nothing.
   */
  settings: { customOrder: CustomOrder; measureUnits: MeasureUnits };
}

/** The demo has an order of its own. */
interface InDemo {
  isDemoMode: boolean;
}

const initialState: WidgetsState = {
  widgetItems: [],
  hasList: false,
  activeWidget: null,
  settings: { customOrder: loadedOrder(), measureUnits: DEFAULT_MEASURE_UNITS },
  ...noApplianceReceipts,
};

/** The person's widgets. */
export const widgetsSlice = defineSlice({
  name: 'widgets',
  initialState,
  persist: ['widgetItems'],
  oddTypes: {
    retrieveWidgets: 'widgets/RETRIEVE_ALL_WIDGETS',
    deleteVirtualWalletFile: 'widgets/DELETE_VIRTUAL_WALLET',
  },
  reducers: {
    ...applianceReceiptCases,
    retrieveWidgets: request(),
    saveWidgets(state, { payload }: PayloadAction<readonly HubWidget[]>) {
      // The flag is compared as text: only "false" removes a widget, and one without the flag
      // stays.
      state.widgetItems = payload.filter(({ active }) => active !== 'false');
      state.hasList = true;
    },
    updateWidget(state, { payload }: PayloadAction<HubWidget>) {
      // A widget whose name isn't in the list is not added.
      state.widgetItems = state.widgetItems.map((widget) => (widget.name === payload.name ? payload : widget));
    },
    setActiveWidget: settersOf<WidgetsState>()('activeWidget'),
    saveMeasurementUnitWidget({ settings }, { payload }: PayloadAction<MeasureUnits>) {
      settings.measureUnits = payload;
    },

    initWidgetsOrder({ settings }, { payload }: PayloadAction<OrderMap>) {
      // Loading also clears the undo step, so a loaded order can't be undone to the one before it.
      settings.customOrder = loadedOrder(payload);
    },
    setWidgetsOrder({ settings }, { payload }: PayloadAction<InDemo & { newOrder?: OrderMap }>) {
      // Without a new order the positions become empty, and the present ones are kept for undo.
      settings.customOrder = changedOrder(settings.customOrder, payload.newOrder);
    },
    updateWidgetsOrder({ settings }, { payload }: PayloadAction<InDemo & { widgetId: string; position: number }>) {
      // Only this widget's position changes; the others aren't shifted. With A at 0 and B at 1,
      // moving A to 2 gives A 2 and B 1, and undo brings back A 0.
      const order = { ...settings.customOrder.newOrder, [payload.widgetId]: payload.position };
      settings.customOrder = changedOrder(settings.customOrder, order);
    },
    undoWidgetsOrder({ settings }, _: PayloadAction<InDemo>) {
      // Needs a change before it: the kept order becomes the current one and nothing is left to
      // undo, so a second undo in a row gives an empty order.
      settings.customOrder = undoneOrder(settings.customOrder);
    },
  },
  selectors: {
    getAllWidgets: (state) => state.widgetItems,
    // Tells a list loaded in this session from one that was merely restored, and an empty answer
    // from none.
    hasWidgetList: (state) => state.hasList,
    getVisibleWidgets: (state) => state.widgetItems.filter(({ visible }) => visible),
    getActiveWidget: (state) => state.activeWidget,
    getPetWidget: (state) => state.widgetItems.find(({ name }) => name === AVAILABLE_WIDGET_ID.PET),
    getWidgetsOrder: (state) => state.settings.customOrder.newOrder,
    getMeasureUnitsWidget: (state) => state.settings.measureUnits,
    // An entry of null was cleared on purpose. A missing one hasn't been stored, or was dropped
    // when its download failed.
    getVirtualWallet: (state) => state.virtualWallet,
    hasWalletFailed: (state, macAddress: string) => !!state.failedWallets[macAddress],
    getReceiptsTakenByCamera: (state) => state.receiptsTakenByCamera,
    getReceiptsOf: (state, applianceId: string | null) => state.receipts[applianceId ?? ''],
    getIsNewReceipts: (state) => state.isNewReceipts,
    getCurrentRecognizeDate: (state, macAddress: string) => state.recognizedDates[macAddress],
  },
});
