import { MINUTE_MS } from '@/app/core/durations';
import { timeOf } from '@/app/core/timeOf';
import type { CommandHistory } from './ApplianceSnapshot';

/**
 * When a command was sent. A history may only tell when the cloud accepted it, up to a minute later: this phone's own
 * command, which has more than its copy in the history, still comes first.
 */
export const sentAt = ({ command, timestampAccepted }: CommandHistory) =>
  timeOf(command?.timestamp) || timeOf(timestampAccepted) - MINUTE_MS || 0;

/** This phone's last command and those of a history, in which another phone may have sent later ones. */
export const newestFirst = <Entry extends CommandHistory>(entries: readonly Entry[]) =>
  [...entries].sort((one, other) => sentAt(other) - sentAt(one));
