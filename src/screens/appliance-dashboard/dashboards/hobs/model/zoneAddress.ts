import type { ParameterDefinitions } from '@/appliances/model/ApplianceCommands';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { isSuperzeth } from './hobModelChecks';

export const IhZoneYL = { zone1: '01', zone2: '02', zone3: '04', zone4: '08', zone5: '10' } as const;

const masks: readonly string[] = Object.values(IhZoneYL);

type Parameters = CommandPayload['parameters'];
export type ZoneCombination = boolean | number | string | undefined;

/** The data that determines how a zone is encoded in a hob's commands. */
export interface Addressing {
  zoneCombination: ZoneCombination;
  series?: string | null;
}

const isSet = (flag: ZoneCombination) => Number(flag) === 1;

/** The parameter for a zone; null if this hob's commands don't have one. */
export function hexZone(
  zone: number | string,
  zoneCombination: ZoneCombination,
  appliance?: Pick<Addressing, 'series'>,
) {
  const mask = isSet(zoneCombination) ? masks[Number(zone) - 1] : undefined;
  if (mask) return { name: 'zoneMap', value: mask } as const;
  return isSuperzeth(appliance?.series) ? null : ({ name: 'zone', value: String(zone) } as const);
}

/** A program's default zone. */
export function rightZone(definitions: ParameterDefinitions | undefined, zoneCombination: ZoneCombination) {
  const definition = definitions?.[isSet(zoneCombination) ? 'zoneMap' : 'zone'];
  if (definition?.typology === 'enum') return definition.enumValues?.at(-1);
  return definition?.typology === 'fixed' ? definition.fixedValue : definition?.defaultValue;
}

/** Sets the coil in all parameters that stand for a zone, so that no default value heats another one. */
export function onCoil({ zone, zoneMap, ...others }: Parameters, coil: number, hob: Addressing): Parameters {
  const pair = hexZone(coil, hob.zoneCombination, hob);
  const named = pair && { [pair.name]: pair.value };
  if (isSet(hob.zoneCombination)) return { ...others, ...named };
  return {
    ...others,
    ...(zone !== undefined && { zone: String(coil) }),
    ...(zoneMap !== undefined && { zoneMap: pair?.value ?? `0${coil}` }),
    ...named,
  };
}

/** The coil in a command's parameters; undefined if there is none. */
export function coilOf({ zone, zoneMap }: Parameters = {}, { zoneCombination }: Addressing) {
  const masked = isSet(zoneCombination) ? masks.indexOf(zoneMap ?? '') + 1 : Number(zoneMap);
  return masked || Number(zone) || undefined;
}

/** Whether commands can contain a coil. If they can't, the hob chooses it, and the app mustn't offer a choice. */
export const takesCoil = (parameters: Parameters, hob: Addressing) =>
  coilOf(onCoil(parameters, 1, hob), hob) !== undefined;
