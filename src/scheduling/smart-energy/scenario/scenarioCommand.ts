import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { getWmWdSendCommandPayload } from '@/programs/engine/getWmWdSendCommandPayload';
import { unopenedToSend } from '@/programs/engine/model/draft/commandToSend';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';
import { withoutDelay } from '@/screens/appliance-dashboard/dashboards/laundry/model/withoutDelay';

/** What the inverter sends at its time. A program that was only picked by its name doesn't dry if it also washes. */
export function scenarioCommand(
  appliance: Appliance,
  commands: ApplianceCommands | undefined,
  source: CommandSource,
  options?: Record<string, string> | null,
) {
  const opening = { isOnlyWashing: !source.command?.parameters };
  const selected = unopenedToSend(commands && { appliance, commands }, source, opening);
  return getWmWdSendCommandPayload(withoutDelay(selected), 'startProgram', commands, appliance, options);
}
