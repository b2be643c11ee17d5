import { translate } from '@/app/core/translate';
import type { AcState } from '../../model/acStates';
import type { GroupStatus } from './GroupStatus';

/** What a member does, as its group sees it. Each has a text in "AC.GROUP.SUBTITLE_SUBSTRING_STATUS". */
export type MemberState = 'IN_GROUP' | 'ALONE' | 'OFF' | 'ERROR' | 'OFFLINE';

const atRest: Partial<Record<AcState, MemberState>> = {
  NOT_CONNECTED: 'OFFLINE',
  ERROR: 'ERROR',
  READY: 'OFF',
  SCHEDULED: 'OFF',
};

export const memberStateOf = (state: AcState, followsGroup: boolean): MemberState =>
  atRest[state] ?? (followsGroup ? 'IN_GROUP' : 'ALONE');

/** A group that works says so, whatever is wrong with one of its members: it still has to be driven. */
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
    .map(([key, count]) => {
      const units = translate(`AC.GROUP.SUBTITLE_SUBSTRING.${count === 1 ? 'SINGLE' : 'MULTIPLE'}_ELEMENT`);
      return `${count} ${units} ${translate(`AC.GROUP.SUBTITLE_SUBSTRING_STATUS.${key}`)}`;
    })
    .join(', ');
}

export interface StateInfo {
  /** A text key. */
  title: string;
  subtitle: string;
  disableButtons: boolean;
  onPress?: 'troubleshooting';
}

/** Where a group works as one, its program says what it does. */
const titles: Partial<Record<GroupStatus, string>> = {
  SCHEDULED: 'AC.DASHBOARD.SCHEDULED',
  READY: 'AC.DASHBOARD.READY',
  NOT_CONNECTED: 'AC.DASHBOARD.NOT_CONNECTED',
  ACTIVE: 'AC.GROUP_DASHBOARD.WORKING_SEPARATELY',
  ERROR: 'AC.DASHBOARD.ERROR',
  IRREGULARITY: 'AC.DASHBOARD.ERROR',
};

/** A fault comes before everything else that there is to say, and leads to its help. */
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
