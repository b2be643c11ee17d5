import { bandsOf, type Level } from '../../air-quality/model/bands';

export const dataContentAP = [
  { levelsTwo: bandsOf('AS.PM25_LEVELS', ['0–49', '50–79', '80–159', '160+']) },
  { levelsTen: bandsOf('AS.PM10_LEVELS', ['0–24', '25–49', '50–100', '101+']) },
] as const;

/** The first level that includes the reading. Negative and invalid readings get the worst level. */
const levelBy = (reading: number, holds: readonly [boolean, boolean, boolean]): Level =>
  ([0, 1, 2] as const).find((level) => reading >= 0 && holds[level]) ?? 3;

export const pm25Level = (reading: number) => levelBy(reading, [reading < 50, reading < 80, reading < 160]);
export const pm10Level = (reading: number) => levelBy(reading, [reading < 25, reading < 50, reading <= 100]);
