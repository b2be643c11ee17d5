import type { Appliance } from '../model/Appliance';
import { MacAddressAppDemo } from '../model/MacAddressAppDemo';
import { demoAppliances } from './demoAppliances';
import { historyOf } from './demoCommands';
import { DemoProgramsService } from './DemoProgramsService';

/** An appliance of the demo that is already at work when the demo opens, and the minutes that it still needs. */
const atWork = { macAddress: MacAddressAppDemo.DW_PELVA, minutes: 95 };

/** Starts that appliance's last program, so that the home shows from the beginning what live appliances look like. */
export function runFromTheStart(appliances: Readonly<Record<string, Appliance>>) {
  const appliance = appliances[atWork.macAddress];
  const model = demoAppliances.find(({ macAddress }) => macAddress === atWork.macAddress);
  const command = model && historyOf(model)[0]?.command;
  if (!appliance || !command) return;
  const { programName = '', parameters = {} } = command;
  DemoProgramsService.getInstance().begin('', appliance, { programName, parameters, minutes: atWork.minutes });
}
