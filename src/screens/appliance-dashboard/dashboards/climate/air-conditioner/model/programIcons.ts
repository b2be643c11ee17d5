import * as icons from '@/generated/icons/airConditioner';

/** Icons by a word in the program's key. The first match wins. */
const programIcons = [
  ['UV', icons.AcUltraviolet],
  ['SELF_CLEAN', icons.AcSelfClean],
  ['10_HEATING', icons.AcDefrost],
  ['COOL', icons.AcCool],
  ['HEAT', icons.AcHeat],
  ['DRY', icons.Dehumidification],
  ['FAN', icons.FanSvg],
] as const;

export const programIconOf = (programName: string) =>
  programIcons.find(([word]) => programName.includes(word))?.[1] ?? icons.AcAuto;
