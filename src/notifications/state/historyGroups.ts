/*
 * Sorts the notifications into groups by day for the history. Entries with and without a
 * macAddress are grouped apart; the selector for the open appliance flattens these groups, filters
 * the entries and groups them again. It takes the appliance's three fields one by one, so a new
 * appliance object with equal values doesn't cause new work.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { byDay, entriesOf } from '../centre/model/byDay';
import { isAbout } from '../model/isAbout';
import { notificationsSlice } from './notificationsSlice';

const { getActiveAppliance } = appliancesSlice.selectors;
const { getNotificationsList } = notificationsSlice.selectors;

/**
 * An empty macAddress counts as none, so each entry falls into exactly one of the two groupings.
 */
export const getAppliancesNotifications = createSelector([getNotificationsList], (entries) =>
  byDay(entries.filter(({ macAddress }) => macAddress)),
);

/** Those about the app itself, and about the family. */
export const getAppNotifications = createSelector([getNotificationsList], (entries) =>
  byDay(entries.filter(({ macAddress }) => !macAddress)),
);

/** Those of the open appliance; all while none is open. */
export const getShownNotifications = createSelector(
  [
    getAppliancesNotifications,
    getAppNotifications,
    (state: AppState) => getActiveAppliance(state)?.macAddress,
    (state: AppState) => getActiveAppliance(state)?.applianceTypeName,
    (state: AppState) => getActiveAppliance(state)?.unitName,
  ],
  (ofAppliances, ofApp, macAddress, applianceTypeName, unitName) =>
    byDay(
      macAddress && applianceTypeName
        ? entriesOf(ofAppliances).filter((entry) => isAbout(entry, { macAddress, applianceTypeName, unitName }))
        : entriesOf([...ofAppliances, ...ofApp]),
    ),
);
