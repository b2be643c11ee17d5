import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import {
  getActiveApplianceGroup,
  getActiveGroupLastCommands,
  getActiveGroupLastCommandsAppliancesStatus,
} from '@/appliances/groups/state/activeGroup';
import type { Appliance } from '@/appliances/model/Appliance';
import { getErrorCode, isError } from '@/appliances/model/applianceErrors';
import { valuesIn } from '@/appliances/model/parameterOf';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { runningProgramName, type AcProgram } from '../../model/AcProgram';
import { isAtWork } from '../../model/acState';
import { valuesOf, type AcValues } from '../../model/AcValues';
import { programNameOf } from '../../model/programNameOf';
import { getShownAcState } from '../../state/acFacts';
import { comingRuns } from '../model/groupSchedules';
import { sharedValues } from '../model/groupSettings';
import { groupStatusOf, memberStateOf } from '../model/groupState';
import { getWorkingAppliances, type MemberEntry } from '../model/membership';

const { getAppliances, getCommandsOf, getCommandUnderWayOf, getLastCommandsOf } = appliancesSlice.selectors;

// All selectors here are about the active group.

export const getMembers = createSelector([getActiveApplianceGroup, getAppliances], (group, appliances) =>
  (group?.appliances ?? []).flatMap((macAddress) => appliances[macAddress] ?? []),
);

/** A command to an offline member would make the request fail for all members. */
export const getConnectedMembers = (state: AppState) =>
  getMembers(state).filter(({ connectionStatus }) => connectionStatus?.category === 'CONNECTED');

/** Whether a command to a member is in progress. */
export const getIsGroupSending = (state: AppState) =>
  getMembers(state).some(({ macAddress }) => getCommandUnderWayOf(state, macAddress) !== undefined);

const reportedBy = (unit: Appliance | undefined) => valuesIn(unit?.lastShadow?.parameters);

function getEntries(state: AppState): readonly MemberEntry[] {
  const entries = getActiveGroupLastCommandsAppliancesStatus(state);
  return Array.isArray(entries) ? entries.filter(Boolean) : [];
}

/**
 * The members that run the group's program, or are about to. A member whose mode was changed by its remote control is
 * excluded.
 */
export function getFollowers(state: AppState) {
  const told = getWorkingAppliances(getEntries(state), getAppliances(state)).filter(
    ({ status }) => status !== 'INACTIVE',
  );
  const started = getMembers(state).filter(
    ({ macAddress }) =>
      told.some((unit) => unit.macAddress === macAddress) && isAtWork(getShownAcState(state, macAddress)),
  );
  const modeOf = (unit: Appliance | undefined) => reportedBy(unit).machMode;
  const ordered = getLastProgram(state)?.command?.parameters?.machMode;
  const mode = started.some((unit) => modeOf(unit) === ordered) ? ordered : modeOf(started[0]);
  return started.filter((unit) => modeOf(unit) === mode);
}

/** The member whose values are shown as the group's. */
export const getLead = (state: AppState): Appliance | undefined =>
  getFollowers(state)[0] ?? getConnectedMembers(state)[0] ?? getMembers(state)[0];

export function getMemberStates(state: AppState) {
  const followers = getFollowers(state);
  return getMembers(state).map((unit) =>
    memberStateOf(getShownAcState(state, unit.macAddress), followers.includes(unit)),
  );
}

export const getGroupSchedules = (state: AppState) =>
  airConditionerSlice.selectors.getAcGroupScheduledPrograms(state).scheduledGroupPrograms;

export function getNextGroupRun(state: AppState, now: Date) {
  const holidays = getMembers(state).map(({ macAddress }) =>
    airConditionerSlice.selectors.getHolidayMode(state, macAddress),
  );
  return comingRuns(getGroupSchedules(state), now, holidays).at(0);
}

/** Without `now` a group at rest is never scheduled. */
export const getGroupStatus = (state: AppState, now?: Date) =>
  groupStatusOf(getMemberStates(state), {
    isPurifying: getShownAcState(state, getLead(state)?.macAddress ?? '') === 'PURIFYING',
    isScheduled: !!now && !!getNextGroupRun(state, now),
  });

/** The first member that reports a fault. */
export const getFaultyMember = (state: AppState) =>
  getConnectedMembers(state).find((unit) => isError(getErrorCode(unit)));

/** The demo has no history for the group, so the history of its first unit is used. */
function getLastProgram(state: AppState) {
  const starts: readonly unknown[] | undefined = demoSlice.selectors.getIsDemoMode(state)
    ? getLastCommandsOf(state, getMembers(state)[0]?.macAddress ?? '')
    : getActiveGroupLastCommands(state);
  return starts?.find((entry): entry is AcProgram => programNameOf(entry) !== '');
}

const reportedParameters = (state: AppState, macAddress: string) =>
  getAppliances(state)[macAddress]?.lastShadow?.parameters;

/**
 * The group's current program with the reported values, or else its last program. Empty if it has never run. Whatever
 * sends the values again reads the `expectedParameters`.
 */
export function getGroupProgram(state: AppState, parametersOf = reportedParameters): AcValues {
  const last = getLastProgram(state)?.command;
  const [lead] = getFollowers(state);
  if (!lead) return { ...sharedValues(valuesOf(last?.parameters)), programName: last?.programName };

  const programs = getCommandsOf(state, lead.macAddress)?.startProgram;
  const startedLast = [...(getLastCommandsOf(state, lead.macAddress) ?? []), last].map(programNameOf);
  const values = valuesIn(parametersOf(state, lead.macAddress));
  return { ...sharedValues(values), programName: runningProgramName(values, programs, startedLast) };
}

/**
 * Changes when a member is switched on or off or has been started, as the cloud may have new data about the group then.
 */
export const getGroupMoves = (state: AppState) =>
  getMembers(state)
    .map((unit) => {
      const { onOffStatus, machMode } = reportedBy(unit);
      return [onOffStatus, machMode, getLastCommandsOf(state, unit.macAddress)?.length].join();
    })
    .join(' ');
