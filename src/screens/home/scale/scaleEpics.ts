/*
 * Asks the service for wash load capacities when the garment list is requested, converts the
 * answer with `garmentsOf` and puts the result into the scale's slice, which holds the loading
 * flag as well.
 */
import { requestEpic } from '@/app/frame/requestEpic';
import { httpClients } from '@/services/httpClients';
import { garmentsOf } from './model/Garment';
import { scaleSlice } from './state/scaleSlice';

const { actions } = scaleSlice;

export const scaleEpics = [
  requestEpic('retrieveGarmentsVirtualScaleEpic', {
    on: actions.retrieveGarmentsVirtualScale,
    call: () => httpClients.labelInventoryMicroService.retrieveWashLoadCapacities(),
    store: (kinds) => actions.setGarmentsVirtualScale(garmentsOf(kinds)),
    loader: (isLoading) => actions.setGarmentVirtualScaleLoading(isLoading),
    failureText: 'Uncaught error in epic retrieveGarmentsVirtualScaleEpic:',
  }),
];
