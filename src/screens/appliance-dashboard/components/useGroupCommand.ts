/*
 * Builds one command for each member of a group and dispatches them together. The command
 * definitions are requested and read for the first member, while the sending state and the problem
 * are gathered from all members.
 */
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { buildCommand } from '@/appliances/mapSendCommandPayload';
import type { Appliance } from '@/appliances/model/Appliance';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { CommandName } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

const { actions, selectors } = appliancesSlice;

/** Drives all members of a group as one. What the first of them can be told speaks for all. */
export function useGroupCommand(groupId: string | undefined, members: readonly Appliance[]) {
  const dispatch = useAppDispatch();
  // An empty group has no speaker: nothing is requested, `programs` is `{}`, and a send carries an
  // empty list.
  const speaker = members[0]?.macAddress;
  const commands = useAppSelector((state) => (speaker ? selectors.getCommandsOf(state, speaker) : undefined));
  const isSending = useAppSelector((state) =>
    members.some(({ macAddress }) => selectors.getCommandUnderWayOf(state, macAddress)),
  );
  // Of several problems, that of the earliest member is returned.
  const problem = useAppSelector((state) =>
    members.map(({ macAddress }) => selectors.getCommandProblemOf(state, macAddress)).find(Boolean),
  );

  useEffect(() => {
    if (speaker) dispatch(actions.retrieveApplianceCommands(speaker));
  }, [dispatch, speaker]);

  const send = (commandName: CommandName, program?: CommandDefinition) => {
    // A given program is its own definition. Otherwise the speaker's entry under the command's
    // name serves, undefined while its commands aren't there. The cast to `stopProgram` only
    // satisfies the type; other names are looked up just the same.
    const definition = program ?? (commands?.[commandName as 'stopProgram'] as CommandDefinition | undefined);
    const prStr = program?.prStr && translate(program.prStr);
    dispatch(
      actions.sendGroupCommands({
        groupId,
        commands: members.map((appliance) => buildCommand({ appliance, commandName, definition, prStr })),
      }),
    );
  };
  return { programs: commands?.startProgram ?? {}, send, isSending, problem };
}
