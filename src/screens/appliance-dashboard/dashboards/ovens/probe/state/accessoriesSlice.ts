/*
 * Holds what the app knows about cooking probes: the pairings, their settings, readings, programs
 * and alerts, plus a few flags for pages. The data of a single probe sits in records keyed by its
 * id, and the setters replace an entry as a whole, so callers merge before they dispatch. A
 * cooking is spread over two records: statuses says that it runs and lastCommands holds its
 * program, which getCookingOf joins.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { Accessory, LastScan, PairedProbe, ProbeSettings, StandAloneProbeStatus } from '../model/Probe';
import type { AlertFlags, CookingAlert, ProbeProgram } from '../model/ProbeProgram';

/**
 * The undefined makes callers handle an id without an entry.
 */
type ById<Value> = Record<string, Value | undefined>;
type Of<Value> = PayloadAction<{ id: string } & Value>;

export interface AccessorySearch {
  /** The Bluetooth services to search for. */
  uuids: readonly string[];
  options: { only?: string; without?: readonly string[] };
}

/** The data that is stored on the phone for its person, and kept after a sign-out. */
export interface EnrolledProbes {
  pairedProbes: PairedProbe[];
  settings: ById<ProbeSettings>;
  /** Newest first. */
  reports: ById<ProbeProgram[]>;
}

interface AccessoriesState extends EnrolledProbes {
  activeProbeId?: string;
  /** The probe whose dashboard is focused. It shows its alerts itself. */
  probeInSight?: string;
  scannedAccessories: Accessory[];
  scans: ById<LastScan>;
  statuses: ById<StandAloneProbeStatus>;
  /**
   * This is a list, but storeProgram writes exactly one program, and getCookingOf reads the first.
   */
  lastCommands: ById<ProbeProgram[]>;
  /** The target temperature that was chosen for the food at hand. */
  goal?: number;
  notifications: ById<AlertFlags>;
  pushed: ById<CookingAlert[]>;
  fiveDegrees: ById<{ isDue: boolean; wasShown: boolean }>;
  helpModal: boolean;
  securityModal: boolean;
  /** The number of mounted pages that need the probes' readings. */
  watchers: number;
  listenedTo: string[];
}

const initialState: AccessoriesState = {
  pairedProbes: [],
  settings: {},
  reports: {},
  scannedAccessories: [],
  scans: {},
  statuses: {},
  lastCommands: {},
  notifications: {},
  pushed: {},
  fiveDegrees: {},
  helpModal: false,
  securityModal: false,
  watchers: 0,
  listenedTo: [],
};

/**
 * getProbeSettingsOf falls back to this until the probe has settings of its own. It isn't copied
 * into the state by that.
 */
const firstSettings: ProbeSettings = { keepScreenOn: false, probeInstructions: true, temperatureScale: 'celsius' };
/**
 * The records from which removePairedProbe deletes the probe's entry.
 */
const KEPT_BY_ID = ['settings', 'reports', 'scans', 'statuses', 'lastCommands', 'notifications'] as const;
/**
 * One shared array, so that getReportsOf returns the same reference each time; a new [] on each
 * call would look like a change to the components that select it.
 */
const none: readonly ProbeProgram[] = [];
const to = settersOf<AccessoriesState>();

const without = <Item extends { id: string }>(items: Item[], id: string) => items.filter((item) => item.id !== id);

/**
 * Drops the earlier program. setProbeLastCommands and editProbeCommand share this, but only the
 * first also clears the goal, which the started program has used up.
 */
function storeProgram(state: AccessoriesState, { payload }: Of<{ program: ProbeProgram }>) {
  state.lastCommands[payload.id] = [payload.program];
}

