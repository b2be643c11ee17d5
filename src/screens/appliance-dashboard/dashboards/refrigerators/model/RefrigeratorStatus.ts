import type { Appliance } from '@/appliances/model/Appliance';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { ModelAttributes } from '@/appliances/model/ModelAttributes';
import { RefrigeratorSeriesVersion } from '@/appliances/model/series';
import { getTempSel } from './getTempSel';
import type { RefrigeratorZone } from './RefrigeratorZone';

export type Room = 'vtRoom1' | 'vtRoom2';

/** Target temperatures and the modes' on/off values, by parameter name. */
export type ZoneValues = Readonly<Record<string, string | undefined>>;

export const ROOMS: readonly Room[] = ['vtRoom1', 'vtRoom2'];
export const isRoom = (zone: string): zone is Room => zone === 'vtRoom1' || zone === 'vtRoom2';

/** The variable rooms' functions. The model has an attribute for each room, whose value is the function. */
export function roomsOf(attributes: ModelAttributes) {
  const roomWith = (zoneFunction: string) => ROOMS.find((room) => attributes[room] === zoneFunction);
  return {
    vtRoomTarNix: roomWith('tarNix'),
    vtRoomSwitchZone: roomWith('switchZone'),
    vtRoomMoistZone: roomWith('moistZone'),
    vtRoomFreshArea: roomWith('freshArea'),
    vtRoomFemBrel: roomWith('femBrel'),
    hasTarNixProEnabled: attributes.tarNixPro === '1',
    hasTarNixSpecial: attributes.tarNixSpecial === '1',
    hasTarNixManualTemperature: attributes.tarNixManualTemperature === '1',
    /** The switch zone is controlled by its temperature only, the adjacent TarNix room by its modes only. */
    hasCombinedRooms: attributes.combinedRooms === '1',
  };
}

/** A refrigerator's or freezer's model data and settings, without measured values. */
export interface RefrigeratorStatus
  extends Pick<Appliance, 'brand' | 'series' | 'seriesVersion'>, ReturnType<typeof roomsOf> {
  macAddress: string;
  attributes: ModelAttributes;
  /** The definitions of its modes, by key. */
  programs: Readonly<Record<string, CommandDefinition | undefined>>;
  setParametersCommand: CommandDefinition | undefined;
  /** The reported values, overridden by those that were sent but aren't confirmed yet. */
  values: ZoneValues;
  isDemoMode: boolean;
  isContentsOnlyRef: boolean;
  isFreezer: boolean;
  isUpright: boolean;
  isKestova2d: boolean;
  isMonodoorFreezer: boolean;
  /** One door with an upper and a lower zone. */
  isPremium: boolean;
  hasCabinetSettings: boolean;
}

export const isUpright595 = ({ seriesVersion }: Pick<Appliance, 'seriesVersion'>) =>
  seriesVersion === RefrigeratorSeriesVersion.up595Kivra1;

/** The parameter for a zone's target temperature. A cabinet with a single zone uses the one for zone 3. */
export function temperatureParameterOf(status: RefrigeratorStatus, zone: RefrigeratorZone) {
  if (status.isPremium) return getTempSel(zone === 'lower' || zone === 'freezer' ? 'lower' : 'upper');
  const isOneCabinet = status.isUpright || (status.isFreezer && !status.isMonodoorFreezer);
  return isOneCabinet ? 'tempSelZ3' : getTempSel(zone);
}

/** During a holiday only a freezer stays cold. */
export const isOnHoliday = ({ values }: RefrigeratorStatus) => values.holidayMode === '1';

/** Whether holiday mode has switched the zone off, whatever it's set to. */
export const isOff = (status: RefrigeratorStatus, zone: string) => zone === status.vtRoomTarNix && isOnHoliday(status);

export type CabinetFunction = 'fridge' | 'freezer';

export const cabinetFunctionAt = (celsius: number): CabinetFunction => (celsius >= 0 ? 'fridge' : 'freezer');

/**
 * Whether an upright cabinet is currently a fridge or a freezer: by its setting if it has one, otherwise by its
 * temperature.
 */
export function cabinetFunctionOf({ values, hasCabinetSettings }: RefrigeratorStatus): CabinetFunction {
  if (hasCabinetSettings) return values.operationModeRefrigerating === '1' ? 'fridge' : 'freezer';
  return cabinetFunctionAt(Number(values.tempSelZ3));
}

/** Whether a temperature turns the whole cabinet from a fridge into a freezer or back, which spoils its food. */
export const turnsCabinet = (status: RefrigeratorStatus, celsius: number) =>
  status.isUpright && cabinetFunctionAt(celsius) !== cabinetFunctionOf(status);
