import { RefrigeratorSeriesVersion as version, REFSeries } from '@/appliances/model/series';
import { removeSectionFromZone } from '../../food/model/refrigeratorInventoryUtils';
import type { RefrigeratorCommandType } from './RefrigeratorCommandType';
import { cabinetFunctionOf, ROOMS, type RefrigeratorStatus } from './RefrigeratorStatus';
import { modesOfZone } from './zoneModes';
import type { ZoneSection } from './ZoneSection';
import {
  cabinetSettingsRow,
  datasource,
  dataSourceForContentsOnly,
  dataSourceForDemo,
  getDatasourceUpright,
  twoZoneSections,
} from './zoneSources';

type OneOrMore<Value> = Value | readonly Value[];

/** Removes the rows of the given types from the cards of the given zones. Empty cards are kept. */
export const removeItemFromSections = (
  zones: OneOrMore<string>,
  types: OneOrMore<RefrigeratorCommandType>,
  sections: readonly ZoneSection[] | undefined,
) =>
  sections?.map((section) => ({
    ...section,
    data: section.data.filter((row) => !([zones].flat().includes(row.zone) && [types].flat().includes(row.type))),
  }));

/** The room in three-door series is controlled by modes, so the row with food suggestions is removed. */
export const getVelmoraElements = (seriesVersion: string | undefined, sections: ZoneSection[]) =>
  seriesVersion === version.velmora3d3 ? removeItemFromSections(ROOMS, 'VISUAL_ZONE', sections) : sections;

/** Removes what a series doesn't support. Only the first matching rule is applied. */
function trimmed(status: RefrigeratorStatus, all: ZoneSection[]) {
  const { seriesVersion, vtRoomTarNix: tarNix, vtRoomSwitchZone: switchZone } = status;
  const lacksModes = (room: (typeof ROOMS)[number]) => modesOfZone(status, room).length === 0;
  const isPantrovo = seriesVersion === version.multidoorBrik90kivra9;
  const isTwoDoorVelmora = seriesVersion === version.velmora2dPelva || seriesVersion === version.velmora2dTresk;

  if (isTwoDoorVelmora && !status.hasTarNixProEnabled && tarNix) return all.filter(({ zone }) => zone !== tarNix);
  if (switchZone) {
    if (seriesVersion === version.multidoorBrik83Kivra1)
      return removeItemFromSections(['fridge', switchZone], 'MODE_SELECTION', all);
    if (!isPantrovo && Object.keys(status.programs).length > 0 && lacksModes(switchZone))
      return removeItemFromSections(['switchZone', switchZone], 'MODE_SELECTION', all);
    if (status.hasCombinedRooms && tarNix)
      return removeSectionFromZone(tarNix, 'VISUAL_ZONE', removeSectionFromZone(switchZone, 'MODE_SELECTION', all));
    if (isPantrovo) return removeSectionFromZone(switchZone, 'INVENTORY', all);
  }
  const furtherRoom = status.vtRoomMoistZone ?? status.vtRoomFemBrel ?? status.vtRoomFreshArea;
  if (furtherRoom && lacksModes(furtherRoom)) return removeItemFromSections(furtherRoom, 'MODE_SELECTION', all);
  return getVelmoraElements(seriesVersion, all);
}

/** The single card of an upright cabinet, depending on whether it's currently a fridge or a freezer. */
function uprightSection(status: RefrigeratorStatus): ZoneSection {
  const section = getDatasourceUpright(status.brand, false, cabinetFunctionOf(status) === 'fridge');
  return status.hasCabinetSettings
    ? { ...section, data: [...section.data, ...cabinetSettingsRow(section.zone)] }
    : section;
}

/** The cards of a refrigerator's dashboard. */
export function sectionsOf(status: RefrigeratorStatus): ZoneSection[] {
  const { series, attributes, brand, seriesVersion, hasTarNixProEnabled, hasTarNixSpecial } = status;
  if (status.isDemoMode) return dataSourceForDemo();
  if (status.isContentsOnlyRef) return dataSourceForContentsOnly(brand, series === REFSeries.VELMORA);
  if (status.isUpright) return [uprightSection(status)];
  if (status.isPremium) return twoZoneSections(brand);
  return (
    trimmed(status, datasource(series, attributes, brand, seriesVersion, hasTarNixProEnabled, hasTarNixSpecial)) ?? []
  );
}
