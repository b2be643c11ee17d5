import { catchError, concat, EMPTY, filter, first, ignoreElements, map, of, switchMap, throwError } from 'rxjs';
import { requestEpic } from '@/app/frame/requestEpic';
import type { Reminder } from '@/appliances/favourites/model/Reminder';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getSelectedCommand } from '@/appliances/state/selectedCommand';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { httpClients } from '@/services/httpClients';
import { isUnconfirmed } from '@/services/HttpFailure';
import { given } from '@/services/model/given';
import { deleteFavourite } from '../favourites/deleteFavourite';
import { programsSlice, withTextId } from '../state/programsSlice';

const { actions, selectors } = programsSlice;
const { appliancesMicroService: client, cronMicroservice } = httpClients;

/**
 * Removes the new one again, but only if the old one is still there: its deletion may just have lost its answer. Of a
 * deleted one the cloud may return a record without a command.
 */
const takeBack = (macAddress: string, favouriteId: string, newId: string) =>
  client.retrieveFavoriteDetail({ macAddress, favouriteId }).pipe(
    filter((old) => !!old.data.payload?.command),
    switchMap(() => deleteFavourite(macAddress, newId)),
    ignoreElements(),
    catchError(() => EMPTY),
  );

/** Those of a laundry centre may be grouped by unit. */
const ungrouped = (entry: FavoriteCommand): FavoriteCommand[] =>
  ('command' in entry ? [entry] : Object.values(entry as Record<string, FavoriteCommand[]>).flat()).map(withTextId);

/** The cloud may save a favourite without returning it. It's then the one in the list that wasn't known before. */
const create = (macAddress: string, data: FavoriteCommand, known: readonly FavoriteCommand[]) =>
  client.createFavoriteCommand({ macAddress, data }).pipe(
    switchMap((created) => {
      if (created.data.payload) return of(created);
      const isNew = ({ id, favouriteName }: FavoriteCommand) =>
        favouriteName === data.favouriteName && known.every((one) => one.id !== id);
      return client.retrieveFavoriteCommands({ macAddress }).pipe(
        map(({ data: { payload } }) => payload && payload.favourites?.flatMap(ungrouped).findLast(isNew)),
        first(Boolean),
        map((payload) => ({ ...created, data: { payload } })),
      );
    }),
  );

/** Completes only once the new favourite has the reminder: the cloud may have filed it elsewhere. */
const moveReminder = (macAddress: string, id: string, reminder: Reminder) =>
  cronMicroservice.updatePeriodicalReminder({ data: { ...reminder, macAddress, id, active: true, type: 'WD' } }).pipe(
    switchMap(() => client.retrieveFavoriteDetail({ macAddress, favouriteId: id })),
    first(({ data }) => !!data.payload?.reminder),
  );

/** The old one goes last: whatever fails on the way, neither it nor its reminder is lost. */
const replace = (macAddress: string, favouriteId: string, data: FavoriteCommand, others: readonly FavoriteCommand[]) =>
  client.retrieveFavoriteDetail({ macAddress, favouriteId }).pipe(
    map((old) => given(old.data.payload).reminder),
    switchMap((reminder) =>
      create(macAddress, data, [{ id: favouriteId }, ...others]).pipe(
        switchMap((created) => {
          const { id = '' } = given(created.data.payload);
          const undo = (error: unknown) =>
            concat(
              takeBack(macAddress, favouriteId, id),
              throwError(() => error),
            );
          return (reminder ? moveReminder(macAddress, id, reminder) : of<unknown>(null)).pipe(
            catchError(undo),
            switchMap(() =>
              deleteFavourite(macAddress, favouriteId, reminder).pipe(
                // The old one may still be there and go in a moment. Two are better than none.
                catchError((error: unknown) => (isUnconfirmed(error) ? throwError(() => error) : undo(error))),
              ),
            ),
            map(() => created),
          );
        }),
      ),
    ),
  );

/** The cloud can't change a favourite, so a new one takes its place. */
export const replaceFavouriteEpic = requestEpic('replaceFavorite', {
  on: actions.replaceFavoriteCommand,
  order: 'inTurn',
  call: ({ macAddress, favoriteId, favouriteName, command }, state) =>
    replace(macAddress, favoriteId, { favouriteName, command }, selectors.getFavoriteCommands(state)),
  store({ payload }, { macAddress, favoriteId }, state) {
    // The list is that of the open appliance.
    if (macAddress !== appliancesSlice.selectors.getActiveApplianceId(state)) return undefined;
    const saved = withTextId(given(payload));
    const old = selectors.getFavoriteCommand(state, favoriteId);
    const reminder = old?.reminder && { ...old.reminder, id: saved.id };
    const favorite = { ...saved, reminder, command: { ...saved.command, origin: SendCommandOrigin.FavoriteProgram } };
    const selected = getSelectedCommand(state);
    const { id, favouriteName } = favorite;
    // The list may have been read meanwhile.
    const others = selectors.getFavoriteCommands(state).filter((one) => one === old || one.id !== id);
    return [
      actions.storeFavoriteCommands(old ? others.map((one) => (one === old ? favorite : one)) : [...others, favorite]),
      ...(selected?.id === favoriteId
        ? [selectedCommandSlice.actions.setSelectedCommand({ ...selected, id, SK: undefined, favouriteName })]
        : []),
      actions.mapProgramsList(null),
    ];
  },
  loader: 'setFavoriteCommand',
  rereads: () => actions.retrieveFavoriteCommands(),
});
