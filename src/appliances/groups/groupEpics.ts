import { catchError, concat, defer, delay, EMPTY, map, merge, of, share, switchMap } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { requestEpic } from '@/app/frame/requestEpic';
import { httpClients } from '@/services/httpClients';
import { getApplianceCommandsByMacAddress } from '../database/storedDictionaries';
import type { ApplianceGroupRecord } from '../model/ApplianceGroupRecord';
import { requestOf } from '../model/CommandPayload';
import { sendCommand } from '../sendCommand';
import { appliancesSlice } from '../state/appliancesSlice';
import { demoSlice } from '../state/demoSlice';
import { getGroupCommands } from './model/getGroupCommands';

const { actions, selectors } = appliancesSlice;
const { getIsDemoMode } = demoSlice.selectors;
const client = httpClients.appliancesMicroService;

/** After this time the person has seen the list without the group, and is told that it's gone. */
const TOAST_MS = 1000;

const readCommands = async (macAddresses: readonly string[]) =>
  Object.fromEntries(
    await Promise.all(macAddresses.map(async (mac) => [mac, await getApplianceCommandsByMacAddress(mac)] as const)),
  );

/** A group without members is none. */
const withMembers = (groups: readonly ApplianceGroupRecord[] = []) =>
  groups.filter(({ appliances }) => Array.isArray(appliances) && appliances.length > 0);

/** The demo's cloud remembers nothing: what it answers is what there is. */
const storeSaved = ({ payload }: { payload: { groups?: ApplianceGroupRecord[] } }, _: unknown, state: AppState) =>
  getIsDemoMode(state) ? actions.storeAppliancesGroup(payload.groups ?? []) : actions.retrieveAppliancesGroup();

export const groupEpics = [
  defineEpic(
    'retrieveAppliancesGroup',
    actions.retrieveAppliancesGroup,
    'latest',
    () =>
      untilSessionEnds(
        client.getApplianceGroup().pipe(
          switchMap(({ data }) => {
            const groups = withMembers(data.payload.groups);
            const members = [...new Set(groups.flatMap(({ appliances }) => appliances))];
            const commands$ = defer(() => readCommands(members)).pipe(
              map((commands) => actions.storeApplianceGroupCommands(getGroupCommands(groups, commands))),
              // A second tab has no database. The answer of the cloud, still on its way, must come through.
              catchError((error) => {
                logger.warn('[retrieveAppliancesGroup] error', error);
                return EMPTY;
              }),
            );
            return concat(of(actions.storeAppliancesGroup(groups)), members.length > 0 ? commands$ : []);
          }),
        ),
      ),
    { failureText: '[retrieveAppliancesGroup] error' },
  ),

  requestEpic('createGroup', {
    on: actions.createGroup,
    call: (group) => client.createNewGroupOfAppliances(group),
    store: storeSaved,
    loader: 'saveGroup',
    onFailure: () => [actions.setFailedChange('group')],
  }),

  requestEpic('editGroupData', {
    on: actions.editGroup,
    call: (group) => client.editGroup(group),
    store: storeSaved,
    loader: 'saveGroup',
    onFailure: () => [actions.setFailedChange('group')],
  }),

  /** One request, whose answer is that of each member's command. The demo's simulator takes them one by one. */
  defineEpic('sendGroupCommands', actions.sendGroupCommands, 'sideBySide', ({ payload }, state, getState) => {
    const { commands, groupId = selectors.getActiveApplianceId(state) ?? '' } = payload;
    const requests = commands.map(requestOf);
    if (getIsDemoMode(state)) return requests.map((request) => actions.sendApplianceCommand(request));
    const answer$ = client.sendGroupCommand({ commands }, groupId).pipe(share());
    return merge(...requests.map((request) => sendCommand(request, getState, () => answer$)));
  }),

  defineEpic(
    'deleteAppliancesGroup',
    actions.deleteGroup,
    'latest',
    ({ payload: id }, _, getState) =>
      untilSessionEnds(
        client.deleteAppliancesGroup(id).pipe(
          switchMap(() => {
            const others = selectors.getAppliancesGroup(getState()).filter((group) => group.id !== id);
            const isDemo = getIsDemoMode(getState());
            return concat(
              of(isDemo ? actions.storeAppliancesGroup(others) : actions.retrieveAppliancesGroup()),
              of(actions.showGroupToast({ visible: true, type: 'DELETE_ALL' })).pipe(delay(TOAST_MS)),
            );
          }),
        ),
      ),
    { onFailure: () => [actions.setFailedChange('group')] },
  ),
];
