import type { ParameterDefinitions } from '@/appliances/model/ApplianceCommands';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { isSuperzeth } from './hobModelChecks';

export const IhZoneYL = { zone1: '01', zone2: '02', zone3: '04', zone4: '08', zone5: '10' } as const;

const masks: readonly string[] = Object.values(IhZoneYL);

type Parameters = CommandPayload['parameters'];
export type ZoneCombination = boolean | number | string | undefined;

/** What decides how a hob is told its zone. */
export interface Addressing {
  zoneCombination: ZoneCombination;
  series?: string | null;
}

const isSet = (flag: ZoneCombination) => Number(flag) === 1;

/** The parameter that names a zone to this hob; null where its commands name none. */
export function hexZone(
  zone: number | string,
  zoneCombination: ZoneCombination,
  appliance?: Pick<Addressing, 'series'>,
) {
  const mask = isSet(zoneCombination) ? masks[Number(zone) - 1] : undefined;
  if (mask) return { name: 'zoneMap', value: mask } as const;
  return isSuperzeth(appliance?.series) ? null : ({ name: 'zone', value: String(zone) } as const);
}

/** The zone that a program presets. */
export function rightZone(definitions: ParameterDefinitions | undefined, zoneCombination: ZoneCombination) {
  const definition = definitions?.[isSet(zoneCombination) ? 'zoneMap' : 'zone'];
  if (definition?.typology === 'enum') return definition.enumValues?.at(-1);
  return definition?.typology === 'fixed' ? definition.fixedValue : definition?.defaultValue;
}

/** The parameters with this coil wherever they name a zone. No preset is left that could heat another one. */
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

/** The coil that a command names, if any. */
export function coilOf({ zone, zoneMap }: Parameters = {}, { zoneCombination }: Addressing) {
  const masked = isSet(zoneCombination) ? masks.indexOf(zoneMap ?? '') + 1 : Number(zoneMap);
  return masked || Number(zone) || undefined;
}

/** Where a command can't name a coil the hob decides, and the app must not pretend to. */
export const takesCoil = (parameters: Parameters, hob: Addressing) =>
  coilOf(onCoil(parameters, 1, hob), hob) !== undefined;
