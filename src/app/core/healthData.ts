/** The parameter that tells purifiers and scanners whether their person is allergic. */
const HEALTH_PARAMETER = 'pollenLevel';

const has = <Name extends string>(value: unknown, name: Name): value is Record<Name, unknown> =>
  typeof value === 'object' && value !== null && name in value;

/** Its value in a status or a command, or a message's entry for it. Its definition says nothing of anybody. */
export const isHealthData = (name: string, value: unknown) =>
  name === HEALTH_PARAMETER ? !has(value, 'typology') : has(value, 'parName') && value.parName === HEALTH_PARAMETER;

/** The JSON that may be kept on the device. Few records have to be gone through member by member. */
export function jsonWithoutHealthData(record: object): string {
  const json = JSON.stringify(record);
  if (!json.includes(HEALTH_PARAMETER)) return json;
  return JSON.stringify(record, (name, value: unknown) => (isHealthData(name, value) ? undefined : value));
}
