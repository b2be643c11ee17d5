import type { PayloadAction } from '@reduxjs/toolkit';
import { request, settersOf } from '@/app/core/defineSlice';
import {
  changedOrder,
  loadedOrder,
  undoneOrder,
  type CustomOrder,
  type OrderMap,
} from '@/app/frame/widgets/model/customOrder';
import type { MeasureUnits } from '@/app/frame/widgets/model/MeasureUnits';
import type { HubWidget } from '@/services/model/records/HubWidget';
import type { PinnedAppliance } from '@/services/model/records/PinnedAppliance';
import { MAX_PINNED_APPLIANCES } from '../model/pins';

/** A change whose request has failed, and for which no page waits; kept until the person has been told. */
export type RefusedChange = 'undo' | 'widgets';

/** How the person has arranged the home. */
export interface ArrangementState {
  isDemoMode: boolean;
  pinnedAppliances: readonly PinnedAppliance[];
  /** The pins that "Undo" restores. */
  pinsBeforeChange?: readonly PinnedAppliance[];
  /** What "Undo" restores: all widgets, with `visible` only where the last change has changed it. */
  widgetsBeforeChange?: readonly HubWidget[];
  /** The ids of widgets that were pinned or unpinned here since the cloud's list was last read. */
  unsavedWidgetPins: readonly string[];
  refusedChange?: RefusedChange;
  appliancesOrder: CustomOrder;
  /** The card of the virtual wine cellar is hidden. */
  hiddenVWC: boolean;
  /** What "Undo" restores. */
  hiddenVWCBeforeChange: boolean;
  showApplianceSettingsSaved: boolean;
  /** The names of the widgets that were last taken off the home. */
  selectedWidget: string | readonly string[];
  showWidgetSettingsSaved: boolean;
  showSuggestionTip: boolean;
  /** Activation progress from 0 to 1, by widget id. */
  activationPercentage: Record<string, number | undefined>;
}

export const unarranged: ArrangementState = {
  isDemoMode: false,
  pinnedAppliances: [],
  unsavedWidgetPins: [],
  appliancesOrder: loadedOrder(),
  hiddenVWC: false,
  hiddenVWCBeforeChange: false,
  showApplianceSettingsSaved: false,
  selectedWidget: '',
  showWidgetSettingsSaved: false,
  showSuggestionTip: true,
  activationPercentage: {},
};

/** The settings of a page that are saved and undone together. */
interface Arrangement {
  pinned: readonly PinnedAppliance[];
  order: OrderMap;
  isCellarHidden: boolean;
}

type State = ArrangementState;

const to = settersOf<State>();

export const arrangementCases = {
  setDemoModeHub: to('isDemoMode'),

  storePinnedAppliances(state: State, { payload }: PayloadAction<readonly PinnedAppliance[]>) {
    state.pinnedAppliances = payload.slice(0, MAX_PINNED_APPLIANCES);
  },
  changePinnedAppliances(state: State, { payload }: PayloadAction<readonly PinnedAppliance[]>) {
    state.pinsBeforeChange = state.pinnedAppliances;
    state.pinnedAppliances = payload.slice(0, MAX_PINNED_APPLIANCES);
  },
  undoPinnedAppliances(state: State) {
    state.pinnedAppliances = state.pinsBeforeChange ?? state.pinnedAppliances;
    state.pinsBeforeChange = undefined;
  },
  saveAppliancesArrangement(state: State, _: PayloadAction<Arrangement>) {
    state.refusedChange = undefined;
    state.showApplianceSettingsSaved = false;
  },
  undoAppliancesArrangement(state: State) {
    state.showApplianceSettingsSaved = false;
  },
  initAppliancesOrder(state: State, { payload }: PayloadAction<OrderMap>) {
    state.appliancesOrder = loadedOrder(payload);
  },
  setAppliancesOrder(state: State, { payload }: PayloadAction<OrderMap>) {
    state.appliancesOrder = changedOrder(state.appliancesOrder, payload);
  },
  undoAppliancesOrder(state: State) {
    state.appliancesOrder = undoneOrder(state.appliancesOrder);
  },
  initVWCHiddenOrVisible: to('hiddenVWC'),
  setVWCHIddenOrVisible(state: State, { payload }: PayloadAction<boolean>) {
    state.hiddenVWCBeforeChange = state.hiddenVWC;
    state.hiddenVWC = payload;
  },
  setShowApplianceSettingsSavedToast: to('showApplianceSettingsSaved'),

  setRefusedChange: to('refusedChange'),

  setWidgetsBeforeChange: to('widgetsBeforeChange'),
  setUnsavedWidgetPins: to('unsavedWidgetPins'),
  setSelectedWidget: to('selectedWidget'),
  setShowWidgetSettingsSavedToast: to('showWidgetSettingsSaved'),
  setSuggestionTipWidget: to('showSuggestionTip'),
  setLoadingWidget(state: State, { payload: { id, count } }: PayloadAction<{ id: string; count: number }>) {
    if (count <= 1) state.activationPercentage[id] = count;
    else delete state.activationPercentage[id];
  },

  /** Activates a widget. */
  activeWidget: request<HubWidget>(),
  activeWidgetLoading(state: State, { payload: id }: PayloadAction<string>) {
    state.activationPercentage[id] = 0;
  },
  /** Saves the whole list, with its order and its pins. */
  updateWidgets: request<readonly HubWidget[]>(),
  undoWidgetsOrderAndHidden(state: State) {
    state.showWidgetSettingsSaved = false;
  },
  retrieveUnitMeasureWidget: request(),
  updateUnitMeasureWidget: request<MeasureUnits>(),
};

export const arrangementSelectors = {
  getPinnedAppliances: (state: State) => state.pinnedAppliances,
  isDemoMode: (state: State) => state.isDemoMode,
  getPinsBeforeChange: (state: State) => state.pinsBeforeChange,
  getWidgetsBeforeChange: (state: State) => state.widgetsBeforeChange,
  getUnsavedWidgetPins: (state: State) => state.unsavedWidgetPins,
  getRefusedChange: (state: State) => state.refusedChange,
  getAppliancesOrder: (state: State) => state.appliancesOrder.newOrder,
  isVWCHidden: (state: State) => state.hiddenVWC,
  wasVWCHidden: (state: State) => state.hiddenVWCBeforeChange,
  showApplianceSettingsSavedToast: (state: State) => state.showApplianceSettingsSaved,
  getSelectedWidget: (state: State) => state.selectedWidget,
  getSuggestionTipWidgets: (state: State) => state.showSuggestionTip,
  showWidgetSettingsSavedToast: (state: State) => state.showWidgetSettingsSaved,
  getActivationPercentage: (state: State, widgetId: string) => state.activationPercentage[widgetId],
};
