/** The parameter that tells purifiers and scanners whether their person is allergic. */
const HEALTH_PARAMETER = 'pollenLevel';

const has = <Name extends string>(value: unknown, name: Name): value is Record<Name, unknown> =>
  typeof value === 'object' && value !== null && name in value;

/**
 * True for its value in a status or a command, and for its entry in a message. Its definition (with a `typology`) says
 * nothing about a person.
 */
export const isHealthData = (name: string, value: unknown) =>
  name === HEALTH_PARAMETER ? !has(value, 'typology') : has(value, 'parName') && value.parName === HEALTH_PARAMETER;

/** The JSON that may be stored on the device. The replacer is slow, so it only runs where the name occurs. */
export function jsonWithoutHealthData(record: object): string {
  const json = JSON.stringify(record);
  if (!json.includes(HEALTH_PARAMETER)) return json;
  return JSON.stringify(record, (name, value: unknown) => (isHealthData(name, value) ? undefined : value));
}
