/*
 * Derives values for the active probe, and the list of all probes, from the probes' slice, the
 * appliances and the popups. ofActive feeds the active id to a selector that takes one, and
 * getActiveProbe combines such results into one object, or undefined if no probe is active.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import type { LastScan, PairedProbe } from '../model/Probe';
import { HIDE_INSERT_PROBE_STEP } from '../model/promptKeys';
import { probeSelectors } from './accessoriesSlice';

const { getActiveProbeId, getLastScanOf } = probeSelectors;

/**
 * Without an active probe, select still runs, with an empty id, so it has to cope with an id that
 * has no entry.
 */
const ofActive =
  <Value>(select: (state: AppState, id: string) => Value) =>
  (state: AppState) =>
    select(state, getActiveProbeId(state) ?? '');

export const getActiveProbeEnrollmentDate = ofActive(
  (state, id) => appliancesSlice.selectors.getAppliance(state, id)?.enrollmentDate,
);

/** It changes with every reading, so components should select only what they need. @public */
export const getActiveProbe = createSelector(
  [getActiveProbeId, getActiveProbeEnrollmentDate, ofActive(getLastScanOf)],
  (id, enrollmentDate, scan): (PairedProbe & LastScan) | undefined =>
    id === undefined ? undefined : { id, applianceTypeName: 'SP', enrollmentDate, ...scan },
);

/** All probes in the list of appliances. */
export const getProbeIds = (state: AppState) =>
  Object.values(appliancesSlice.selectors.getAppliances(state))
    .filter(({ applianceTypeName }) => applianceTypeName === 'SP')
    .map(({ macAddress }) => macAddress);

/**
 * The step is shown until getPopup returns something truthy for this key.
 */
export const getShowInsertProbeStep = (state: AppState) =>
  !popupsSlice.selectors.getPopup(state, HIDE_INSERT_PROBE_STEP);
