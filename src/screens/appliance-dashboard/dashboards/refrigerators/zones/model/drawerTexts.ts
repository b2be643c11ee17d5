/*
 * Chooses translation keys for the drawers that change a zone's settings; translating them is left
 * to the caller. The zone is first turned into a label, which is then built into the keys for
 * temperatures and modes, while the other drawers have fixed keys. A separate function picks the
 * explanations for the modes that a drawer offers.
 */
import { isFrenchDoor, isREFTelvoza } from '../../../food/model/refrigeratorInventoryUtils';
import { REFSeries } from '@/appliances/model/series';
import { isRoom, type RefrigeratorStatus } from '../../model/RefrigeratorStatus';
import type { ModeEntry } from '../../model/zoneModes';
import type { ZoneRow } from '../../model/ZoneSection';

export type OpenDrawer = Pick<ZoneRow, 'type' | 'zone'>;

/** The part of the drawer's text keys that stands for the zone. */
function labelOf(status: RefrigeratorStatus, { type, zone }: OpenDrawer) {
  // A room's role isn't fixed by its name; the status tells which room has it.
  const isTarNix = zone === status.vtRoomTarNix;
  // Mode drawers name a room by its role, temperature drawers only single out the TarNix room.
  if (type === 'MODE_SELECTION' && isRoom(zone)) {
    const rooms = {
      TARNIX: status.vtRoomTarNix,
      SWITCHZONE: status.vtRoomSwitchZone,
      MOISTZONE: status.vtRoomMoistZone,
      FRESHAREA: status.vtRoomFreshArea,
      FEM_BREL: status.vtRoomFemBrel,
    };
    // The first role that matches wins, in the order above. A room without a role keeps its own
    // name.
    return Object.entries(rooms).find(([, room]) => room === zone)?.[0] ?? zone;
  }
  // `vtRoom2` keeps its name here even if it's the TarNix room.
  if (!isTarNix || zone === 'vtRoom2') return zone;
  return status.hasTarNixProEnabled ? 'TAR_NIX_PRO' : 'TAR_NIX';
}

const SET_THE_TEMPERATURE = 'REF.GENERAL.SET_THE_TEMPERATURE';

/** The text keys of a drawer's title and description. */
export function drawerTextsOf(status: RefrigeratorStatus, drawer: OpenDrawer): [title: string, description: string] {
  const label = labelOf(status, drawer);
  switch (drawer.type) {
    case 'TEMPERATURE': {
      // The label occurs twice: `fridge` gives
      // `REF_CMD&CTRL.TEMPERATURE_DRAWER_fridge.fridge_TEMPERATURE_TITLE`.
      const key = (part: string) => `REF_CMD&CTRL.TEMPERATURE_DRAWER_${label}.${label}_TEMPERATURE_${part}`;
      // This has to come before the general case, which would build keys from the room's name.
      if (drawer.zone === status.vtRoomSwitchZone && isFrenchDoor(status.seriesVersion))
        return ['REF.ZONES.TAR_NIX_XL', SET_THE_TEMPERATURE];
      // Uprights share a general title but keep the zone's own description.
      return [status.isUpright ? SET_THE_TEMPERATURE : key('TITLE'), key('DESCRIPTION')];
    }
    case 'MODE_SELECTION': {
      // Title and description share this key, except for `FEM_BREL`, whose keys are spelled
      // differently.
      const key = `REF_CMD&CTRL.MODE_SELECTION_DRAWER_${label}.${label}_MODE_TITLE`;
      if (label !== 'FEM_BREL') return [key, key];
      return [
        'REF_CMDCTRL.MODE_SELECTION_DRAWER_FEMBREL.FEMBREL_MODE_TITLE',
        'REF_CMDCTRL.MODE_SELECTION_DRAWER_FEMBREL.FEMBREL_MODE_DESCRIPTION',
      ];
    }
    case 'CABINET_SETTINGS':
      return ['REF_CMD&CTRL.CABINET_SETTINGS.DRAWER_TITLE', 'REF_CMD&CTRL.CABINET_SETTINGS.DRAWER_DESCRIPTION'];
    case 'VISUAL_GREVOLI_ZONE':
      return ['REF_CMD_CTRL.GREVOLI_ZONE_MODE.TITLE', 'REF_CMD_CTRL.CABINET_SETTINGS.DRAWER_DESCRIPTION_GREVOLI'];
    default:
      return ['', ''];
  }
}

/** The modes of a TarNix room that have an explanation. */
const explained = ['ZERO_FRESH', 'QUICK_COOL', 'COOL_DRINK', 'CHEESE', 'FRUIT_AND_VEG', 'CHILLER', 'AUTO_SET'];

/** The text keys of the explanations for the available modes. */
export function explanationsOf({ series, seriesVersion }: RefrigeratorStatus, offered: readonly ModeEntry[]) {
  // A mode counts by its command type or by the end of its program name. The dot makes the whole
  // last part match, so `.SUPER_CHEESE` wouldn't count as `CHEESE`.
  const isOffered = (option: string) =>
    offered.some(({ commandType, options }) => commandType === option || options.programName?.endsWith(`.${option}`));
  // Filtering the fixed list keeps its order and gives each explanation once, even if several
  // offered modes match.
  return explained.filter(isOffered).map((option) => {
    const hasOwnWords = isREFTelvoza(seriesVersion) && (option === 'CHEESE' || option === 'ZERO_FRESH');
    return {
      option,
      title: `PROGRAMS.REF.${option === 'AUTO_SET' && series === REFSeries.VELMORA ? 'ECO' : option}`,
      description: `REF.MODE_INFO.${option}${hasOwnWords ? '_TELVOZA' : ''}`,
    };
  });
}
