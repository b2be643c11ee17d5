import { isBL, isTD, isWD } from './ApplianceType';
import type { CommandPayload } from './CommandPayload';

/** Screens hold levels as numbers too, and "null" for none. */
const levelText = (level: string | number | null | undefined) =>
  level == null || level === '' || level === 'null' ? undefined : String(level);

/**
 * The command as it's posted: the drying level is sent as a string, and only to appliances that can dry. A blender
 * expects the 0 that stops it as a number.
 */
export function commandBody(payload: CommandPayload): CommandPayload {
  const { dryLevel, ...parameters } = payload.parameters ?? {};
  const dries = isTD(payload.applianceType) || isWD(payload.applianceType);
  const level = dries ? levelText(dryLevel) : undefined;
  const stop = isBL(payload.applianceType) && payload.commandName === 'stopProgram' && { onOffStatus: 0 };
  const posted = Object.assign(parameters, level !== undefined && { dryLevel: level }, stop);
  return { ...payload, parameters: posted };
}
