/*
 * Merges what the store knows about the active appliance into one status object for the zone
 * screens. Reported parameters and open wishes become one set of values, and the mapped attributes
 * are combined with the programs and the settings command through withZones. statusOf then puts
 * these parts together with facts about the cabinet. The memoized stages compare their results
 * shallowly, so a store update that changes no field hands out the earlier object again.
 */
import { createSelector, lruMemoize } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { isContentsOnly } from '@/appliances/model/Appliance';
import { isRefrigerator } from '@/appliances/model/ApplianceType';
import {
  getActiveApplianceApplianceConnectivity,
  getActiveApplianceLastShadowParameters,
  getActiveApplianceType,
  getMappedAttributes,
  getSettingsSetParameters,
  getStartProgram,
} from '@/appliances/state/activeAppliance';
import { getCabinet, getIsKestova2d } from '@/appliances/state/applianceFacts';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { getHasCabinetSettings } from '@/appliances/state/selectedCommand';
import { roomsOf, type RefrigeratorStatus, type ZoneValues } from '../../model/RefrigeratorStatus';
import { withZones } from '../../model/withZones';

const { getActiveAppliance, getActiveApplianceId, getWishesOf } = appliancesSlice.selectors;

export function getIsContentOnlyRefrigerator(state: AppState) {
  const connectivity = getActiveApplianceApplianceConnectivity(state);
  return isRefrigerator(getActiveApplianceType(state)) && isContentsOnly({ connectivity });
}

export const getOpenWishes = (state: AppState) => getWishesOf(state, getActiveApplianceId(state) ?? '');

/** Excluded, as measured values change constantly. Components read them individually. */
const MEASURED = /^(temp(?!Sel)|humidity|door)/;

/**
 * Wishes are spread after the reported values and so win: with tempSelZ1 reported as 4 and a
 * waiting wish for 5, the result holds 5. Once that wish has failed it adds nothing, and 4 shows
 * again.
 */
const getZoneValues = createSelector(
  [getActiveApplianceLastShadowParameters, getOpenWishes],
  (reported = {}, wishes = {}): ZoneValues => {
    // The pattern drops tempZ1 and doorStatusZ1 but keeps tempSelZ1, which is a setting.
    const set = Object.entries(reported).flatMap(([name, value]) =>
      MEASURED.test(name) ? [] : [[name, value?.parNewVal]],
    );
    // Every parameter of a wish's request counts, not just the one that the wish is named after.
    const wished = Object.values(wishes).flatMap((wish) =>
      wish?.stage === 'failed' ? [] : Object.entries(wish?.request?.sendCommandPayload.parameters ?? {}),
    );
    return Object.fromEntries([...set, ...wished]);
  },
  { memoize: lruMemoize, memoizeOptions: { resultEqualityCheck: shallowEqual } },
);

/**
 * One shared object, as a new one per call would make getAttributes recompute and give the status
 * a changed field each time.
 */
const NO_PROGRAMS = {};
const getPrograms = (state: AppState) => getStartProgram(state) ?? NO_PROGRAMS;

const getAttributes = createSelector([getMappedAttributes, getPrograms, getSettingsSetParameters], withZones);

/**
 * Each field has to keep its identity while its content is unchanged. An array or object literal
 * built here would defeat the shallow comparison in getRefrigeratorStatus.
 */
function statusOf(state: AppState): RefrigeratorStatus {
  const { macAddress = '', applianceTypeName, brand, series, seriesVersion } = getActiveAppliance(state) ?? {};
  const attributes = getAttributes(state);
  const cabinet = getCabinet(state);
  return {
    macAddress,
    brand,
    series,
    seriesVersion,
    attributes,
    ...roomsOf(attributes),
    programs: getPrograms(state),
    setParametersCommand: getSettingsSetParameters(state),
    values: getZoneValues(state),
    isDemoMode: demoSlice.selectors.getIsDemoMode(state),
    isContentsOnlyRef: getIsContentOnlyRefrigerator(state),
    isFreezer: applianceTypeName === 'FRE',
    isUpright: cabinet === 'convertible',
    isKestova2d: getIsKestova2d(state),
    isMonodoorFreezer: cabinet === 'freezer',
    isPremium: cabinet === 'twoZones',
    hasCabinetSettings: getHasCabinetSettings(state),
  };
}

/**
 * The active refrigerator's or freezer's status. Memoized, so that it's the same object while only measured values
 * change.
 */
export const getRefrigeratorStatus = lruMemoize(statusOf, { resultEqualityCheck: shallowEqual });
