import { original, type PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';
import { favouriteCases } from '../favourites/state/favouriteCases';
import { groupCases, groupSelectors, groupState, type GroupState } from '../groups/state/groupCases';
import {
  maintenanceCases,
  maintenanceSelectors,
  maintenanceState,
  type MaintenanceState,
} from '../maintenance/state/maintenanceCases';
import { starCycleCases, starCycleSelectors, type StarCycleState } from '../maintenance/state/starCycleCases';
import type { Appliance, ShadowParameters } from '../model/Appliance';
import type { ApplianceCommands } from '../model/ApplianceCommands';
import type { ListedAppliance } from '../model/ApplianceSnapshot';
import type { ApplianceTimeoutErrors } from '../model/ApplianceTimeoutErrors';
import type { FeedbackEventName } from '../model/feedbackEvents';
import type { CommandProblem } from '../model/commandProblems';
import type { CommandPayload, SendCommandRequest } from '../model/CommandPayload';
import { keepSame } from '../model/keepSame';
import { withNewerValues } from '../model/withNewerValues';
import { moduleCases, moduleSelectors, moduleState, type ModuleState } from '../modules/state/moduleCases';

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

export interface AppliancesState extends GroupState, MaintenanceState, ModuleState, StarCycleState {
  appliances: Record<string, Appliance>;
  /** Whether the list has come from the cloud in this session; until then "no appliances" can't be told. */
  isListLoaded: boolean;
  applianceCommands: ByMac<ApplianceCommands>;
  typeOptions: ByMac<Record<string, string> | null>;
  status: ByMac<string>;
  timeoutErrors: ByMac<ApplianceTimeoutErrors>;
  sentCommands: ByMac<unknown>;
  /** What the app has sent last, to send it once more. */
  lastRequests: ByMac<PayloadAction<SendCommandRequest>>;
  /** Why the last command went wrong, until the next one or until the person has seen it. */
  commandFailures: ByMac<CommandProblem>;
  lastCommands: ByMac<unknown[]>;
  /** The same with those that an oven's recipe recognition has sent. */
  lastCommandsIncludingTolvitaste: ByMac<unknown[]>;
  lastActivities: ByMac<unknown>;
  commandPayloadToSend: CommandPayload | null;
  sendCommandError: boolean;
  autoDetergentError: boolean;
  isGlobalSendCommandLoaderDisabled: boolean;
  httpError: boolean;
  isNameLoading: boolean;
  lastOffline: LastOffline | null;
}

const initialState: AppliancesState = {
  ...groupState,
  ...maintenanceState,
  ...moduleState,
  appliances: {},
  isListLoaded: false,
  activeApplianceId: null,
  starCycles: {},
  applianceCommands: {},
  typeOptions: {},
  status: {},
  timeoutErrors: {},
  sentCommands: {},
  lastRequests: {},
  commandFailures: {},
  lastCommands: {},
  lastCommandsIncludingTolvitaste: {},
  lastActivities: {},
  commandPayloadToSend: null,
  sendCommandError: false,
  autoDetergentError: false,
  isGlobalSendCommandLoaderDisabled: false,
  httpError: false,
  isNameLoading: false,
  lastOffline: null,
};

const KEPT_BY_MAC = [
  'appliances',
  'applianceCommands',
  'status',
  'timeoutErrors',
  'sentCommands',
  'lastRequests',
  'commandFailures',
  'lastCommands',
  'lastCommandsIncludingTolvitaste',
  'lastActivities',
  'starCycles',
] as const;

type OfMac<Value> = { macAddress: string } & Value;

function rememberRequest(state: AppliancesState, sent: PayloadAction<SendCommandRequest>) {
  const { applianceMacAddress } = sent.payload;
  state.lastRequests[applianceMacAddress] = sent;
  state.sendCommandError = false;
  delete state.commandFailures[applianceMacAddress];
  delete state.timeoutErrors[applianceMacAddress];
}

/** Takes in a record from the cloud. What the appliance itself has said since then stays. */
function receive(state: AppliancesState, { payload }: PayloadAction<Appliance>) {
  const known = original(state.appliances)?.[payload.macAddress];
  state.appliances[payload.macAddress] = keepSame(known, withNewerValues(payload, known));
}

/** The person's appliances and what the app knows of each. Kept per MAC address; nearly every screen reads it. */
export const appliancesSlice = defineSlice({
  name: 'appliances',
  initialState,
  reducers: {
    ...groupCases,
    ...favouriteCases,
    ...maintenanceCases,
    ...moduleCases,
    ...starCycleCases,

    /** The whole list as the cloud gives it: what it no longer names is gone. */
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
      if (known) Object.assign(known, payload);
    },
    updateApplianceNickname(state, { payload }: PayloadAction<OfMac<{ nickName: string }>>) {
      const known = state.appliances[payload.macAddress];
      if (known) known.nickName = payload.nickName;
    },
    updateApplianceAttributes(
      state,
      { payload }: PayloadAction<{ applianceId: string; attributes: Record<string, unknown> }>,
    ) {
      const known = state.appliances[payload.applianceId];
      if (known) known.attributes = { ...known.attributes, ...payload.attributes };
    },
    updateAppliancePurchaseDate(state, { payload }: PayloadAction<OfMac<{ purchaseDate: string }>>) {
      const known = state.appliances[payload.macAddress];
      if (known) known.purchaseDate = payload.purchaseDate;
    },
    storeLastSmartCheckUp(state, { payload }: PayloadAction<OfMac<{ lastCheckUp: string }>>) {
      const known = state.appliances[payload.macAddress];
      if (known) known.lastCheckUp = payload.lastCheckUp;
    },
    setApplianceUnitName(state, { payload }: PayloadAction<OfMac<{ unitName?: 'WM' | 'TD' }>>) {
      const known = state.appliances[payload.macAddress];
      if (known) known.unitName = payload.unitName;
    },
    setConnectionStatus(state, { payload }: PayloadAction<OfMac<{ category: 'CONNECTED' | 'DISCONNECTED' }>>) {
      const known = state.appliances[payload.macAddress];
      if (known) known.connectionStatus = { category: payload.category };
    },
    /** Takes an appliance and all that is kept of it out of the store. */
    removeAppliance(state, { payload: macAddress }: PayloadAction<string>) {
      for (const key of KEPT_BY_MAC) delete (state[key] as ByMac<unknown>)[macAddress];
      if (state.activeApplianceId === macAddress) state.activeApplianceId = null;
    },
    setActiveApplianceId(state, { payload }: PayloadAction<string | null>) {
      state.activeApplianceId = payload;
    },
    setApplianceNameLoading(state, { payload }: PayloadAction<boolean>) {
      state.isNameLoading = payload;
    },
    setApplianceTypeOptions(
      state,
      { payload }: PayloadAction<{ applianceType: string; applianceOptions: Record<string, string> | null }>,
    ) {
      state.typeOptions[payload.applianceType] = payload.applianceOptions;
    },
    setLastApplianceOffline(state, { payload }: PayloadAction<LastOffline>) {
      state.lastOffline = payload;
    },
    storeApplianceCommands(state, { payload }: PayloadAction<{ applianceId: string; commands: ApplianceCommands }>) {
      state.applianceCommands[payload.applianceId] = payload.commands;
    },

    storeApplianceStatus(state, { payload }: PayloadAction<OfMac<{ status: string }>>) {
      state.status[payload.macAddress] = payload.status;
    },
    /** No error clears what went wrong with the appliance's last command. */
    storeApplianceTimeoutError(state, { payload }: PayloadAction<OfMac<{ error?: ApplianceTimeoutErrors }>>) {
      state.timeoutErrors[payload.macAddress] = payload.error;
      if (!payload.error) delete state.commandFailures[payload.macAddress];
    },
    storeTemporarySentCommand(state, { payload }: PayloadAction<OfMac<{ command: unknown }>>) {
      state.sentCommands[payload.macAddress] = payload.command;
    },
    /** Merges values into the last known status; what is the same already leaves the state as it is. */
    updateShadow(state, { payload }: PayloadAction<OfMac<{ data: ShadowParameters }>>) {
      const appliance = state.appliances[payload.macAddress];
      if (!appliance) return;
      appliance.lastShadow ??= {};
      const parameters = (appliance.lastShadow.parameters ??= {});
      for (const [name, value] of Object.entries(payload.data)) {
        const known = parameters[name];
        const isSame = known?.parNewVal === value?.parNewVal && known?.lastUpdate === value?.lastUpdate;
        if (!isSame) parameters[name] = value;
      }
    },

    /** Sends a command. What went wrong with an earlier one no longer counts. */
    sendApplianceCommand(state, action: PayloadAction<SendCommandRequest>) {
      rememberRequest(state, action);
    },
    /** The same for a program of several steps. */
    sendApplianceCommandMultilevel(state, action: PayloadAction<SendCommandRequest>) {
      rememberRequest(state, action);
    },
    storeCommandFailure(state, { payload }: PayloadAction<OfMac<{ problem: CommandProblem }>>) {
      state.commandFailures[payload.macAddress] = payload.problem;
    },
    setSendCommandError(state, { payload }: PayloadAction<boolean>) {
      state.sendCommandError = payload;
    },
    setCommandPayloadToSend(state, { payload }: PayloadAction<CommandPayload | null>) {
      state.commandPayloadToSend = payload;
    },
    setAutoDetergentResponse(state, { payload }: PayloadAction<{ error: boolean }>) {
      state.autoDetergentError = payload.error;
    },
    setDisableGlobalSendCommandLoader(state, { payload }: PayloadAction<boolean>) {
      state.isGlobalSendCommandLoaderDisabled = payload;
    },
    setHttpError(state, { payload }: PayloadAction<boolean>) {
      state.httpError = payload;
    },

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
    storeLastActivity(state, { payload }: PayloadAction<OfMac<Record<string, unknown>>>) {
      state.lastActivities[payload.macAddress] = payload;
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
    /** Works out what appliances are doing from what the cloud knows of them. */
    readApplianceSnapshots: request<ListedAppliance[]>(),
    /** Sends the appliance's last command once more. */
    sendApplianceLastCommand: request<string>(),
    /** Something happened on which the person may be asked for an opinion. */
    raiseFeedbackEvent: request<FeedbackEventName>(),
    retrieveLastCommands: request<LastCommandsRequest>(),
    retrieveLastActivity: request<string>(),
  },
  selectors: {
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
    getAllApplianceTypeOptions: (state) => state.typeOptions,
    getAppliancesStatus: (state) => state.status,
    getStatusOf: (state, macAddress: string) => state.status[macAddress],
    getTimeoutErrorOf: (state, macAddress: string) => state.timeoutErrors[macAddress],
    getSentCommandOf: (state, macAddress: string) => state.sentCommands[macAddress],
    getLastRequestOf: (state, macAddress: string) => state.lastRequests[macAddress],
    /** What the person has to be told of the appliance's last command; its texts: `commandProblemContent`. */
    getCommandProblemOf: (state, macAddress: string) =>
      state.timeoutErrors[macAddress] ?? state.commandFailures[macAddress],
    getSendCommandError: (state) => state.sendCommandError,
    getIsGlobalSendCommandLoaderDisabled: (state) => state.isGlobalSendCommandLoaderDisabled,
    getAutoDetergentError: (state) => state.autoDetergentError,
    getCommandPayloadToSend: (state) => state.commandPayloadToSend,
    getHttpError: (state) => state.httpError,
    getLastCommands: (state) => state.lastCommands,
    getLastCommandsOf: (state, macAddress: string) => state.lastCommands[macAddress],
    getLastActivityOf: (state, macAddress: string) => state.lastActivities[macAddress],
    getLastCommandsIncludingTolvitaste: (state) => state.lastCommandsIncludingTolvitaste,
    getIsNameLoading: (state) => state.isNameLoading,
    getLastApplianceOffline: (state) => state.lastOffline,
  },
});
