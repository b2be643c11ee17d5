import type { Action } from '@reduxjs/toolkit';
import { defer, mergeMap } from 'rxjs';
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

const phases: Record<StandAloneProbeStatus, Phase> = {
  COOKING: 'COOKING',
  ERROR: 'ERROR',
  NO_ACTIVITY: 'READY',
  DISCONNECTED: 'READY',
};

const stored = <Value>(key: string) =>
  untilSessionEnds(defer(async (): Promise<Value | null> => JSON.parse((await storage.getItem(key)) ?? 'null')));

/** Persists the probes' data, and keeps their entries in the list of appliances up to date. */
export const keepingEpics = [
  defineEpic<Action>(
    'saveProbeData',
    [actions.savePairedProbe, actions.removePairedProbe, actions.setProbeSettings, actions.storeReports],
    'inTurn',
    (_, state) => {
      const { pairedProbes, settings, reports } = accessoriesSlice.select(state);
      return getIsDemoMode(state) ? [] : silently(enrolledProbes.set({ pairedProbes, settings, reports }));
    },
  ),

  defineEpic<Action>(
    'saveCookingProbes',
    [actions.setProbeStatus, actions.editProbeCommand, actions.removePairedProbe],
    'inTurn',
    (_, state) => {
      const all = Object.entries(selectors.getAllProbeLastCommands(state));
      const cooking = Object.fromEntries(all.filter(([id]) => selectors.getCookingOf(state, id)));
      return silently(storage.setItem(COOKING_PROBES, JSON.stringify(cooking)));
    },
  ),

  defineEpic('saveProbeNotifications', actions.setProbeNotifications, 'inTurn', ({ payload }) =>
    silently(storage.setItem(COOKING_PROBE_NOTIFICATIONS, JSON.stringify(payload))),
  ),

  defineEpic('retrieveCookingProbes', actions.retrieveCookingProbes, 'latest', (_, state) =>
    stored<Record<string, ProbeProgram[]>>(COOKING_PROBES).pipe(
      mergeMap((cookings) => {
        const running = selectors.getPairedProbes(state).flatMap(({ id }) => {
          const program = cookings?.[id]?.[0];
          return program ? { id, program } : [];
        });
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
    stored<AlertFlags & { id: string }>(COOKING_PROBE_NOTIFICATIONS).pipe(
      mergeMap((flags) => (flags ? [actions.setProbeNotifications(flags)] : [])),
    ),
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
