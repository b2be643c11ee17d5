import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import type { LastScan, PairedProbe } from '../model/Probe';
import { HIDE_INSERT_PROBE_STEP } from '../model/promptKeys';
import { probeSelectors } from './accessoriesSlice';

const { getActiveProbeId, getAllProbeLastCommands, getLastScanOf, getProbeSettingsOf, getProbeStatusOf } =
  probeSelectors;

const ofActive =
  <Value>(select: (state: AppState, id: string) => Value) =>
  (state: AppState) =>
    select(state, getActiveProbeId(state) ?? '');

export const getActiveProbeStatus = ofActive(getProbeStatusOf);
export const getActiveProbeSettings = ofActive(getProbeSettingsOf);
export const getActiveProbeLastCommands = ofActive((state, id) => getAllProbeLastCommands(state)[id]);
export const getActiveProbeEnrollmentDate = ofActive(
  (state, id) => appliancesSlice.selectors.getAppliance(state, id)?.enrollmentDate,
);

/** It changes with every reading: a component that needs less selects less. */
export const getActiveProbe = createSelector(
  [getActiveProbeId, getActiveProbeEnrollmentDate, ofActive(getLastScanOf)],
  (id, enrollmentDate, scan): (PairedProbe & LastScan) | undefined =>
    id === undefined ? undefined : { id, applianceTypeName: 'SP', enrollmentDate, ...scan },
);

/** All probes that stand on the home. */
export const getProbeIds = (state: AppState) =>
  Object.values(appliancesSlice.selectors.getAppliances(state))
    .filter(({ applianceTypeName }) => applianceTypeName === 'SP')
    .map(({ macAddress }) => macAddress);

export const getShowInsertProbeStep = (state: AppState) =>
  !popupsSlice.selectors.getPopup(state, HIDE_INSERT_PROBE_STEP);
