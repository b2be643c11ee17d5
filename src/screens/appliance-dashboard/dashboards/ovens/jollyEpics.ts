/*
 * Keeps the package of own functions in the store in step with the cloud. An edit reads the
 * package first, merges the change into it, and then passes it to the create or the delete request
 * as a new action. Those two write to the store only after the cloud has answered, so the app
 * shows no edit that wasn't accepted. Each outcome ends in `setJollyChange`, by which the waiting
 * page learns how it went.
 */
import { map } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { requestEpic } from '@/app/frame/requestEpic';
import { openApplianceEpic } from '@/appliances/applianceEpic';
import { isOV } from '@/appliances/model/ApplianceType';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import { editedPackage } from './model/jollyFunctions';
import { emptyPackage, heldPackage } from './model/JollyPackage';
import { getJollyReport, getJollySlots } from './state/ovenFacts';
import { ovenFeaturesSlice } from './state/ovenFeaturesSlice';

const { actions } = ovenFeaturesSlice;
const { getAppliances } = appliancesSlice.selectors;
const { hobsMicroservice: client } = httpClients;

const read = (macAddress: string) => client.getJollyFunction({ macAddress });
const rereads = () => actions.retrieveJollyFunction();
/**
 * Only the last argument counts here: an unconfirmed request may still have reached the oven, so
 * it's told apart from a failed one.
 */
const onFailure = (_error: unknown, _payload: unknown, _state: unknown, isUnconfirmed: boolean) => [
  actions.setJollyChange(isUnconfirmed ? 'unconfirmed' : 'failed'),
];

export const jollyEpics = [
  defineEpic('forgetFormerPackage', appliancesSlice.actions.setActiveApplianceId, 'latest', ({ payload }, state) =>
    payload && isOV(getAppliances(state)[payload]?.applianceTypeName) ? [actions.holdPackageOf(payload)] : undefined,
  ),

  openApplianceEpic('retrieveJollyFunction', {
    on: actions.retrieveJollyFunction,
    call: read,
    store: ({ payload }, _, state) => [actions.storeJollyFunction(heldPackage(payload, getJollyReport(state)))],
    loader: 'jollyReading',
    onFailure: () => [actions.jollyReadingFailed()],
  }),

  // The oven only accepts the whole package, and another phone may have changed it, so it's always loaded before an
  // edit. The edit is carried out for this oven even if another page has been opened meanwhile.
  requestEpic('editJollyPackage', {
    on: actions.editJollyPackage,
    call({ macAddress }, state) {
      // Taken when the request starts, as these selectors get no appliance: by the time of the
      // answer they could tell of another page's oven.
      const oven = { reported: getJollyReport(state), slots: getJollySlots(state) };
      return read(macAddress).pipe(map((answer) => ({ ...answer, data: { ...answer.data, ...oven } })));
    },
    store({ payload, reported, slots }, { macAddress, edit }) {
      const held = heldPackage(payload, reported);
      const edited = editedPackage(held, edit, slots);
      // The package that was read is stored even though the edit is refused, so the page shows
      // what fills the oven.
      if (!edited) return [actions.storeJollyFunction(held), actions.setJollyChange('full')];
      // Removing the last function deletes the package instead of sending one with an empty list.
      if (edited.functions.length === 0) return [actions.deleteJollyFunction({ macAddress })];
      return [
        actions.setShowJollyFunctionSavedPopup('keep' in edit),
        actions.createJollyFunction({ macAddress, ...edited }),
      ];
    },
    loader: 'jollyReading',
    onFailure,
  }),

  requestEpic('createJollyFunction', {
    on: actions.createJollyFunction,
    call: (jollyPackage) => client.sendCreatedJollyFunction(jollyPackage),
    // The address only belongs to the request, so it's taken off before the package is stored.
    store: (_, { macAddress: _oven, ...jollyPackage }) => [
      actions.storeJollyFunction(jollyPackage),
      actions.setJollyChange('saved'),
    ],
    loader: 'jollyFunction',
    failureText: 'error in createJollyFunction',
    rereads,
    onFailure,
  }),

  requestEpic('deleteJollyFunction', {
    on: actions.deleteJollyFunction,
    call: ({ macAddress }) => client.sendDeleteJollyFunction({ macAddress }),
    store: () => [actions.storeJollyFunction(emptyPackage), actions.setJollyChange(undefined)],
    loader: 'jollyFunction',
    failureText: 'error in deleteJollyFunction',
    rereads,
    onFailure,
  }),
];
