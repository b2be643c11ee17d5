import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { getActiveApplianceLastShadowParameters, getMappedAttributes } from '@/appliances/state/activeAppliance';
import { readConfiguration } from '../model/configuration';

const hasZone = (number: 1 | 2) => (state: AppState) =>
  getActiveApplianceLastShadowParameters(state)?.[`tempZ${number}`] !== undefined;

/** The active heat pump's zones, and which functions are available. */
export const getConfiguration = createSelector([getMappedAttributes, hasZone(1), hasZone(2)], readConfiguration);
