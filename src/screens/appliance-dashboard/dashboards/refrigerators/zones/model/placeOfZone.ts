/*
 * Finds out whether a zone's food belongs to the fridge, freezer or pantry list. As some zones can
 * change their function, the answer follows the selected temperatures and can differ after a
 * setting changes.
 */
import { getSwitchZoneInventoryType } from '../../../food/model/refrigeratorInventoryUtils';
import { getTempSel } from '../../model/getTempSel';
import { cabinetFunctionAt, type RefrigeratorStatus } from '../../model/RefrigeratorStatus';

export const switchZoneInventoryOf = ({ setParametersCommand, values, vtRoomSwitchZone }: RefrigeratorStatus) =>
  getSwitchZoneInventoryType(
    { settings: { setParameters: setParametersCommand } },
    undefined,
    values[getTempSel(vtRoomSwitchZone ?? '')],
  );

/** The inventory's place for the food in a zone, depending on its current settings. */
export function placeOfZone(status: RefrigeratorStatus, zone: string) {
  // The whole upright cabinet has one function, so `zone` is ignored here.
  if (status.isUpright && !status.isContentsOnlyRef) return cabinetFunctionAt(Number(status.values.tempSelZ3));
  // Any inventory type other than `FREEZER` counts as fridge.
  if (zone === status.vtRoomSwitchZone) return switchZoneInventoryOf(status) === 'FREEZER' ? 'freezer' : 'fridge';
  if (zone === 'pantry' || zone === 'freezer') return zone;
  return status.isFreezer ? 'freezer' : 'fridge';
}
