import { translate } from '@/app/core/translate';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { REFSeries } from '@/appliances/model/series';
import { getTempSel, isTemperature } from './getTempSel';
import type { RefrigeratorCommandType } from './RefrigeratorCommandType';
import { getFilteredRefrigeratorOptionOrder } from './RefrigeratorOptionOrder';
import { isRoom, type RefrigeratorStatus, type ZoneValues } from './RefrigeratorStatus';
import type { RefrigeratorZone } from './RefrigeratorZone';
import { getSwitchZoneMode } from './switchZoneModes';

export const NO_MODE = 'NO_MODE_SELECTED';

/** A mode that a zone supports. */
export interface ModeEntry {
  enabledInSelectedZone: boolean;
  zone: RefrigeratorZone;
  title: string;
  /** The last part of the program's key. The cloud may have more modes than `RefrigeratorOptionType`. */
  commandType: string;
  options: CommandDefinition;
}

export const getObjNoMode = (zone: RefrigeratorZone): ModeEntry => ({
  enabledInSelectedZone: true,
  zone,
  title: translate('PROGRAMS.REF.NO_MODE_SELECTED'),
  commandType: NO_MODE,
  options: { parameters: {}, ancillaryParameters: {} },
});

const freshAreaNoMode = (): ModeEntry => {
  const zeroDegreeMode = { category: 'command', fixedValue: '0', mandatory: 1, typology: 'fixed' };
  return {
    ...getObjNoMode('vtRoom1'),
    options: { description: '', protocolType: 'MQTT', parameters: { zeroDegreeMode }, ancillaryParameters: {} },
  };
};

export const zonesOfMode = (program: CommandDefinition | undefined) =>
  program?.ancillaryParameters?.zone?.enumValues?.map(String) ?? [];

const PROGRAM_NUMBERS = new Set(['prCode', 'prPosition']);

/** The parameters that a mode sets. For a variable room they are renamed to those of the given room. */
export function valuesOfMode({ parameters = {} }: CommandDefinition, zone = ''): Record<string, string> {
  const values = Object.fromEntries(
    Object.entries(parameters).flatMap(([name, definition]) =>
      definition?.fixedValue === undefined || PROGRAM_NUMBERS.has(name) ? [] : [[name, String(definition.fixedValue)]],
    ),
  );
  if (!isRoom(zone)) return values;
  const { tempSelZ3, tempSelZ4, ...others } = values;
  const celsius = values[getTempSel(zone)] ?? tempSelZ3 ?? tempSelZ4;
  return celsius === undefined ? others : { ...others, [getTempSel(zone)]: celsius };
}

/**
 * The on/off parameters that are on in a mode. A mode without any only sets a temperature, and can't be switched off.
 */
export const switchesOfMode = (program: CommandDefinition) =>
  Object.entries(valuesOfMode(program)).flatMap(([name, value]) => (value === '1' && !isTemperature(name) ? name : []));

export const isSwitchedOn = (program: CommandDefinition, values: ZoneValues) => {
  const switches = switchesOfMode(program);
  return switches.length > 0 && switches.every((name) => values[name] === '1');
};

function isSetTo({ options, zone }: ModeEntry, values: ZoneValues) {
  const wanted = Object.entries(valuesOfMode(options, zone));
  return wanted.length > 0 && wanted.every(([name, value]) => values[name] === value);
}

const callsAutoEco = new Set<string | undefined>([REFSeries.VELMORA, REFSeries.TIRROVANE]);

/**
 * The modes that the appliance has for a zone, in its own order. Drawers other than the one for modes only get the
 * known ones.
 */
export function modesOfZone(
  { programs, series, seriesVersion }: RefrigeratorStatus,
  zone: RefrigeratorZone,
  drawer: RefrigeratorCommandType = 'MODE_SELECTION',
): ModeEntry[] {
  const known = getFilteredRefrigeratorOptionOrder(seriesVersion);
  const takesAll = drawer === 'MODE_SELECTION' || drawer === 'VISUAL_GREVOLI_ZONE';
  const own = Object.entries(programs).flatMap(([key, options]) =>
    options && zonesOfMode(options).includes(zone) ? { key, options, mode: key.slice(key.lastIndexOf('.') + 1) } : [],
  );
  const hasAutoSet = own.some(({ mode }) => mode === 'AUTO_SET');

  return own
    .filter(
      ({ key, mode }) => (takesAll || known.some((name) => key.includes(name))) && !(mode === 'ECO' && hasAutoSet),
    )
    .map(({ key, mode, options }) => {
      const isEco = callsAutoEco.has(series) && (key.includes('AUTO_SET') || mode === 'ECO');
      const title = translate(isEco ? 'PROGRAMS.REF.ECO' : key);
      return { enabledInSelectedZone: true, zone, title, commandType: isEco ? 'ECO_MODE' : mode, options };
    });
}

/** The options for a person: the zone's modes, and at the end "no mode" if one of them can be switched off. */
export function modeChoicesOf(status: RefrigeratorStatus, zone: RefrigeratorZone, drawer?: RefrigeratorCommandType) {
  const modes = modesOfZone(status, zone, drawer).filter(
    ({ commandType }) => !(commandType === 'HOLIDAY' && zone === status.vtRoomTarNix),
  );
  if (zone === status.vtRoomFreshArea) return [...modes, freshAreaNoMode()];
  return modes.some(({ options }) => switchesOfMode(options).length > 0) ? [...modes, getObjNoMode(zone)] : modes;
}

/** A zone's active mode. A mode that is switched on has priority over one that merely has the same temperature. */
export function activeModeOf(status: RefrigeratorStatus, zone: RefrigeratorZone): ModeEntry {
  const { values, vtRoomSwitchZone } = status;
  const modes = modeChoicesOf(status, zone);
  const ofSwitchZone = zone === vtRoomSwitchZone && getSwitchZoneMode(values[getTempSel(zone)]);
  return (
    modes.find(({ options }) => isSwitchedOn(options, values)) ??
    modes.find((mode) => (ofSwitchZone ? mode.commandType === ofSwitchZone : isSetTo(mode, values))) ??
    getObjNoMode(zone)
  );
}

/** The modes' on/off parameters that are currently on in these zones; without `zones` in all. */
export const runningSwitchesOf = ({ programs, values }: RefrigeratorStatus, zones?: readonly string[]) => [
  ...new Set(
    Object.values(programs).flatMap((program) =>
      program && isSwitchedOn(program, values) && (!zones || zonesOfMode(program).some((zone) => zones.includes(zone)))
        ? switchesOfMode(program)
        : [],
    ),
  ),
];

export const switchedOff = (switches: readonly string[]) => Object.fromEntries(switches.map((name) => [name, '0']));
