import { openApplianceEpic } from '@/programs/favourites/openApplianceEpic';
import { httpClients } from '@/services/httpClients';
import { editedPackage } from './model/jollyFunctions';
import { emptyPackage, heldPackage } from './model/JollyPackage';
import { getJollyReport, getJollySlots } from './state/ovenFacts';
import { ovenFeaturesSlice } from './state/ovenFeaturesSlice';

const { actions } = ovenFeaturesSlice;
const { hobsMicroservice: client } = httpClients;

const read = (macAddress: string) => client.getJollyFunction({ macAddress });
const onFailure = () => [actions.setJollyChange('failed')];

export const jollyEpics = [
  openApplianceEpic('retrieveJollyFunction', {
    on: actions.retrieveJollyFunction,
    call: read,
    store: ({ payload }, _, state) => [actions.storeJollyFunction(heldPackage(payload, getJollyReport(state)))],
    loader: 'jollyReading',
    onFailure: () => [actions.jollyReadingFailed()],
  }),

  // The oven only accepts the whole package, and another phone may have changed it, so it's always loaded before an
  // edit.
  openApplianceEpic('editJollyPackage', {
    on: actions.editJollyPackage,
    call: read,
    store({ payload }, edit, state) {
      const held = heldPackage(payload, getJollyReport(state));
      const edited = editedPackage(held, edit, getJollySlots(state));
      if (!edited) return [actions.storeJollyFunction(held), actions.setJollyChange('full')];
      if (edited.functions.length === 0) return [actions.deleteJollyFunction()];
      return [actions.setShowJollyFunctionSavedPopup('keep' in edit), actions.createJollyFunction(edited)];
    },
    loader: 'jollyReading',
    onFailure,
  }),

  openApplianceEpic('createJollyFunction', {
    on: actions.createJollyFunction,
    call: (macAddress, jollyPackage) => client.sendCreatedJollyFunction({ ...jollyPackage, macAddress }),
    store: (_, jollyPackage) => [actions.storeJollyFunction(jollyPackage), actions.setJollyChange('saved')],
    loader: 'jollyFunction',
    failureText: 'error in createJollyFunction',
    onFailure,
  }),

  openApplianceEpic('deleteJollyFunction', {
    on: actions.deleteJollyFunction,
    call: (macAddress) => client.sendDeleteJollyFunction({ macAddress }),
    store: () => [actions.storeJollyFunction(emptyPackage), actions.setJollyChange(undefined)],
    loader: 'jollyFunction',
    failureText: 'error in deleteJollyFunction',
    onFailure,
  }),
];
