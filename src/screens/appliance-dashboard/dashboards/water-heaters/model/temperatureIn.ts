/*
 * Builds the setting for choosing a temperature, or gives undefined if there's nothing to choose.
 * The definition and the values on offer both go into the result.
 */
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { getIsItemDisabled } from '@/scheduling/model/formSteps';
import { valuesOf, type ApplianceSetting } from '../../../model/applianceSettings';
import type { HeaterMode } from './heaterModes';

/** The temperatures that can be selected in a mode. Undefined if the mode sets the temperature itself. */
export function temperatureIn(
  mode: HeaterMode | undefined,
  commands: ApplianceCommands | undefined,
  series: string | undefined,
): ApplianceSetting | undefined {
  // Without a mode, the heater's settings command is used. A mode whose program lacks `tempSel`
  // doesn't fall back to it.
  const definition = mode ? mode.program.parameters?.tempSel : commands?.settings?.setParameters?.parameters?.tempSel;
  if (!definition || definition.typology === 'fixed') return undefined;
  // Even an adjustable temperature can be ruled out for a program and series.
  if (mode && getIsItemDisabled('TEMPERATURE', { programName: mode.programName }, series)) return undefined;
  const offer = valuesOf(definition);
  if (offer.values.length === 0) return undefined;
  const title = 'APPLIANCE_DASHBOARD.SETTING.TEMPERATURE';
  return { name: 'tempSel', title, unit: '°C', definition, isSwitch: false, ...offer };
}
