const programs = ['AUTO', 'COOL', 'DRY', 'DRY', 'HEAT', 'FAN', 'FAN'];

/** The text key of the program that an air conditioner's work mode stands for. */
export function mapLastWorkModeName(code: string | undefined) {
  const name = programs.find((_, mode) => String(mode) === code);
  return name && `PROGRAMS.AC.IOT_${name}`;
}
