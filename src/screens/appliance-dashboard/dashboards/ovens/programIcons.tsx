import {
  BottomHeating,
  BottomHeatingFan,
  Bread,
  ConvectionFan,
  Conventional,
  Defrost,
  Fish,
  GorvaBake,
  Grill,
  GrillFan,
  MicrowaveSmallIcon,
  MultiLevel,
  OvenKeepWarm,
  OvenMeat,
  OvenSteam,
  OvenVegetables,
  PastaBakery,
  Pizza,
  Pyrolysis,
} from '@/generated/icons/oven';

/** Icons by a part of the program's key. The first match wins. */
const icons = [
  [/DEFROST/, Defrost],
  [/FAN_GRILL|AIR_FRY/, GrillFan],
  [/GRILL|CRISP/, Grill],
  [/BOTTOM.*FAN/, BottomHeatingFan],
  [/BOTTOM/, BottomHeating],
  [/FAN/, ConvectionFan],
  [/\.MW\./, MicrowaveSmallIcon],
  [/MULTI/, MultiLevel],
  [/PYRO/, Pyrolysis],
  [/STEAM|SOUS_VIDE/, OvenSteam],
  [/PIZZA/, Pizza],
  [/BREAD|PROVING/, Bread],
  [/CAKE|PASTA/, PastaBakery],
  [/GORVA_BAKE/, GorvaBake],
  [/FISH/, Fish],
  [/MEAT|SLOW/, OvenMeat],
  [/VEGETABLES/, OvenVegetables],
  [/KEEP_WARM/, OvenKeepWarm],
] as const;

/** The icon of an oven's or a microwave's program, for a row's `iconMonochromeName`. */
export const ovenProgramIcon = (title = '') => icons.find(([part]) => part.test(title))?.[1] ?? Conventional;

export function getQemItemSvg(title: string | undefined, color?: string) {
  const Icon = ovenProgramIcon(title);
  return <Icon color={color} />;
}
