import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { getActiveApplianceLastShadowParameters, getMappedAttributes } from '@/appliances/state/activeAppliance';
import { readConfiguration } from '../model/configuration';
import { knownZones } from '../model/zoneRooms';
import { airToWaterSlice } from './airToWaterSlice';

const hasZone = (number: 1 | 2) => (state: AppState) =>
  getActiveApplianceLastShadowParameters(state)?.[`tempZ${number}`] !== undefined;

/** Which of the active heat pump's zones have a reported temperature. */
export const getMeasuredZones = createSelector([hasZone(1), hasZone(2)], (zone1, zone2) => ({ zone1, zone2 }));

/** The active heat pump's zones, and which functions are available. */
export const getConfiguration = createSelector(
  [getMappedAttributes, getMeasuredZones, airToWaterSlice.selectors.getZones],
  (attributes, measured, zones) =>
    readConfiguration(
      attributes,
      measured,
      zones && Object.fromEntries(knownZones(Object.entries(zones), attributes, measured)),
    ),
);
