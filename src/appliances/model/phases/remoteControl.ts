import { MINUTE_MS } from '@/app/core/durations';
import { timeOf } from '@/app/core/timeOf';
import { isContentsOnly, type Appliance } from '../Appliance';
import { mapApplianceAttributes, type ApplianceCommands } from '../ApplianceCommands';
import { isDW, isInverter, isLC, isTD, isWashing } from '../ApplianceType';
import { MachineMode } from '../machineModes';
import type { ParameterName } from '../ParameterName';
import { TumbleDryerPhase } from './laundryPhases';
import type { Phase } from './Phase';

/** The timestamps of inverters are two hours behind. */
const INVERTER_OFFSET_MS = 120 * MINUTE_MS;
const INVERTER_FRESH_MS = 10 * MINUTE_MS;

/** The types that follow the rules of laundry at the end of a cycle. @public */
export const isWasher = isWashing;

/** No connection of its own: the app only shows contents for such an appliance. */
export const isOnlyContent = (connectivity: unknown) =>
  isContentsOnly({ connectivity: connectivity as Appliance['connectivity'] });

const valueOf = ({ lastShadow }: Appliance, name: ParameterName) => lastShadow?.parameters?.[name]?.parNewVal;

/** A dishwasher that has finished and takes no commands before its door was opened. */
export const isDwEndMode = (appliance: Appliance, attributes: unknown) =>
  isDW(appliance.applianceTypeName) &&
  valueOf(appliance, 'machMode') === MachineMode.END_MODE &&
  Boolean(Number(mapApplianceAttributes(attributes).endOfCycleLock));

/** A dryer that has finished, by the phase that its screen shows. */
export const isTdEndMode = (phase: Phase | undefined, { applianceTypeName }: Appliance) =>
  isTD(applianceTypeName) && phase === TumbleDryerPhase.END_MODE;

/** Whether remote control is allowed for an appliance. This doesn't include whether it's connected. */
export function isRemoteControlOn(appliance: Appliance, phase?: Phase, attributes?: unknown): boolean {
  const { applianceTypeName: type, unitName, lastShadow } = appliance;
  if (isLC(type)) {
    const units = unitName ? [unitName] : (['WM', 'TD'] as const);
    return units.some((unit) => valueOf(appliance, `${unit}remoteCtrValid`) === '1');
  }
  if (isInverter(type)) {
    const updated = timeOf(lastShadow?.parameters?.batteryStatus?.lastUpdate);
    return Date.now() - (updated + INVERTER_OFFSET_MS) <= INVERTER_FRESH_MS;
  }
  if (isTdEndMode(phase, appliance) || isDwEndMode(appliance, attributes)) return false;
  return (valueOf(appliance, 'remoteCtrValid') ?? '1') === '1';
}

/** The stricter rule for lists: it must be connected too, and remote control must be reported explicitly. */
export const remoteCtrlOn = (appliance: Appliance, commands: Record<string, ApplianceCommands | undefined>) =>
  !isDwEndMode(appliance, commands[appliance.macAddress]?.applianceModel?.attributes) &&
  valueOf(appliance, 'remoteCtrValid') === '1' &&
  appliance.connectionStatus?.category === 'CONNECTED';
