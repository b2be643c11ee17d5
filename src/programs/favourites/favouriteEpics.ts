/*
 * Turns the actions for favourites and their reminders into requests, and the answers into actions
 * for the store. In an entry, `on` is the trigger, `call` builds the request and `store` returns
 * what follows from its answer. The four changes run side by side and share one loader, so a
 * second one needn't wait for the first; the two reads have loaders of their own. Reminders are
 * written through the cron service but read from the favourite's detail.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { unlessChanged } from '@/app/frame/unlessChanged';
import { openApplianceEpic } from '@/appliances/applianceEpic';
import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { storeFeedbackSlice } from '@/screens/content/rating/state/storeFeedbackSlice';
import { httpClients } from '@/services/httpClients';
import { given } from '@/services/model/given';
import { dashboardRows } from '../dashboardRows';
import { programsSlice, withTextId } from '../state/programsSlice';
import { deleteFavourite } from './deleteFavourite';

const { actions, selectors } = appliancesSlice;
const { actions: programs, selectors: ofPrograms } = programsSlice;
const { appliancesMicroService: client, cronMicroservice } = httpClients;

const LOADER = 'setFavoriteCommand';

/**
 * Gives a list, so that it can be spread into other actions. A reminder can be changed without
 * naming its favourite, and then there is nothing to read.
 */
const readReminder = ({ favoriteId }: { favoriteId?: string }) =>
  favoriteId ? [programs.retrieveFavoriteReminder(favoriteId)] : [];

export const favouriteEpics = [
  openApplianceEpic('createFavorite', {
    on: programs.createFavoriteCommand,
    order: 'sideBySide',
    // The inner command and the new name are sent. A name that the outer command still carries is
    // left behind.
    call: (macAddress, { command, favoriteName }) =>
      client.createFavoriteCommand({ macAddress, data: { command: command.command, favouriteName: favoriteName } }),
    // Without a favourite in the answer there is nothing to add, so the whole list is read.
    // Otherwise the saved one goes to the end and replaces an entry with its id: from a, b, c,
    // saving b gives a, c, b. Entries without an id stay, as they can't be compared.
    store({ payload: saved }, _, state) {
      if (!saved) return [programs.retrieveFavoriteCommands()];
      const command = { ...saved.command, origin: SendCommandOrigin.FavoriteProgram };
      const favorite = withTextId({ ...saved, command });
      const others = ofPrograms.getFavoriteCommands(state).filter(({ id }) => !id || id !== favorite.id);
      return [
        programs.storeFavoriteCommands([...others, favorite]),
        storeFeedbackSlice.actions.openStoreFeedback(),
        programs.mapProgramsList(null),
      ];
    },
    loader: LOADER,
    loaderStays: 100,
    rereads: () => programs.retrieveFavoriteCommands(),
  }),

  openApplianceEpic('deleteFavorite', {
    on: programs.deleteFavoriteCommand,
    order: 'sideBySide',
    // The reminder has to be looked up before the request, because the favourite is no longer in
    // the store afterwards and its reminder may have an id of its own.
    call: (macAddress, { commandId }, state) =>
      deleteFavourite(macAddress, commandId, ofPrograms.getFavoriteCommand(state, commandId)?.reminder),
    // Compares the objects and not their ids. If the favourite isn't in the list, `gone` is
    // undefined and the list keeps all its entries.
    store(_, { commandId, goBack }, state, { page }) {
      if (goBack && page) NavigationService.close(page);
      const gone = ofPrograms.getFavoriteCommand(state, commandId);
      const left = ofPrograms.getFavoriteCommands(state).filter((favorite) => favorite !== gone);
      return [programs.storeFavoriteCommands(left), programs.mapProgramsList(null)];
    },
    loader: LOADER,
    rereads: () => programs.retrieveFavoriteCommands(),
  }),

  openApplianceEpic('retrieveFavouriteCommands', {
    on: programs.retrieveFavoriteCommands,
    call: (macAddress, _, state) =>
      client.retrieveFavoriteCommands({ macAddress, applianceTypeName: getActiveApplianceType(state) }),
    store({ payload }, _, state) {
      const context = { activeAppliance: selectors.getActiveAppliance(state), allowedMapProgramsList: true };
      return payload ? dashboardRows.favouriteModule.store(payload, context) : undefined;
    },
    loader: 'retrieveFavourites',
    // Lets the list page tell a failed read from an empty list.
    onFailure: () => [programs.failToReadFavourites()],
  }),

  openApplianceEpic('retrieveFavoriteReminder', {
    on: programs.retrieveFavoriteReminder,
    // Another service changes it.
    call: (macAddress, favouriteId) => unlessChanged(client.retrieveFavoriteDetail({ macAddress, favouriteId })),
    store: ({ payload }, favoriteId) => [
      programs.storeFavoriteReminder({ favoriteId, reminder: given(payload).reminder }),
    ],
    loader: 'retrieveFavoriteReminder',
  }),

  openApplianceEpic('deleteReminderEpic', {
    on: actions.deleteFavoriteReminder,
    order: 'sideBySide',
    // Without an id no request is made.
    call: (macAddress, { reminderId }) =>
      reminderId ? cronMicroservice.deleteFavoriteReminder({ macAddress, reminderId }) : undefined,
    // Leaving out the reminder says that there is none. A list of favourites without reminders is
    // different: it leaves a known reminder as it is.
    store: (_, { favoriteId }) => [programs.storeFavoriteReminder({ favoriteId })],
    loader: LOADER,
    rereads: readReminder,
  }),

  openApplianceEpic('updateFavoriteReminderEpic', {
    on: actions.updateFavoriteReminder,
    order: 'sideBySide',
    // The fixed fields come after the spread and win: data with type 'XX' is sent as 'WD', and the
    // reminder is active whatever the data says.
    call: (macAddress, { id, data }) =>
      cronMicroservice.updatePeriodicalReminder({ data: { ...data, macAddress, id, active: true, type: 'WD' } }),
    // The person's data is stored at once, still without the fields that were fixed for the
    // request. The read that follows brings the cloud's record, including its type.
    store: (_, { id, data, favoriteId }) => [
      programs.storeFavoriteReminder({ favoriteId, reminder: { ...data, id } }),
      ...readReminder({ favoriteId }),
    ],
    loader: LOADER,
    rereads: readReminder,
  }),
];
