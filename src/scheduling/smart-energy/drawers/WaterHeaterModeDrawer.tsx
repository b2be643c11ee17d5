/*
 * Offers the modes that heaterModesOf finds for the appliance and its commands, and turns a
 * confirmed one into form changes.
 */
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { ModeChoice } from '@/screens/appliance-dashboard/dashboards/water-heaters/ModeChoice';
import { heaterModesOf } from '@/screens/appliance-dashboard/dashboards/water-heaters/model/heaterModes';
import type { StepDrawerProps } from '../../forms/model/StepDrawer';

/** The modes of a water heater. Choosing another one also sets its default temperature. */
export function WaterHeaterModeDrawer({ drawer, form, appliance, commands, onConfirm }: StepDrawerProps) {
  // The same list serves the choice and the lookup in confirm.
  const modes = heaterModesOf(appliance.applianceTypeName, commands);
  function confirm(programName: string) {
    const mode = modes.find((one) => one.programName === programName);
    const parameters = mapCommandParameters(mode?.program.parameters);
    // Confirming the current mode changes nothing, so a temperature set by hand survives. For
    // another mode, a tempSel of '55' becomes 55, and a missing or non-numeric one becomes 0.
    if (programName !== form.programName)
      onConfirm({ changes: { programName, aCOptions: parameters, temperature: Number(parameters.tempSel) || 0 } });
  }
  return (
    <OptionDrawer {...drawer} value={form.programName || undefined} onConfirm={confirm}>
      {(tried, onChange) => <ModeChoice modes={modes} value={tried} onChange={onChange} />}
    </OptionDrawer>
  );
}
