/*
 * Reads wine lists and single wines, and fills a cellar with samples. The full list is kept per
 * cellar and is what other requests reread after a change, while filtered lists are stored
 * separately with their offset. Failures of the full list and of the samples have their own flags,
 * so a page can tell them from an empty cellar.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { requestEpic } from '@/app/frame/requestEpic';
import { unlessChanged } from '@/app/frame/unlessChanged';
import { demoSlice } from '@/appliances/state/demoSlice';
import { httpClients } from '@/services/httpClients';
import type { Body } from '@/services/model/endpoint';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { updateDemoWineList } from '../model/demoWines';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { cellarEpic } from './cellarEpic';
import { ifUnknown } from './ifUnknown';

const { actions, selectors } = wineCellarSlice;
const { winecellarMicroservice: client } = httpClients;

/** The full and the filtered list of a cellar, and single wines. */
export const wineListEpics = [
  requestEpic('retrieveAllWines', {
    on: actions.retrieveAllWines,
    // The home requests several cellars at once.
    order: 'sideBySide',
    // The payload is the address itself, not an object with a macAddress. With cellarEpic it would
    // go unnoticed, and the active cellar would be used instead. A 404 becomes an answer without a
    // payload.
    call: (macAddress) => client.getMyWines({ macAddress }).pipe(ifUnknown<Partial<Body<WineBottle[]>>>({})),
    // Without a payload, as after a 404, the wines already in the state are kept, or an empty list
    // if there are none.
    store: ({ payload }, macAddress, state) =>
      actions.storeAllWines({ macAddress, wines: payload ?? wineCellarSlice.select(state).wines[macAddress] ?? [] }),
    // Cleared only when a request starts. The end of loading returns nothing, so a failure stays
    // visible until the next attempt.
    loader: (isLoading) => (isLoading ? actions.setWineListFailed(false) : undefined),
    onFailure: () => [actions.setWineListFailed(true)],
  }),

  cellarEpic('retrieveAllWinesFiltered', {
    on: actions.retrieveAllWinesFiltered,
    order: 'inTurn',
    call: (macAddress, wanted) => unlessChanged(client.getMyWinesFiltered({ ...wanted, macAddress })),
    store({ payload }, macAddress, { filter, offset }, state) {
      const onlyLiked = filter?.favourite && demoSlice.selectors.getIsDemoMode(state);
      // In the demo the response is always the full list, so it's filtered here.
      const liked = () => updateDemoWineList(payload, selectors.getDemoWines(state)).filter((wine) => wine.favourite);
      // The liked wines are only worked out when needed. They come from the response after the
      // demo's own wines in the state have been applied to it.
      return actions.storeAllWineFiltered({ macAddress, wines: onlyLiked ? liked() : payload, offset });
    },
  }),

  /** For a loading page, which is replaced by the wine's page unless the person has left it. */
  cellarEpic('retrieveSingleBottle', {
    on: actions.retrieveSingleBottle,
    call: (macAddress, id) => client.getSingleBottle({ macAddress, id }),
    // The wine is stored even if the person has left. Replacing the route keeps the loading page
    // out of the way back.
    store({ payload: wine }) {
      if (NavigationService.getCurrentRouteName() === 'SingleBottleView')
        NavigationService.replace('WineDetails', { item: wine, isDetail: true });
      return actions.storeSingleBottle(wine);
    },
    loader: actions.setRetrieveSingleBottleLoading,
  }),

  /** Adds sample wines to the active cellar. */
  cellarEpic('addMockWines', {
    on: actions.addMockWines,
    call: (macAddress) => client.addMockWines(macAddress),
    // The response only tells whether it worked, so the list and the whole history are read again
    // to get the samples.
    store: ({ success }, macAddress) =>
      success
        ? [
            actions.retrieveAllWines(macAddress),
            actions.retrieveAllActivities({ macAddress, fromStats: true, ignoreCache: true }),
          ]
        : actions.setErrorOnUpdate(true),
    loader: actions.setMockWinesLoading,
    loaderStays: 300,
    // If it's unclear whether the service has added the wines, the flag says 'unconfirmed' rather
    // than claiming that it failed.
    onFailure: (_error, _payload, _state, isUnconfirmed) => [
      actions.setErrorOnUpdate(isUnconfirmed ? 'unconfirmed' : true),
    ],
    rereads: actions.retrieveAllWines,
  }),
];
