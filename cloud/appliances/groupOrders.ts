import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import type { HomeAppliance } from './HomeAppliance';

/** A command as the cloud remembers it when a group has given it, by hand or by its schedule. */
export const orderedBy = <Command extends object>(groupId: string | undefined, command: Command) => ({
  ...command,
  groupId,
});

const isOf = (groupId: string, { command = {} }: CommandHistory) => 'groupId' in command && command.groupId === groupId;

/** A member works in the group for as long as the group was the last to switch it on. */
function statusOf(groupId: string, { history }: HomeAppliance) {
  const last = history.find(({ command }) => command?.parameters?.onOffStatus !== undefined);
  if (!last || !isOf(groupId, last) || last.command?.parameters?.onOffStatus !== '1') return 'INACTIVE';
  return last.timestampExecuted ? 'ACTIVE' : 'PENDING';
}

/** The group's starts, the newest first, and which of its members run on its word. */
export const standingOf = (groupId: string, members: readonly HomeAppliance[]) => ({
  lastCommand: members
    .flatMap(
      ({ history }) =>
        history.find((entry) => isOf(groupId, entry) && entry.command?.commandName === 'startProgram') ?? [],
    )
    .sort((one, other) => (other.timestampAccepted ?? '').localeCompare(one.timestampAccepted ?? '')),
  appliances: members.map((member) => ({ PK: `appliance#${member.macAddress}`, status: statusOf(groupId, member) })),
});
