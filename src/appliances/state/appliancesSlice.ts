import { current, original, type PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { Reminder } from '../favourites/model/Reminder';
import { groupCases, groupSelectors, groupState, type GroupCommand, type GroupState } from '../groups/state/groupCases';
import {
  maintenanceCases,
  maintenanceSelectors,
  maintenanceState,
  type MaintenanceState,
} from '../maintenance/state/maintenanceCases';
import { starCycleCases, starCycleSelectors, type StarCycleState } from '../maintenance/state/starCycleCases';
import type { Appliance, LastActivity, ShadowParameters } from '../model/Appliance';
import type { ApplianceCommands } from '../model/ApplianceCommands';
import type { CommandHistory, ListedAppliance } from '../model/ApplianceSnapshot';
import type { FeedbackEventName } from '../model/feedbackEvents';
import { requestOf } from '../model/CommandPayload';
import { keepSame } from '../model/keepSame';
import { isOfUnit } from '../model/laundryUnits';
import type { Phase } from '../model/phases/Phase';
import { presentRun } from '../model/presentRun';
import { soundAppliance } from '../model/soundAppliance';
import { withNewerValues } from '../model/withNewerValues';
import { moduleCases, moduleSelectors, moduleState, type ModuleState } from '../modules/state/moduleCases';
import { beginCommand, commandCases, commandSelectors, commandState, type CommandState } from './commandCases';
import { fulfilWishes, wishCases, wishSelectors, type WishState } from './wishCases';

type ByMac<Value> = Record<string, Value | undefined>;

export interface LastCommandsRequest {
  macAddress: string;
  applianceTypeName?: string;
  /** The unit of a laundry centre. */
  unitName?: 'WM' | 'TD';
  /** With the commands that an oven's recipe recognition has sent. */
  showTolviTasteCommands?: boolean;
}

export interface OfflineEvent {
  timestamp: string;
  macAddress: string;
  eventType: string;
}

export interface LastOffline {
  timestamp: string;
  macAddress: string;
  status: string;
  applianceTypeName?: string;
  series?: string;
  isVesko: boolean;
}

export interface AppliancesState
  extends CommandState, WishState, GroupState, MaintenanceState, ModuleState, StarCycleState {
  appliances: Record<string, Appliance>;
  /** Whether the list has been loaded in this session. Until then an empty list doesn't mean "no appliances". */
  isListLoaded: boolean;
  applianceCommands: ByMac<ApplianceCommands>;
  /** The state of the request for an opened appliance's programs, until it has succeeded. */
  programRequests: ByMac<'loading' | 'failed'>;
  typeOptions: ByMac<Record<string, string> | null>;
  status: ByMac<Phase>;
  sentCommands: ByMac<unknown>;
  lastCommands: ByMac<unknown[]>;
  /** The same with those that an oven's recipe recognition has sent. */
  lastCommandsIncludingTolvitaste: ByMac<unknown[]>;
  autoDetergentError: boolean;
  httpError: boolean;
  isNameLoading: boolean;
  lastOffline: LastOffline | null;
}

const initialState: AppliancesState = {
  ...commandState,
  ...groupState,
  ...maintenanceState,
  ...moduleState,
  appliances: {},
  isListLoaded: false,
  activeApplianceId: null,
  starCycles: {},
  applianceCommands: {},
  programRequests: {},
  wishes: {},
  typeOptions: {},
  status: {},
  sentCommands: {},
  lastCommands: {},
  lastCommandsIncludingTolvitaste: {},
  autoDetergentError: false,
  httpError: false,
  isNameLoading: false,
  lastOffline: null,
};

export const KEPT_BY_MAC = [
  'appliances',
  'applianceCommands',
  'status',
  'timeoutErrors',
  'sentCommands',
  'programRequests',
  'wishes',
  'lastRequests',
  'lastRunCommands',
  'commandsUnderWay',
  'overdueStops',
  'commandsBeingSent',
  'commandFailures',
  'lastCommands',
  'lastCommandsIncludingTolvitaste',
  'starCycles',
  'programClasses',
] as const;

type OfMac<Value> = { macAddress: string } & Value;
export type ShadowUpdate = OfMac<{ data: ShadowParameters }>;

/** Merges new values into the last known status. Without a change the state keeps its reference. */
function mergeShadow(state: AppliancesState, { macAddress, data }: ShadowUpdate) {
  const appliance = state.appliances[macAddress];
  if (!appliance) return;
  // Works on a plain copy, which is much faster than a draft for each parameter.
  const known = current(appliance).lastShadow?.parameters;
  const parameters = keepSame(known, { ...known, ...data });
  if (parameters !== known) appliance.lastShadow = { parameters };
  fulfilWishes(state, macAddress, data);
}

/** Stores a record from the cloud. Values that the appliance has reported since the request are kept. */
function receive(state: AppliancesState, { payload }: PayloadAction<Appliance>) {
  const known = original(state.appliances)?.[payload.macAddress];
  state.appliances[payload.macAddress] = keepSame(known, withNewerValues(payload, known));
}

const to = settersOf<AppliancesState>();

/** Stores a field of an appliance's record. */
const toRecord =
  <Field extends keyof Appliance>(field: Field) =>
  (state: AppliancesState, { payload }: PayloadAction<Pick<Appliance, 'macAddress' | Field>>) => {
    const known = state.appliances[payload.macAddress];
    if (known) known[field] = payload[field];
  };

/** The person's appliances and their data by MAC address. Nearly every screen reads it. */
export const appliancesSlice = defineSlice({
  name: 'appliances',
  initialState,
  reducers: {
    ...commandCases,
    ...wishCases,
    ...groupCases,
    ...maintenanceCases,
    ...moduleCases,
    ...starCycleCases,

    /** Replaces the whole list: appliances that the cloud no longer returns are removed. */
    storeAppliances(state, { payload }: PayloadAction<Appliance[]>) {
      const known = original(state.appliances);
      const listed = payload.map((appliance) => withNewerValues(appliance, known?.[appliance.macAddress]));
      state.appliances = keepSame(
        known,
        Object.fromEntries(listed.map((appliance) => [appliance.macAddress, appliance])),
      );
      state.isListLoaded = true;
    },
    addAppliance: receive,
    storeUpdatedActiveAppliance: receive,
    updateAppliance(state, { payload }: PayloadAction<Partial<Appliance>>) {
      const known = payload.macAddress && state.appliances[payload.macAddress];
      if (known) Object.assign(known, soundAppliance(payload));
    },
    updateApplianceNickname(state, { payload }: PayloadAction<OfMac<{ nickName: string }>>) {
      const known = state.appliances[payload.macAddress];
      if (known) known.nickName = soundAppliance(payload).nickName;
    },
    updateApplianceAttributes(
      state,
      { payload }: PayloadAction<{ applianceId: string; attributes: Record<string, unknown> }>,
    ) {
      const known = state.appliances[payload.applianceId];
      if (known) known.attributes = { ...known.attributes, ...payload.attributes };
    },
    updateAppliancePurchaseDate: toRecord('purchaseDate'),
    storeLastSmartCheckUp: toRecord('lastCheckUp'),
    setApplianceUnitName: toRecord('unitName'),
    setConnectionStatus(
      state,
      {
        payload: { macAddress, ...status },
      }: PayloadAction<OfMac<{ category: 'CONNECTED' | 'DISCONNECTED'; at?: number }>>,
    ) {
      const known = state.appliances[macAddress];
      if (known) known.connectionStatus = status;
    },
    /** Removes an appliance and all of its data from the store. */
    removeAppliance(state, { payload: macAddress }: PayloadAction<string>) {
      for (const key of KEPT_BY_MAC) delete (state[key] as ByMac<unknown>)[macAddress];
      if (state.activeApplianceId === macAddress) state.activeApplianceId = null;
    },
    setActiveApplianceId: to('activeApplianceId'),
    setApplianceNameLoading: to('isNameLoading'),
    setApplianceTypeOptions(
      state,
      { payload }: PayloadAction<{ applianceType: string; applianceOptions: Record<string, string> | null }>,
    ) {
      state.typeOptions[payload.applianceType] = payload.applianceOptions;
    },
    setLastApplianceOffline: to('lastOffline'),
    storeApplianceCommands(state, { payload }: PayloadAction<{ applianceId: string; commands: ApplianceCommands }>) {
      state.applianceCommands[payload.applianceId] = payload.commands;
    },
    setProgramRequest(state, { payload }: PayloadAction<OfMac<{ stage?: 'loading' | 'failed' }>>) {
      state.programRequests[payload.macAddress] = payload.stage;
    },

    storeApplianceStatus(state, { payload }: PayloadAction<OfMac<{ status: Phase }>>) {
      state.status[payload.macAddress] = payload.status;
    },
    storeTemporarySentCommand(state, { payload }: PayloadAction<OfMac<{ command: unknown }>>) {
      state.sentCommands[payload.macAddress] = payload.command;
    },
    updateShadow(state, { payload }: PayloadAction<ShadowUpdate>) {
      mergeShadow(state, payload);
    },
    /** Stores the reported values of several appliances at once. */
    updateShadows(state, { payload }: PayloadAction<ShadowUpdate[]>) {
      for (const update of payload) mergeShadow(state, update);
    },

    sendGroupCommands(state, { payload }: PayloadAction<GroupCommand>) {
      state.lastGroupCommand = payload;
      for (const command of payload.commands) beginCommand(state, requestOf(command));
    },
    setAutoDetergentResponse(state, { payload }: PayloadAction<{ error: boolean }>) {
      state.autoDetergentError = payload.error;
    },
    setHttpError: to('httpError'),

    storeLastCommands(
      state,
      { payload }: PayloadAction<OfMac<{ commands: unknown[]; showTolviTasteCommands?: boolean }>>,
    ) {
      const place = payload.showTolviTasteCommands ? 'lastCommandsIncludingTolvitaste' : 'lastCommands';
      state[place][payload.macAddress] = payload.commands;
    },
    /** The same of all appliances at once, by MAC address. */
    storeAllLastCommands(state, { payload }: PayloadAction<Record<string, unknown[]>>) {
      Object.assign(state.lastCommands, payload);
    },
    /** Stores what an appliance did last, unless it has started something else since. */
    storeLastActivity(state, { payload }: PayloadAction<OfMac<{ lastActivity?: LastActivity }>>) {
      const known = state.appliances[payload.macAddress];
      const { activityStarted: start = '' } = payload.lastActivity ?? {};
      const { activityStarted: knownStart = '' } = known?.lastActivity ?? {};
      if (!known || !start || start < knownStart) return;
      // What is stored may also know the end of the same activity.
      known.lastActivity = { ...(start === knownStart && known.lastActivity), ...payload.lastActivity };
    },

    retrieveAppliances: request(),
    retrieveInitialAppliances: request(),
    retrieveAppliance: request<string>(),
    retrieveActiveAppliance: request(),
    retrieveApplianceModel: request<{ macAddress: string; serialNumber?: string }>(),
    retrieveApplianceTypeOptions: request<string>(),
    retrieveApplianceCommands: request<string>(),
    renameAppliances: request<{ macAddress: string; nickName: string }[]>(),
    firstUpdateApplianceName: request<{ macAddress: string; name: string }>(),
    updateApplianceName: request<{ macAddress: string; name: string }>(),
    updateApplianceParameters: request<Partial<Appliance>>(),
    handleOfflineApplianceAction: request<OfflineEvent>(),
    handleApplianceStatusChange: request(),
    /** Determines the appliances' statuses from a response of the cloud. */
    readApplianceSnapshots: request<ListedAppliance[]>(),
    /** An event after which the person may be asked for feedback. */
    raiseFeedbackEvent: request<FeedbackEventName>(),
    /** A laundry centre's units may have a list each: that of the other one isn't shown while this one loads. */
    retrieveLastCommands({ lastCommands }, { payload }: PayloadAction<LastCommandsRequest>) {
      const { macAddress, unitName } = payload;
      const isOfUnitInSight = (entry: unknown) =>
        isOfUnit((entry as CommandHistory | null)?.command?.programName ?? '', unitName ?? '');
      if (unitName && !lastCommands[macAddress]?.some(isOfUnitInSight)) delete lastCommands[macAddress];
    },
    retrieveLastActivity: request<string>(),

    // The favourites themselves are stored in the programs slice.
    deleteFavoriteReminder: request<{ reminderId?: string; favoriteId?: string }>(),
    updateFavoriteReminder: request<{ id?: string; data: Reminder; favoriteId?: string }>(),
  },
  selectors: {
    ...commandSelectors,
    ...wishSelectors,
    ...groupSelectors,
    ...maintenanceSelectors,
    ...moduleSelectors,
    ...starCycleSelectors,
    getAppliances: (state) => state.appliances,
    isListLoaded: (state) => state.isListLoaded,
    getAppliance: (state, macAddress: string) => state.appliances[macAddress],
    getActiveApplianceId: (state) => state.activeApplianceId,
    getActiveAppliance: (state) => (state.activeApplianceId ? state.appliances[state.activeApplianceId] : undefined),
    getApplianceCommands: (state) => state.applianceCommands,
    getCommandsOf: (state, macAddress: string) => state.applianceCommands[macAddress],
    getProgramRequestOf: (state, macAddress: string) => state.programRequests[macAddress],
    isAnyProgramRequestLoading: (state) => Object.values(state.programRequests).includes('loading'),
    getAllApplianceTypeOptions: (state) => state.typeOptions,
    getAppliancesStatus: (state) => state.status,
    getStatusOf: (state, macAddress: string) => state.status[macAddress],
    /** A new record each time: compare it inside of a selector. */
    getPresentRun: (state, macAddress: string) => presentRun(state.appliances[macAddress], state.status[macAddress]),
    getAutoDetergentError: (state) => state.autoDetergentError,
    getHttpError: (state) => state.httpError,
    getLastCommands: (state) => state.lastCommands,
    getLastCommandsOf: (state, macAddress: string) => state.lastCommands[macAddress],
    getLastCommandsIncludingTolvitaste: (state) => state.lastCommandsIncludingTolvitaste,
    getIsNameLoading: (state) => state.isNameLoading,
    getLastApplianceOffline: (state) => state.lastOffline,
  },
});
