/*
 * Connects the inventory's actions with the service and turns the replies into actions for the
 * store. The reads of categories, tags and places use requestEpic, while creating, updating and
 * deleting a place use foodChangeEpic, which also gets an action for reading the places again. A
 * change is stored from its reply if that holds the place; if not, all places are requested.
 */
import { requestEpic } from '@/app/frame/requestEpic';
import { demoSlice } from '@/appliances/state/demoSlice';
import { foodChangeEpic } from './foodChangeEpic';
import { WIDGET } from './model/inventoryKey';
import { smartInventorySlice } from './state/smartInventorySlice';
import { httpClients } from '@/services/httpClients';
import { given } from '@/services/model/given';

const { actions } = smartInventorySlice;
const client = httpClients.labelInventoryMicroService;

/** What items of the smart inventory can be called, and where they can be kept. */
export const inventoryCatalogueEpics = [
  requestEpic('retrieveSmartInventoryCategoriesEpic', {
    on: actions.retrieveSmartInventoryCategories,
    call: () => client.retrieveSmartInventoryCategories(),
    store: ({ payload: { items } }) => actions.setSmartInventoryCategories(items),
    failureText: 'error in retrieveSmartInventoryCategoriesEpic',
  }),

  requestEpic('retrieveSmartInventoryTagsEpic', {
    on: actions.retrieveSmartInventoryTags,
    call: () => client.retrieveSmartInventoryTags(),
    store: ({ payload }) => actions.setSmartInventoryTags(given(payload.records)),
    failureText: 'error in retrieveSmartInventoryTagsEpic',
  }),

  requestEpic('retrieveSmartInventoryAllPositionsEpic', {
    on: actions.retrieveSmartInventoryAllPositions,
    call: () => client.fetchSmartInventoryPositions(),
    // One reply holds both kinds of places, but the store takes them through separate actions. Of
    // three places with one custom, two go into the first action and one into the second.
    store({ payload }, _, state) {
      const isCustom = ({ preservationType }: { preservationType: string }) => preservationType === 'custom';
      const builtIn = actions.storeSmartInventoryAllPositions(payload.filter((position) => !isCustom(position)));
      // In the demo the store has the only copy of a person's own.
      if (demoSlice.selectors.getIsDemoMode(state)) return builtIn;
      // Dispatched even if there are no custom places, so an empty list also reaches the store.
      return [builtIn, actions.storeSmartInventoryCustomPositions(payload.filter(isCustom))];
    },
    failureText: 'error in retrieveSmartInventoryAllPositionsEpic',
  }),

  foodChangeEpic('createSmartInventoryPositionEpic', {
    on: actions.createSmartInventoryPosition,
    call: (position) => client.createSmartInventoryPosition(position),
    // With a payload the new place is stored without another request. Without one there is nothing
    // to add, so all places are read again. The alert is shown in both cases.
    store: ({ payload }) => [
      payload ? actions.storeSmartInventoryNewPosition(payload) : actions.retrieveSmartInventoryAllPositions(),
      actions.showSmartInventoryPositionSavedAlert(true),
    ],
    rereads: () => actions.retrieveSmartInventoryAllPositions(),
    failureText: 'error in createSmartInventoryPositionEpic',
  }),

  foodChangeEpic('updateSmartInventoryPositionEpic', {
    on: actions.updateSmartInventoryPosition,
    call: (position) => client.updateSmartInventoryPosition(position),
    // This reply wraps the place in a list, unlike the one for a new place, and only the first
    // record is used. A missing payload, missing records and an empty list all give undefined,
    // which leads to reading all places again.
    store({ payload }) {
      const position = payload?.records?.[0];
      return [
        position ? actions.storeSmartInventoryUpdatePosition(position) : actions.retrieveSmartInventoryAllPositions(),
        actions.showSmartInventoryPositionEditedAlert(true),
      ];
    },
    rereads: () => actions.retrieveSmartInventoryAllPositions(),
    failureText: 'error in updateSmartInventoryPositionEpic',
  }),

  /** What was kept there is elsewhere now, also in the inventory that the home opens. */
  foodChangeEpic('deleteSmartInventoryPositionEpic', {
    on: actions.deleteSmartInventoryPosition,
    call: (position) => client.deleteSmartInventoryPosition(position),
    // The reply isn't used, as the request already tells which place to remove. The items are
    // requested last, after the place has left the store.
    store: (_, position) => [
      actions.storeSmartInventoryDeletePosition(position),
      actions.showSmartInventoryPositionDeletedAlert(true),
      actions.retrieveSmartInventoryItems({ macAddress: WIDGET }),
    ],
    rereads: () => actions.retrieveSmartInventoryAllPositions(),
    failureText: 'error in deleteSmartInventoryPositionEpic',
  }),
];
