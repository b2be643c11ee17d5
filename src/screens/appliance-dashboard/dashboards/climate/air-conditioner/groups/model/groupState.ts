import { translate } from '@/app/core/translate';
import type { AcState } from '../../model/acStates';
import type { GroupStatus } from './GroupStatus';

/** A member's state from the group's point of view. Each has a text in "AC.GROUP.SUBTITLE_SUBSTRING_STATUS". */
export type MemberState = 'IN_GROUP' | 'ALONE' | 'OFF' | 'ERROR' | 'OFFLINE';

const atRest: Partial<Record<AcState, MemberState>> = {
  NOT_CONNECTED: 'OFFLINE',
  ERROR: 'ERROR',
  READY: 'OFF',
  SCHEDULED: 'OFF',
};

export const memberStateOf = (state: AcState, followsGroup: boolean): MemberState =>
  atRest[state] ?? (followsGroup ? 'IN_GROUP' : 'ALONE');

/** A running group keeps that status even if a member has a fault, as the others still need their controls. */
export function groupStatusOf(
  members: readonly MemberState[],
  { isPurifying = false, isScheduled = false } = {},
): GroupStatus {
  const connected = members.filter((state) => state !== 'OFFLINE');
  if (connected.length === 0) return 'NOT_CONNECTED';
  if (connected.every((state) => state === 'ERROR')) return 'ERROR';
  if (connected.includes('IN_GROUP')) return isPurifying ? 'PURIFYING' : 'WORKING';
  if (connected.includes('ERROR')) return 'IRREGULARITY';
  if (connected.includes('ALONE')) return 'ACTIVE';
  return isScheduled ? 'SCHEDULED' : 'READY';
}

export const worksAsOne = (status: GroupStatus) => status === 'WORKING' || status === 'PURIFYING';

export const countsOf = (members: readonly MemberState[]) =>
  Object.fromEntries(members.map((state) => [state, members.filter((other) => other === state).length]));

/** "2 units working together, 1 unit offline". */
export function formatRemappedAcs(counts: Readonly<Record<string, number>>, firstKey?: string) {
  const rankOf = (key: string) => (key === firstKey ? -1 : key === 'OFFLINE' ? 1 : 0);
  return Object.entries(counts)
    .filter(([, count]) => count > 0)
    .sort(([one], [other]) => rankOf(one) - rankOf(other))
    .map(([key, count]) => translate(`AC.GROUP.SUBTITLE_SUBSTRING_STATUS.${key}`, { count }))
    .join(', ');
}

export interface StateInfo {
  /** A text key. */
  title: string;
  subtitle: string;
  disableButtons: boolean;
  onPress?: 'troubleshooting';
}

/** While all members run the group's program, the title is that program's name. */
const titles: Partial<Record<GroupStatus, string>> = {
  SCHEDULED: 'AC.DASHBOARD.SCHEDULED',
  READY: 'AC.DASHBOARD.READY',
  NOT_CONNECTED: 'AC.DASHBOARD.NOT_CONNECTED',
  ACTIVE: 'AC.GROUP_DASHBOARD.WORKING_SEPARATELY',
  ERROR: 'AC.DASHBOARD.ERROR',
  IRREGULARITY: 'AC.DASHBOARD.ERROR',
};

/** The title and subtitle of a status. A fault has priority over everything else, and links to its help. */
export function stateInfoOf(
  status: GroupStatus,
  members: readonly MemberState[],
  { activity, plan }: { activity: string; plan?: string },
): StateInfo {
  const hasFault = members.includes('ERROR');
  const summary = formatRemappedAcs(countsOf(members), hasFault ? 'ERROR' : 'IN_GROUP');
  return {
    title: titles[status] ?? activity,
    subtitle: (!hasFault && plan) || summary,
    disableButtons: status === 'NOT_CONNECTED' || status === 'ERROR',
    onPress: hasFault ? 'troubleshooting' : undefined,
  };
}
