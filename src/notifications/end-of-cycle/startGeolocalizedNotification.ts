/*
 * Decides what becomes of a notice about an ended cycle by comparing the phone's position with the
 * place of the appliance. Notices without a place or of another type are dropped before the
 * position is read. The outcome is told through the callbacks, while the promise itself carries no
 * result.
 */
import { formatISO } from 'date-fns';
import { firstValueFrom } from 'rxjs';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { isUserIntoGeoFence } from '@/session/geofence/model/geofence';
import { GeolocationService } from '@/app/frame/utils/GeolocationService';
import type { Position } from '@/platform/location/types';
import type { Assets } from '@/services/configuration/model/Configuration';
import type { Notice } from '../model/Notice';
import { isGeolocalizedEndOfCycle, isTambloVireTumbling } from '../model/NoticeType';
import { placeOf, type Whereabouts } from './isGeolocalized';
import { isEndOfCyclePopupContent, popupTypeOf, type EndOfCycleAction } from './model/reminder';
import { postponedNotices } from './postponedNotices';

/**
 * By the tests, 99.5 m still counts as at home and 101 m doesn't.
 */
const AT_HOME_M = 100;

/**
 * Also matches an arrival at one appliance's place with a reminder for another, so places this
 * close count as one home.
 */
export const isSameHome = (one: Position, other: Position) =>
  isUserIntoGeoFence(one.latitude, other.latitude, one.longitude, other.longitude, AT_HOME_M);

export interface Postponed {
  /**
   * `coords` is the place of the appliance, not of the phone.
   */
  payloadToSaveInAsyncStorage: { notification: Notice; coords: Position; date: string };
  rightAction: EndOfCycleAction;
}

/**
 * Shows the reminder at once if the person is at home, otherwise postpones it. Without `onAtHome` the person has just
 * asked for it: a phone that can't tell its position in time then counts as away, so that the reminder isn't lost.
 */
export async function startGeolocalizedNotification(
  notification: Notice,
  configurations: Whereabouts,
  popupState: { notShow?: boolean },
  assets: Assets | undefined,
  applianceName: string,
  onPostponed?: (postponed: Postponed) => unknown,
  onAtHome?: (action: EndOfCycleAction) => void,
): Promise<void> {
  const { type, macAddress } = notification;
  const coords = placeOf(notification, configurations);
  if (!coords || !(isGeolocalizedEndOfCycle(type) || isTambloVireTumbling(type))) return;
  try {
    const phone = await firstValueFrom(
      GeolocationService.getInstance().getCurrentPosition({
        enableHighAccuracy: true,
        timeout: onAtHome ? 1000 : 5000,
      }),
    ).catch((error: unknown) => {
      // Swallowing the error leaves `phone` undefined, which skips the branch for being at home.
      if (onAtHome) throw error;
    });
    const rightAction = isEndOfCyclePopupContent(true, popupTypeOf(notification), notification, assets, applianceName);
    if (popupState.notShow || !rightAction) return;

    if (phone && isSameHome(phone, coords)) {
      onAtHome?.(rightAction);
      GeolocationService.destroyInstance();
    } else if (isTambloVireTumbling(type)) {
      // This type is never postponed: away from home, the appliance's page opens instead.
      NavigationService.navigate(Screen.ApplianceDashboardWithTab, { macAddress });
    } else {
      // Stored before the callback starts the watch, since an arrival removes the notice again and
      // must find it there.
      await postponedNotices.add(notification);
      const date = formatISO(new Date());
      await onPostponed?.({ payloadToSaveInAsyncStorage: { notification, coords, date }, rightAction });
    }
  } catch (error) {
    // Failures end here, so a caller going through several notices continues with the next one.
    logger.warn('error checkCurrentPositionForEndOfCycleNotification: ', error);
  }
}
