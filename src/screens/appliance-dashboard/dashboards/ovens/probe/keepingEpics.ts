/*
 * Saves what the store knows about the probes, brings it back, and mirrors their pairing and
 * status into the list of appliances. Saving follows the actions that change the data, and
 * restoring begins with a request for the cookings, which then asks for the alert flags. In demo
 * mode nothing is written to storage; instead, probes without reports are given sample ones.
 */
import type { Action } from '@reduxjs/toolkit';
import { defer, mergeMap } from 'rxjs';
import { personalValue } from '@/account/session/personalStorage';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import type { Phase } from '@/appliances/model/phases/Phase';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { storage } from '@/platform/storage/storage';
import { applianceOf, connectionOf } from './model/applianceOf';
import { demoReports } from './model/demoReports';
import type { StandAloneProbeStatus } from './model/Probe';
import type { AlertFlags, ProbeProgram } from './model/ProbeProgram';
import { enrolledProbes } from './startEpics';
import { accessoriesSlice, probeActions as actions, probeSelectors as selectors } from './state/accessoriesSlice';
import { getProbeIds } from './state/activeProbe';
import { nowInSeconds } from './state/cookings';

const { COOKING_PROBES, COOKING_PROBE_NOTIFICATIONS } = AsyncStorageKeys;
const { addAppliance, removeAppliance, setConnectionStatus, storeApplianceStatus } = appliancesSlice.actions;
const { getIsDemoMode } = demoSlice.selectors;

/**
 * The list of appliances knows no phase for a lost connection: a disconnected probe counts as
 * ready there, and its connection is reported separately.
 */
const phases: Record<StandAloneProbeStatus, Phase> = {
  COOKING: 'COOKING',
  ERROR: 'ERROR',
  NO_ACTIVITY: 'READY',
  DISCONNECTED: 'READY',
};

/** A value that is deleted at a sign-out, with a copy that only its person gets back. */
function keptValue<Value>(key: string, name: string) {
  const copy = personalValue<Value>(name);
  // The device's own entry comes first, and the personal copy is read only if that entry is
  // missing or null. A missing entry is parsed as 'null', since JSON.parse needs a string.
  const read = async () => (JSON.parse((await storage.getItem(key)) ?? 'null') as Value | null) ?? (await copy.get());
  return {
    // With defer, the storage is read on subscription and not when get is called.
    get: () => untilSessionEnds(defer(read)),
    // Writes both places together, so the copy can stand in after a sign-out has deleted the
    // first.
    set: (value: Value) => silently(Promise.all([storage.setItem(key, JSON.stringify(value)), copy.set(value)])),
  };
}

/**
 * Programs by probe id. Each entry is a list, of which only the first program is used when
 * cookings are restored.
 */
const keptCookings = keptValue<Record<string, ProbeProgram[] | undefined>>(COOKING_PROBES, 'cookingProbes');
const keptFlags = keptValue<AlertFlags & { id: string }>(COOKING_PROBE_NOTIFICATIONS, 'cookingProbeNotifications');

/** Persists the probes' data, and keeps their entries in the list of appliances up to date. */
export const keepingEpics = [
  defineEpic<Action>(
    'saveProbeData',
    [
      actions.savePairedProbe,
      actions.removePairedProbe,
      actions.setProbeSettings,
      actions.storeReports,
      // Without any data the next start wouldn't look for cookings.
      actions.setProbeLastCommands,
    ],
    'sideBySide',
    (_, state) => {
      // Whichever action came in, all three parts are written together, as they share one stored
      // value.
      const { pairedProbes, settings, reports } = accessoriesSlice.select(state);
      return getIsDemoMode(state) ? [] : silently(enrolledProbes.set({ pairedProbes, settings, reports }));
    },
  ),

  defineEpic<Action>(
    'saveCookingProbes',
    [actions.setProbeStatus, actions.editProbeCommand, actions.removePairedProbe],
    'sideBySide',
    (_, state) => {
      if (getIsDemoMode(state)) return [];
      const all = Object.entries(selectors.getAllProbeLastCommands(state));
      // Keeps only the probes that are cooking now. A finished or stopped cooking thus drops out
      // with the next save and isn't restored later.
      const cooking = Object.fromEntries(all.filter(([id]) => selectors.getCookingOf(state, id)));
      return keptCookings.set(cooking);
    },
  ),

  defineEpic('saveProbeNotifications', actions.setProbeNotifications, 'sideBySide', ({ payload }, state) =>
    getIsDemoMode(state) ? [] : keptFlags.set(payload),
  ),

  defineEpic('retrieveCookingProbes', actions.retrieveCookingProbes, 'latest', () =>
    keptCookings.get().pipe(
      mergeMap((cookings) => {
        // Probes with an empty list or none are skipped, and a storage without any cookings gives
        // an empty list. The flags are asked for even then.
        const running = Object.entries(cookings ?? {}).flatMap(([id, kept]) => {
          const program = kept?.[0];
          return program ? { id, program } : [];
        });
        // The programs go first, because each setProbeStatus triggers 'saveCookingProbes', which
        // writes the store's cookings over the stored ones. With the statuses first, a save could
        // happen before the programs are back in the store, and those cookings would be lost.
        return [
          ...running.map((cooking) => actions.setProbeLastCommands(cooking)),
          ...running.map(({ id }) => actions.setProbeStatus({ id, status: 'COOKING' })),
          actions.retrieveProbeNotifications(),
        ];
      }),
    ),
  ),

  /**
   * Only the flags of the last probe are stored. Other probes start with all alerts enabled: a repeated alert is better
   * than a missing one.
   */
  defineEpic('retrieveProbeNotificationsEpic', actions.retrieveProbeNotifications, 'latest', () =>
    keptFlags.get().pipe(mergeMap((flags) => (flags ? [actions.setProbeNotifications(flags)] : []))),
  ),

  defineEpic('listProbe', actions.savePairedProbe, 'sideBySide', ({ payload }) => [
    addAppliance(applianceOf(payload, 'NO_ACTIVITY')),
  ]),
  defineEpic('unlistProbe', actions.removePairedProbe, 'sideBySide', ({ payload: id }) => [removeAppliance(id)]),
  defineEpic('showProbeStatus', actions.setProbeStatus, 'sideBySide', ({ payload: { id: macAddress, status } }) => [
    setConnectionStatus({ macAddress, category: connectionOf(status) }),
    storeApplianceStatus({ macAddress, status: phases[status] }),
  ]),

  defineEpic('furnishDemoProbe', actions.watchProbes, 'latest', (_, state) =>
    (getIsDemoMode(state) ? getProbeIds(state) : [])
      .filter((id) => selectors.getReportsOf(state, id).length === 0)
      .map((id) => actions.storeReports({ id, reports: demoReports(nowInSeconds()) })),
  ),
];
