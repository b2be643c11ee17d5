/*
 * Asks for location permissions where that is wanted, then reads the resulting access and stores
 * it. What is asked for depends on the action, and reading follows in each case, even if the user
 * refuses. If something fails on the way, a fixed fallback is stored instead.
 */
import type { Action } from '@reduxjs/toolkit';
import { defer, firstValueFrom, mergeMap } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { PermissionsService } from '@/app/frame/permissions/PermissionsService';
import { location } from '@/platform/location/location';
import { permissions } from '@/platform/permissions/permissions';
import { Permission } from '@/platform/permissions/types';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { LOCATION_ACCURACY, PERMISSION_STATUS, REQUEST, type LocationAccess } from './model/locationAccess';

const { actions } = refrigeratorSlice;

/** Phones only grant the background permission after the foreground one. */
async function askFor(wanted: readonly Permission[]) {
  // The order of the list is the order of asking, so the foreground permission has to come first.
  for (const permission of wanted) {
    const status = await permissions.check(permission);
    // Only 'denied' leads to a dialog; any other status is taken as it is. The first permission
    // that isn't granted ends the loop, so after a refusal in the foreground the background one
    // isn't asked for.
    if ((status === 'denied' ? await permissions.request(permission) : status) !== 'granted') return;
  }
}

async function readAccess(): Promise<LocationAccess> {
  const service = PermissionsService.getInstance();
  // The names match the order of the calls. The fifth call has no name, as only its side effect is
  // needed. An accuracy of undefined counts as full.
  const [inFront, behind, accuracy = LOCATION_ACCURACY.full, isEnabled] = await Promise.all([
    permissions.check(Permission.location),
    permissions.check(Permission.backgroundLocation),
    firstValueFrom(service.checkLocationAccuracy()),
    location.isEnabled(),
    // This check stores that the location was allowed once.
    firstValueFrom(service.checkOnly(Permission.location)),
  ]);
  // Granted in front but denied behind gives limited. Denied in front stays denied, whatever the
  // background status is.
  const isPartial = inFront === 'granted' && behind !== 'granted';
  return { permission: isPartial ? PERMISSION_STATUS.limited : inFront, accuracy, isEnabled };
}

function toAskFor(action: Action): Permission[] {
  // The weather needs the location only while the app is in use, so the background permission
  // isn't asked for.
  if (!actions.checkProfileHabitPermission.match(action)) return [Permission.location];
  // For any other request the list is empty: no dialog appears, and the access is just read.
  return action.payload === REQUEST.checkAndAsk ? [Permission.location, Permission.backgroundLocation] : [];
}

/**
 * Stored when asking or reading fails. The permission isn't granted in it, while accuracy and
 * isEnabled report no problem of their own.
 */
const UNKNOWN: LocationAccess = { permission: 'unavailable', accuracy: 'full', isEnabled: true };

/** Queued: the permission dialog pauses the app, and the check on resuming has to wait for the dialog's result. */
export const checkProfileHabitPermissionEpic = defineEpic<Action>(
  'checkProfileHabitPermissionEpic',
  [actions.checkProfileHabitPermission, actions.askForWeatherLocation],
  'inTurn',
  (action) =>
    defer(() => askFor(toAskFor(action)).then(readAccess)).pipe(
      mergeMap((access) => [
        actions.storeLocationAccess(access),
        actions.retrieveProactiveTemperatureGeolocalPermission(),
      ]),
    ),
  { onFailure: () => [actions.storeLocationAccess(UNKNOWN)] },
);
