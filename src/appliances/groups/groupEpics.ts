import type { PayloadAction } from '@reduxjs/toolkit';
import { delay, merge, of } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { translate } from '@/app/core/translate';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { changeStored } from '@/app/frame/changeStored';
import { requestEpic } from '@/app/frame/requestEpic';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { httpClients } from '@/services/httpClients';
import type { Body } from '@/services/model/endpoint';
import type { ApplianceGroupRecord } from '../model/ApplianceGroupRecord';
import { isAC } from '../model/ApplianceType';
import { requestOf } from '../model/CommandPayload';
import { postInTurn } from '../postInTurn';
import { sendCommand } from '../sendCommand';
import { appliancesSlice } from '../state/appliancesSlice';
import { demoSlice } from '../state/demoSlice';
import { getActiveApplianceGroup } from './state/activeGroup';
import type { GroupChange } from './state/groupCases';

const { actions, selectors } = appliancesSlice;
const { getIsDemoMode } = demoSlice.selectors;
const client = httpClients.appliancesMicroService;

/** The delay before the toast, so that the person first sees the list without the group. */
const TOAST_MS = 1000;

/** Groups without members are ignored. */
const withMembers = (groups: readonly ApplianceGroupRecord[] = []) =>
  groups.filter(({ appliances }) => Array.isArray(appliances) && appliances.length > 0);

/** As with units, one without a name gets a number, which is its position in the list. */
const withNames = (groups: readonly ApplianceGroupRecord[]) =>
  groups.map((group, place) =>
    group.name?.trim() ? group : { ...group, name: `${translate('AC.GROUP_NAME')} ${place + 1}` },
  );

const retrieveGroups = () => [actions.retrieveAppliancesGroup()];

type Saved = Partial<Body<{ groups?: ApplianceGroupRecord[] }>>;

/** The demo's service doesn't know what was changed there. */
const storedGroups = (state: AppState) =>
  getIsDemoMode(state)
    ? of({ status: 200, data: { payload: { groups: selectors.getAppliancesGroup(state) } } })
    : client.getApplianceGroup();

/** Undefined if the group is gone, or would lose its last unit, as another phone has taken out the others. */
function withChange(groups: readonly ApplianceGroupRecord[], { id, name, joining = [], leaving = [] }: GroupChange) {
  const stored = groups.find((group) => group.id === id);
  if (!stored) return undefined;
  const appliances = [...new Set([...stored.appliances, ...joining])].filter((member) => !leaving.includes(member));
  return appliances.length > 0 ? { ...stored, name: name ?? stored.name, appliances } : undefined;
}

/** Shows the change at once. The demo's response contains only the saved group, so it's stored as it is. */
const storeSaved = ({ payload }: Saved, saved: ApplianceGroupRecord, state: AppState) => {
  if (getIsDemoMode(state)) return actions.storeAppliancesGroup(payload?.groups ?? []);
  const groups = selectors.getAppliancesGroup(state).map((group) => (group.id === saved.id ? saved : group));
  return [actions.storeAppliancesGroup(withNames(groups)), actions.retrieveAppliancesGroup()];
};

export const groupEpics = [
  /**
   * The cards of air conditioners also show the schedules of their groups, so the groups are loaded as soon as the home
   * is shown.
   */
  defineEpic<PayloadAction<unknown>>(
    'readGroupsAfterHome',
    [sessionSlice.actions.homeShown, actions.storeAppliances],
    'latest',
    (_, state) => {
      const hasUnits = Object.values(selectors.getAppliances(state)).some(({ applianceTypeName }) =>
        isAC(applianceTypeName),
      );
      const isDue =
        hasUnits && sessionSlice.selectors.isHomeShown(state) && selectors.getGroupsReading(state) !== 'read';
      return isDue ? [actions.retrieveAppliancesGroup()] : [];
    },
  ),

  requestEpic('retrieveAppliancesGroup', {
    on: actions.retrieveAppliancesGroup,
    call: (_, state) =>
      // Loading them again would undo the changes that were made in the demo.
      getIsDemoMode(state) && selectors.getGroupsReading(state) === 'read' ? undefined : client.getApplianceGroup(),
    store: ({ payload }) => actions.storeAppliancesGroup(withNames(withMembers(payload.groups))),
    failureText: '[retrieveAppliancesGroup] error',
    onFailure: () => [actions.failToReadGroups()],
  }),

  /** Programs are loaded one appliance at a time. Those of the open group's members are loaded immediately. */
  defineEpic('readProgramsOfGroup', actions.setActiveApplianceId, 'latest', (_, state) =>
    (getActiveApplianceGroup(state)?.appliances ?? [])
      .filter((macAddress) => selectors.getAppliance(state, macAddress) && !selectors.getCommandsOf(state, macAddress))
      .map((macAddress) => actions.retrieveApplianceCommands(macAddress)),
  ),

  requestEpic('createGroup', {
    on: actions.createGroup,
    order: 'inTurn',
    call: (group) => client.createNewGroupOfAppliances(group),
    store({ payload }: Saved, _, state) {
      if (!getIsDemoMode(state)) return actions.retrieveAppliancesGroup();
      const groups = payload?.groups ?? [];
      const others = selectors.getAppliancesGroup(state).filter(({ id }) => id !== groups[0]?.id);
      return actions.storeAppliancesGroup([...others, ...groups]);
    },
    rereads: retrieveGroups,
  }),

  requestEpic('editGroupData', {
    on: actions.editGroup,
    order: 'inTurn',
    call: (change, state) =>
      changeStored(
        storedGroups(state),
        ({ payload }) => withChange(withMembers(payload.groups), change),
        (group) => client.editGroup(group),
      ),
    store: ({ sent, body }, _, state) => storeSaved(body, sent, state),
    rereads: retrieveGroups,
  }),

  /**
   * Sends one request for all members and treats its response as that of each member's command. The demo's simulator
   * gets separate commands.
   */
  defineEpic('sendGroupCommands', actions.sendGroupCommands, 'sideBySide', ({ payload }, state, getState) => {
    const { commands, groupId = selectors.getActiveApplianceId(state) ?? '' } = payload;
    const requests = commands.map(requestOf);
    if (getIsDemoMode(state)) return requests.map((request) => actions.sendApplianceCommand(request));
    const answer$ = postInTurn(commands, (posted) => client.sendGroupCommand({ commands: [...posted] }, groupId));
    return merge(...requests.map((request) => sendCommand(request, getState, () => answer$)));
  }),

  requestEpic('deleteAppliancesGroup', {
    on: actions.deleteGroup,
    order: 'inTurn',
    call: (id) => client.deleteAppliancesGroup(id),
    store: (_, id, state) => [
      getIsDemoMode(state)
        ? actions.storeAppliancesGroup(selectors.getAppliancesGroup(state).filter((group) => group.id !== id))
        : actions.retrieveAppliancesGroup(),
      actions.groupDeleted(),
    ],
    rereads: retrieveGroups,
  }),

  defineEpic('tellGroupDeleted', actions.groupDeleted, 'latest', () =>
    untilSessionEnds(of(actions.showGroupToast({ visible: true, type: 'DELETE_ALL' })).pipe(delay(TOAST_MS))),
  ),
];
