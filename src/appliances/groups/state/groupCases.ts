import type { PayloadAction } from '@reduxjs/toolkit';
import { request, settersOf } from '@/app/core/defineSlice';
import type { ApplianceGroupRecord } from '../../model/ApplianceGroupRecord';
import type { CommandPayload } from '../../model/CommandPayload';

type ById<Value> = Record<string, Value | undefined>;

export interface GroupToast {
  visible: boolean;
  /** What has been done, such as "DELETE_ALL". */
  type?: string;
}

export interface GroupCommand {
  /** One for each member. */
  commands: CommandPayload[];
  /** By default the group whose dashboard is open. */
  groupId?: string;
}

export interface GroupState {
  applianceGroup: ApplianceGroupRecord[];
  /** Distinguishes an empty list from one that isn't loaded. */
  groupsReading: 'loading' | 'failed' | 'read';
  lastGroupCommand: GroupCommand | null;
  lastCommandsOfGroups: ById<unknown[]>;
  statusOfGroups: ById<unknown>;
  groupToast: GroupToast;
}

export const groupState: GroupState = {
  applianceGroup: [],
  groupsReading: 'loading',
  lastGroupCommand: null,
  lastCommandsOfGroups: {},
  statusOfGroups: {},
  groupToast: { visible: false },
};

type Members = Pick<ApplianceGroupRecord, 'name' | 'appliances'>;

/** A group's new name, or the units that join or leave it. */
export interface GroupChange {
  id: string;
  name?: string;
  joining?: readonly string[];
  leaving?: readonly string[];
}

/** The part of the appliances slice that is about groups of air conditioners. */
export const groupCases = {
  storeAppliancesGroup(state: GroupState, { payload }: PayloadAction<ApplianceGroupRecord[]>) {
    state.applianceGroup = payload;
    state.groupsReading = 'read';
  },
  failToReadGroups(state: GroupState) {
    if (state.groupsReading === 'loading') state.groupsReading = 'failed';
  },
  storeLastCommandsGroup(
    state: GroupState,
    { payload }: PayloadAction<{ applianceGroupId: string; commands: unknown[] }>,
  ) {
    state.lastCommandsOfGroups[payload.applianceGroupId] = payload.commands;
  },
  storeLastCommandsGroupAppliancesStatus(
    state: GroupState,
    { payload }: PayloadAction<{ applianceGroupId: string; appliancesStatus: unknown }>,
  ) {
    state.statusOfGroups[payload.applianceGroupId] = payload.appliancesStatus;
  },
  showGroupToast: settersOf<GroupState>()('groupToast'),
  retrieveAppliancesGroup(state: GroupState) {
    if (state.groupsReading === 'failed') state.groupsReading = 'loading';
  },
  createGroup: request<Members>(),
  editGroup: request<GroupChange>(),
  /** The id of the group. */
  deleteGroup: request<string>(),
  groupDeleted: request(),
};

export const groupSelectors = {
  getAppliancesGroup: (state: GroupState) => state.applianceGroup,
  getGroupsReading: (state: GroupState) => state.groupsReading,
  getLastGroupCommand: (state: GroupState) => state.lastGroupCommand,
  getShowGroupToast: (state: GroupState) => state.groupToast,
  getLastCommandsOfGroup: (state: GroupState, id: string) => state.lastCommandsOfGroups[id],
  getStatusOfGroup: (state: GroupState, id: string) => state.statusOfGroups[id],
};
