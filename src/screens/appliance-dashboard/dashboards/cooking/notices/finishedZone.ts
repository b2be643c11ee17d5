/*
 * Works out which zone a hob's notice is about by comparing the last change of each zone with the
 * time the notice was told. The text names the zone's place and adds whether another zone is still
 * on. The result is undefined when there is no single match, and findCookNotification then keeps
 * its general message.
 */
import { MINUTE_MS } from '@/app/core/durations';
import { timeOf } from '@/app/core/timeOf';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { NoticeFinderInput } from '@/notifications/noticeFinders';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { hobOf, placeKeyOf } from '../../hobs/model/Hob';
import { isBusy, isOn, zoneStatus } from '../../hobs/model/zoneStatus';

const RECENT_MS = 2 * MINUTE_MS;

/** Names the zone of a hob that has just finished, as its notice doesn't; undefined if the status doesn't tell it. */
export function finishedZoneText(given: NoticeFinderInput): string | undefined {
  const { activeNotification: notice, appliance, applianceName, state } = given;
  // It may have waited behind another popup.
  const toldAt = notificationsSlice.selectors.getToldAt(state, notice) ?? Date.now();
  const commands = appliancesSlice.selectors.getCommandsOf(state, appliance?.macAddress ?? '');
  const parameters = appliance?.lastShadow?.parameters;
  if (!parameters || !commands) return undefined;
  const hob = hobOf(appliance.macAddress, appliance.series, commands);
  const finished = hob.zones.filter((zone) => {
    const { parOldVal, parNewVal, lastUpdate = '' } = parameters[`prCodeZ${zone}`] ?? {};
    // The zone must have gone from on to off, less than two minutes before or after the notice. A
    // change from 3 to 0 at 18:00 fits a notice told at 18:00; the same change at 17:30 doesn't.
    return isOn(parOldVal) && !isOn(parNewVal) && Math.abs(toldAt - timeOf(lastUpdate)) < RECENT_MS;
  });
  const [zone] = finished;
  // With two candidates either could be meant, so none is named.
  if (zone === undefined || finished.length > 1) return undefined;
  const isAnotherOn = hob.zones.some((other) => other !== zone && isBusy(zoneStatus(parameters, other)));
  // If no other zone is on, the second entry is false and filtered out, so no trailing space
  // remains.
  return [
    translate('NOTICES.COOK.PLACE_DONE', { applianceName, place: translate(placeKeyOf(hob, zone)) }),
    isAnotherOn && translate('NOTICES.COOK.OTHERS_ON'),
  ]
    .filter(Boolean)
    .join(' ');
}
