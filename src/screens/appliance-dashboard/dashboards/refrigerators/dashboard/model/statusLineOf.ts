import { translate } from '@/app/core/translate';
import type { ApplianceState } from '@/media/appliances/model/Drawing';
import { isOff, type RefrigeratorStatus } from '../../model/RefrigeratorStatus';
import type { RefrigeratorZone } from '../../model/RefrigeratorZone';
import { activeModeOf, NO_MODE } from '../../model/zoneModes';
import { placeOfZone } from '../../zones/model/placeOfZone';

/** A short text for a zone's status. */
export function statusLineOf(status: RefrigeratorStatus, zone: RefrigeratorZone, state: ApplianceState | undefined) {
  if (status.isContentsOnlyRef) return translate('REF.HEADER.YOUR_FOOD');
  if (state === 'offline') return translate('REF.STATUS.NOT_CONNECTED');
  if (state === 'faulty') return translate('REF.STATUS.ERROR');
  if (isOff(status, zone)) return translate('REF.ZONE_CARD.HOLIDAY');
  const { commandType, title } = activeModeOf(status, zone);
  // For a pro room the temperature is shown, even if it's equal to that of a mode.
  const isProRoom = zone === status.vtRoomTarNix && status.hasTarNixProEnabled;
  if (commandType !== NO_MODE && !isProRoom) return title;
  return translate(`REF_CMD&CTRL.MODALITIES.${placeOfZone(status, zone) === 'freezer' ? 'FREEZING' : 'COOLING'}`);
}
