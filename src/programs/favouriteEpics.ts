/*
 * Connects the actions for favourite programs and their reminders with the cloud. Most entries are
 * requests in the same shape: `call` picks the client method, `store` turns the answer into
 * actions, and `onFailure` records which change failed. The appliance's address is read from the
 * state when the request is made, and without an active appliance most of them call nothing.
 * Changes to favourites update the list in the store, while changes to reminders load the
 * favourite again.
 */
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { requestEpic } from '@/app/frame/requestEpic';
import { programsSlice } from './state/programsSlice';
import { getWashProgramDetailRoute } from './model/getWashProgramDetailRoute';
import { httpClients } from '@/services/httpClients';
import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { dashboardRows } from './dashboardRows';
import { getMappedAttributes } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';

const { actions, selectors } = appliancesSlice;
const { actions: programs, selectors: programsState } = programsSlice;
const { appliancesMicroService: client, cronMicroservice } = httpClients;

/**
 * Shared by the requests that change a favourite or a reminder, so they show up as one loading
 * state.
 */
const LOADER = 'setFavoriteCommand';

/** Opens the favourite again, with what the cloud now knows of it. The demo's cloud has learned nothing new. */
const showAgain = (favoriteId: string | undefined, state: AppState) =>
  demoSlice.selectors.getIsDemoMode(state) ? undefined : actions.retrieveFavoriteCommandDetail(favoriteId ?? '');

/**
 * Opening an appliance empties the list, so that favourites of the previous one don't linger while
 * the new ones load. An address of null leaves the list as it is.
 */
export const favouriteEpics = [
  /** The favourites that the store holds are those of the appliance that is open. */
  defineEpic('forgetFavourites', actions.setActiveApplianceId, 'latest', ({ payload: macAddress }) =>
    macAddress === null ? [] : [programs.storeFavoriteCommands([])],
  ),

  requestEpic('retrieveFavouriteCommands', {
    on: programs.retrieveFavoriteCommands,
    call(_, state) {
      const appliance = selectors.getActiveAppliance(state);
      return appliance && client.retrieveFavoriteCommands(appliance);
    },
    store({ payload }, _, state) {
      const activeAppliance = selectors.getActiveAppliance(state);
      // The dashboard's row for favourites decides how the answer is stored; an answer without
      // payload stores nothing.
      return payload ? dashboardRows.favouriteModule.store(payload, { activeAppliance }) : undefined;
    },
    loader: 'retrieveFavourites',
    // Loading the list fails under "favourites"; a failed change to one of them is recorded as
    // "favourite".
    onFailure: () => [actions.setFailedChange('favourites')],
  }),

  requestEpic('createFavorite', {
    on: programs.createFavoriteCommand,
    call({ command, favoriteName }, state) {
      const macAddress = selectors.getActiveApplianceId(state);
      // The name comes after the spread, so it replaces a `favouriteName` that the command may
      // already carry.
      return macAddress === null
        ? undefined
        : client.createFavoriteCommand({ macAddress, data: { ...command, favouriteName: favoriteName } });
    },
    store({ payload: favorite }, _, state) {
      if (!favorite) return undefined;
      // The origin is set here, after the spread, so the stored favourite counts as one whatever
      // origin the cloud returned.
      const command = { ...favorite.command, origin: SendCommandOrigin.FavoriteProgram };
      const favorites = [...programsState.getFavoriteCommands(state), { ...favorite, command }];
      // The new favourite is appended to the stored list, and `mapProgramsList` follows so that
      // the program list is mapped after that.
      return [programs.storeFavoriteCommands(favorites), programs.mapProgramsList(null)];
    },
    loader: LOADER,
    onFailure: () => [actions.setFailedChange('favourite')],
  }),

  requestEpic('deleteFavorite', {
    on: programs.deleteFavoriteCommand,
    call({ commandId: favouriteId }, state) {
      const macAddress = selectors.getActiveApplianceId(state);
      return macAddress === null ? undefined : client.deleteFavoriteCommand({ macAddress, favouriteId });
    },
    // The list is filtered by the id from the request, not from the answer. An id that isn't in
    // the list changes nothing.
    store: (_, { commandId }, state) =>
      programs.storeFavoriteCommands(programsState.getFavoriteCommands(state).filter(({ id }) => id !== commandId)),
    loader: LOADER,
    onFailure: () => [actions.setFailedChange('favourite')],
  }),

  requestEpic('retrieveFavoriteCommandDetail', {
    on: actions.retrieveFavoriteCommandDetail,
    call: (favouriteId, state) =>
      client.retrieveFavoriteDetail({ macAddress: selectors.getActiveApplianceId(state) ?? '', favouriteId }),
    // The answer isn't put in the store: it travels to the detail screen as a route parameter, and
    // the platform and the brand decide which screen that is.
    store({ payload: selectedCommandValues }, _, state) {
      const { platform } = getMappedAttributes(state);
      const route = getWashProgramDetailRoute(platform, selectors.getActiveAppliance(state)?.brand);
      NavigationService.navigate(route, { selectedCommandValues });
      // The navigation is the whole effect, so no action follows.
      return undefined;
    },
    loader: 'openFavorite',
    onFailure: () => [actions.setFailedChange('favourite')],
  }),

  requestEpic('deleteReminderEpic', {
    on: actions.deleteFavoriteReminder,
    call({ reminderId }, state) {
      const macAddress = selectors.getActiveApplianceId(state);
      // A missing reminder id stops the request just as a missing appliance does.
      return reminderId && macAddress ? cronMicroservice.deleteFavoriteReminder({ macAddress, reminderId }) : undefined;
    },
    // Leads to `retrieveFavoriteCommandDetail` above, which fetches the favourite and navigates to
    // its screen; in demo mode nothing follows.
    store: (_, { favoriteId }, state) => showAgain(favoriteId, state),
    loader: LOADER,
    onFailure: () => [actions.setFailedChange('reminder')],
  }),

  requestEpic('updateFavoriteReminderEpic', {
    on: actions.updateFavoriteReminder,
    call({ id, data }, state) {
      const macAddress = selectors.getActiveApplianceId(state);
      // The fixed fields stand after the spread and override those in `data`; an updated reminder
      // is thus sent as active, even if it was switched off.
      return macAddress
        ? cronMicroservice.updatePeriodicalReminder({ data: { ...data, macAddress, id, active: true, type: 'WD' } })
        : undefined;
    },
    store: (_, { favoriteId }, state) => showAgain(favoriteId, state),
    loader: LOADER,
    onFailure: () => [actions.setFailedChange('reminder')],
  }),
];
