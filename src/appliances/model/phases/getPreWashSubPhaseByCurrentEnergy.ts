import type { Appliance } from '../Appliance';
import { mapApplianceAttributes, type ApplianceCommands } from '../ApplianceCommands';
import { WashingPhase } from './laundryPhases';

/** Washing machines that heat or cool for their pre-wash. The model lists the option codes that do. */
export const isHType = (option: string, attributes: unknown) =>
  (mapApplianceAttributes(attributes).hTypeOptions ?? '').split('|').includes(option);

/** Determines the pre-wash phase by the machine's current power consumption. */
export function getPreWashSubPhaseByCurrentEnergy(
  currentEnergy: number | string | undefined,
  { option }: Pick<Appliance, 'option'>,
  commands: ApplianceCommands | undefined,
): WashingPhase {
  const energy = Number(currentEnergy);
  const attributes = commands?.applianceModel?.attributes;
  if (!energy || !option || !attributes || !isHType(option, attributes)) return WashingPhase.PRE_WASHING;
  return energy < 0 ? WashingPhase.COLD_PRE_WASH : WashingPhase.HOT_PRE_WASH;
}
