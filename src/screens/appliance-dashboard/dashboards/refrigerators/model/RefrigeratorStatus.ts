import type { Appliance } from '@/appliances/model/Appliance';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { getTempSel } from './getTempSel';
import type { RefrigeratorZone } from './RefrigeratorZone';

export type Room = 'vtRoom1' | 'vtRoom2';
export type Attributes = Readonly<Record<string, string | undefined>>;

/** Set temperatures and the switches of modes, by parameter. */
export type ZoneValues = Readonly<Record<string, string | undefined>>;

export const ROOMS: readonly Room[] = ['vtRoom1', 'vtRoom2'];
export const isRoom = (zone: string): zone is Room => zone === 'vtRoom1' || zone === 'vtRoom2';

/** What the model's attributes say of its variable rooms: each room's attribute names its function. */
export function roomsOf(attributes: Attributes) {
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
    /** The switch zone is set by its temperature alone, and the TarNix room beside it by its modes alone. */
    hasCombinedRooms: attributes.combinedRooms === '1',
  };
}

/** What a refrigerator or freezer is, and how it's set. What it measures isn't part of it. */
export interface RefrigeratorStatus
  extends Pick<Appliance, 'brand' | 'series' | 'seriesVersion'>, ReturnType<typeof roomsOf> {
  macAddress: string;
  attributes: Attributes;
  /** Its modes, by their keys. */
  programs: Readonly<Record<string, CommandDefinition | undefined>>;
  setParametersCommand: CommandDefinition | undefined;
  /** As reported, with what the person has asked for and still waits for. */
  values: ZoneValues;
  isDemoMode: boolean;
  isContentsOnlyRef: boolean;
  isFreezer: boolean;
  isUpright: boolean;
  isUpright306: boolean;
  isKestova2d: boolean;
  isMonodoorFreezer: boolean;
  /** One door, with an upper and a lower zone behind it. */
  isPremium: boolean;
  hasCabinetSettings: boolean;
}

export const isUpright595 = ({ seriesVersion }: Pick<Appliance, 'seriesVersion'>) => seriesVersion === 'up595Kivra1';

/** The parameter that sets a zone of this appliance. A cabinet that is one zone has the third, whatever it holds. */
export function temperatureParameterOf(status: RefrigeratorStatus, zone: RefrigeratorZone) {
  if (status.isPremium) return getTempSel(zone === 'lower' ? zone : 'upper');
  const isOneCabinet = status.isUpright || (status.isFreezer && !status.isMonodoorFreezer);
  return isOneCabinet ? 'tempSelZ3' : getTempSel(zone);
}

export type CabinetFunction = 'fridge' | 'freezer';

export const cabinetFunctionAt = (celsius: number): CabinetFunction => (celsius >= 0 ? 'fridge' : 'freezer');

/** What an upright is now: what it has been switched to, else what its temperature makes it. */
export function cabinetFunctionOf({ values, hasCabinetSettings }: RefrigeratorStatus): CabinetFunction {
  if (hasCabinetSettings) return values.operationModeRefrigerating === '1' ? 'fridge' : 'freezer';
  return cabinetFunctionAt(Number(values.tempSelZ3));
}
