/*
 * Returns a function that turns a command name and its details into a payload for the active
 * appliance and dispatches it. Appliance, command definitions and type options are read from the
 * store at render, so the function works with the values of the render it came from.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { buildCommand } from '@/appliances/mapSendCommandPayload';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { CommandName, SendCommandOrigin } from '@/appliances/model/CommandPayload';
import type { Choices } from '@/appliances/model/commandValues';
import { plainStartChoices } from '@/appliances/model/durations/plainStart';
import { getCurrentApplianceTypeOptions } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

const { getActiveAppliance, getCommandsOf } = appliancesSlice.selectors;

interface Details {
  program?: CommandDefinition;
  /** The values to send, where they aren't the program's own. */
  choices?: Choices;
  origin?: SendCommandOrigin;
}

/** Sends commands to the appliance whose dashboard is open. */
export function useSendCommand() {
  const dispatch = useAppDispatch();
  const appliance = useAppSelector(getActiveAppliance);
  const commands = useAppSelector((state) => appliance && getCommandsOf(state, appliance.macAddress));
  const options = useAppSelector(getCurrentApplianceTypeOptions);

  return (commandName: CommandName, { program, choices, origin }: Details = {}) => {
    // Without an active appliance the call does nothing and returns as usual.
    if (!appliance) return;
    // Commands other than a program start need no `program`: their definition is looked up by name
    // and stays undefined if there is none.
    const definition = program ?? (commands?.[commandName as keyof typeof commands] as CommandDefinition | undefined);
    // Given choices replace the program's plain ones as a whole; the two aren't merged. With
    // neither choices nor a program, `choices` is undefined.
    const sendCommandPayload = buildCommand({
      appliance,
      commandName,
      definition,
      choices: choices ?? (program && plainStartChoices(program)),
      options: options || undefined,
      prStr: program?.prStr && translate(program.prStr),
      origin,
    });
    dispatch(
      appliancesSlice.actions.sendApplianceCommand({
        commandName,
        sendCommandPayload,
        applianceMacAddress: appliance.macAddress,
      }),
    );
  };
}
