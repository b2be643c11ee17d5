import { requestEpic } from '@/app/frame/requestEpic';
import { smartInventorySlice } from './state/smartInventorySlice';
import { httpClients } from '@/services/httpClients';
import { given } from '@/services/model/given';
import type { SmartInventoryCategory } from '@/services/model/records/foodRecords';

const { actions } = smartInventorySlice;
const client = httpClients.labelInventoryMicroService;

function byMacroCategory(categories: readonly SmartInventoryCategory[]) {
  const groups: Record<string, SmartInventoryCategory[]> = {};
  for (const category of categories) (groups[category.macrocategory] ??= []).push(category);
  return groups;
}

/** What items of the smart inventory can be called, and where they can be kept. */
export const inventoryCatalogueEpics = [
  requestEpic('retrieveSmartInventoryCategoriesEpic', {
    on: actions.retrieveSmartInventoryCategories,
    call: () => client.retrieveSmartInventoryCategories(),
    store: ({ payload: { items } }) => [
      actions.setSmartInventoryCategoriesGrouped(byMacroCategory(items)),
      actions.setSmartInventoryCategories(items),
    ],
    failureText: 'error in retrieveSmartInventoryCategoriesEpic',
  }),

  requestEpic('retrieveSmartInventoryMacroCategoriesEpic', {
    on: actions.retrieveSmartInventoryMacroCategories,
    call: () => client.retrieveSmartInventoryMacroCategories(),
    store: ({ payload }) => actions.setSmartInventoryMacroCategories(given(payload.records)),
    failureText: 'error in retrieveSmartInventoryMacroCategoriesEpic',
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
    store({ payload }) {
      const isCustom = ({ preservationType }: { preservationType: string }) => preservationType === 'custom';
      return [
        actions.storeSmartInventoryAllPositions(payload.filter((position) => !isCustom(position))),
        actions.storeSmartInventoryCustomPositions(payload.filter(isCustom)),
      ];
    },
    failureText: 'error in retrieveSmartInventoryAllPositionsEpic',
  }),

  requestEpic('createSmartInventoryPositionEpic', {
    on: actions.createSmartInventoryPosition,
    order: 'inTurn',
    call: (position) => client.createSmartInventoryPosition(position),
    store: ({ payload }) => [
      actions.storeSmartInventoryNewPosition(given(payload)),
      actions.showSmartInventoryPositionSavedAlert(true),
    ],
    failureText: 'error in createSmartInventoryPositionEpic',
    onFailure: () => [actions.setGenericErrorInventory(true)],
  }),

  requestEpic('updateSmartInventoryPositionEpic', {
    on: actions.updateSmartInventoryPosition,
    order: 'inTurn',
    call: (position) => client.updateSmartInventoryPosition(position),
    store: ({ payload: { records } }) => [
      actions.storeSmartInventoryUpdatePosition(given(records[0])),
      actions.showSmartInventoryPositionEditedAlert(true),
    ],
    failureText: 'error in updateSmartInventoryPositionEpic',
    onFailure: () => [actions.setGenericErrorInventory(true)],
  }),

  /** What was kept there is elsewhere now, also in the inventory that the home opens. */
  requestEpic('deleteSmartInventoryPositionEpic', {
    on: actions.deleteSmartInventoryPosition,
    order: 'inTurn',
    call: (position) => client.deleteSmartInventoryPosition(position),
    store: (_, position) => [
      actions.storeSmartInventoryDeletePosition(position),
      actions.showSmartInventoryPositionDeletedAlert(true),
      actions.retrieveSmartInventoryItems({ macAddress: 'widget' }),
    ],
    failureText: 'error in deleteSmartInventoryPositionEpic',
    onFailure: () => [actions.setGenericErrorInventory(true)],
  }),
];
