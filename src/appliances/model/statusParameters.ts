const names = ['eppParserSet', 'onOffStatus', 'machMode', 'errors', 'error'] as const;

/** The status parameters that every appliance may report. */
export const COMMON_PARAMS_ENUM = Object.fromEntries(names.map((name) => [name, name])) as {
  readonly [Name in (typeof names)[number]]: Name;
};
export const COMMON_PARAMS: readonly string[] = names;

const thermostatNames = [
  'onOffStatusTempCon',
  'workingStatusTempCon',
  'configTempCon',
  'modeTempCon',
  'zoneTempCon',
  'tempSelTempCon',
  'fanSpeedTempCon',
  'tempTempCon',
  'errorsTempCon',
  'statusTempCon',
  'idTempCon',
  'tempSelZ',
  'tempZ',
];
const THERMOSTATS = 16;

/** The parameter names of up to 16 thermostats, each mapped to itself. */
export const generateFullThermostatsEnum = (): Record<string, string> =>
  Object.fromEntries(
    thermostatNames.flatMap((name) =>
      Array.from({ length: THERMOSTATS }, (_, index) => [`${name}${index + 1}`, `${name}${index + 1}`]),
    ),
  );

const code = (value: string) => value.padStart(2, '0');

/**
 * An error code in one form: "8" and "08" are both "08". A code with several bits set stays whole. With `all` the
 * answer is a list.
 */
export function errorBitmask<T>(reported: T, all = false): T | string | string[] | undefined {
  if (typeof reported !== 'string') return reported;
  const stripped = reported.replace(/^0+/, '');
  const value = BigInt(/^[0-9a-f]+$/i.test(stripped) ? `0x${stripped}` : 0);
  const isSingleBit = value !== 0n && (value & (value - 1n)) === 0n;
  if (value !== 0n && !isSingleBit) return code(stripped);
  const codes = isSingleBit ? [code(value.toString(16))] : [];
  return all ? codes : codes[0];
}