/** The cooking probes, which are connected to the phone instead of the cloud. */
export const accessoriesSlice = defineSlice({
  name: 'accessories',
  initialState,
  reducers: {
    // Replaces pairedProbes, settings and reports as a whole; nothing is merged into the entries
    // that were there before.
    restoreProbes(state, { payload }: PayloadAction<EnrolledProbes>) {
      Object.assign(state, payload);
    },
    // Pairing a known probe again replaces its entry and moves it to the end: with a and b stored,
    // saving a gives b, a.
    savePairedProbe(state, { payload }: PayloadAction<PairedProbe>) {
      state.pairedProbes = [...without(state.pairedProbes, payload.id), payload];
    },
    removePairedProbe(state, { payload: id }: PayloadAction<string>) {
      state.pairedProbes = without(state.pairedProbes, id);
      for (const key of KEPT_BY_ID) delete state[key][id];
    },
    retrieveCookingProbes: request(),
    setActiveProbeId(state, { payload: id }: PayloadAction<string | undefined>) {
      // The goal was chosen for the food at the former probe, so it must not carry over to another
      // one. Choosing the same probe again keeps it.
      if (id !== state.activeProbeId) delete state.goal;
      state.activeProbeId = id;
    },
    setProbeInSight: to('probeInSight'),
    setProbeSettings(state, { payload }: Of<{ settings: ProbeSettings }>) {
      state.settings[payload.id] = payload.settings;
    },

    startBleAccessory: request<AccessorySearch>(),
    forceScanBLE: request<AccessorySearch>(),
    stopBleAccessory: request(),
    storeSearchingAccessory(state, { payload }: PayloadAction<Accessory>) {
      state.scannedAccessories = [...without(state.scannedAccessories, payload.id), payload];
    },
    clearSearchingAccessory(state, { payload }: PayloadAction<Accessory>) {
      state.scannedAccessories = without(state.scannedAccessories, payload.id);
    },

    /** Restarts receiving readings from the probes. */
    retrieveUpdatedData: request<boolean>(),
    // A page has to send true once when it needs readings and false once when it stops. Two pages
    // make 2, and after one leaves, 1 still counts as watched. The floor of 0 keeps a surplus
    // false from cancelling a later true.
    watchProbes(state, { payload: isWatching }: PayloadAction<boolean>) {
      state.watchers = Math.max(0, state.watchers + (isWatching ? 1 : -1));
    },
    // Forgets the readings of probes that are no longer listened to, so isHeard turns false for
    // them: with scans of a and b, the ids ['b'] leave only b's.
    setListenedTo(state, { payload: ids }: PayloadAction<string[]>) {
      state.listenedTo = ids;
      for (const id of Object.keys(state.scans)) if (!ids.includes(id)) delete state.scans[id];
    },
    storeLastScan(state, { payload }: Of<{ scan: LastScan }>) {
      state.scans[payload.id] = payload.scan;
    },
    setProbeStatus(state, { payload }: Of<{ status: StandAloneProbeStatus }>) {
      state.statuses[payload.id] = payload.status;
    },

    setProbeGoal: to('goal'),
    setProbeLastCommands(state, action: Of<{ program: ProbeProgram }>) {
      storeProgram(state, action);
      delete state.goal;
    },
    editProbeCommand: storeProgram,
    storeReports(state, { payload }: Of<{ reports: ProbeProgram[] }>) {
      state.reports[payload.id] = payload.reports;
    },
    retrieveProbeNotifications: request(),
    // The id is taken off, so only the flags are stored. They replace the earlier ones, so a
    // caller has to send all that should remain.
    setProbeNotifications(state, { payload: { id, ...flags } }: Of<AlertFlags>) {
      state.notifications[id] = flags;
    },
    // This replaces the list rather than adding to it, and an empty list clears it.
    sendNotificationPush(state, { payload }: Of<{ value: CookingAlert[] }>) {
      state.pushed[payload.id] = payload.value;
    },
    setFiveDegrees(state, { payload: { id, ...flags } }: Of<{ isDue: boolean; wasShown: boolean }>) {
      state.fiveDegrees[id] = flags;
    },

    setShowHelpModal: to('helpModal'),
    setSecurityModal: to('securityModal'),
    setSecurity250DegreeModal: to('securityModal'),
  },
  oddTypes: { forceScanBLE: 'accessories/FORCE_SEARCH_BLE', stopBleAccessory: 'accessories/STOP_SEARCH_BLE' },
  selectors: {
    getPairedProbes: (state) => state.pairedProbes,
    getActiveProbeId: (state) => state.activeProbeId,
    getProbeInSight: (state) => state.probeInSight,
    getScannedAccessories: (state) => state.scannedAccessories,
    getProbeSettingsOf: (state, id: string) => state.settings[id] ?? firstSettings,
    getLastScanOf: (state, id: string) => state.scans[id],
    /** Whether the probe tells its temperature now. One with a faulty sensor doesn't. */
    isHeard: (state, id: string) => state.scans[id]?.temperature !== undefined,
    getAllProbeStatus: (state) => state.statuses,
    // A probe without an entry counts as one without activity.
    getProbeStatusOf: (state, id: string) => state.statuses[id] ?? 'NO_ACTIVITY',
    getAllProbeLastCommands: (state) => state.lastCommands,
    /** The running cooking. */
    getCookingOf: (state, id: string) => (state.statuses[id] === 'COOKING' ? state.lastCommands[id]?.[0] : undefined),
    /** The probes whose food isn't ready yet. */
    getAwaitedIds: (state) =>
      Object.keys(state.statuses).filter(
        (id) => state.statuses[id] === 'COOKING' && state.notifications[id]?.finalTargetAlert !== false,
      ),
    getGoal: (state) => state.goal,
    getReportsOf: (state, id: string) => state.reports[id] ?? none,
    getProbeNotificationsOf: (state, id: string) => state.notifications[id],
    getPushedOf: (state, id: string) => state.pushed[id],
    getFiveDegreesOf: (state, id: string) => state.fiveDegrees[id],
    getHelpModal: (state) => state.helpModal,
    getSecurityModal: (state) => state.securityModal,
    getListenedTo: (state) => state.listenedTo,
    // True from the first watching page until the last one has stopped.
    getIsWatched: (state) => state.watchers > 0,
  },
});

export const { actions: probeActions, selectors: probeSelectors } = accessoriesSlice;
