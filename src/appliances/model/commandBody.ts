import { isTD, isWD } from './ApplianceType';
import type { CommandPayload } from './CommandPayload';

/** Screens hold levels as numbers too, and "null" for none. */
const levelText = (level: string | number | null | undefined) =>
  level == null || level === '' || level === 'null' ? undefined : String(level);

/** The command as it's posted: the drying level is sent as a string, and only to appliances that can dry. */
export function commandBody(payload: CommandPayload): CommandPayload {
  const { dryLevel, ...parameters } = payload.parameters ?? {};
  const dries = isTD(payload.applianceType) || isWD(payload.applianceType);
  const level = dries ? levelText(dryLevel) : undefined;
  return { ...payload, parameters: { ...parameters, ...(level !== undefined && { dryLevel: level }) } };
}
