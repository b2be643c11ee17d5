/*
 * Carries out the dish placer's requests and puts the responses into its slice. Each of the three
 * retrieve actions calls the client, and its response passes through shown, which gives the
 * actions to dispatch, or undefined if the person has moved on meanwhile. A change of the active
 * appliance is passed to the slice as well.
 */
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { requestEpic } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import { dishPlacerSlice } from './state/dishPlacerSlice';

const { actions, selectors } = dishPlacerSlice;
const { labelInventoryMicroService: client } = httpClients;

const loader = (isLoading: boolean) => actions.setDishPlacerLoader(isLoading);

/**
 * What a request was for. A part that is left out isn't compared, because isStillAsked then sets
 * the stored choice against itself. The categories are thus checked by appliance only, whereas
 * items asked for GLASSES are dropped once COOKING is selected.
 */
interface Asked {
  macAddress: string;
  category?: string;
  element?: string;
}

/** Whether the response is still needed: the person may have opened another dishwasher or selected something else. */
const isStillAsked = ({ macAddress, category, element }: Asked, state: AppState) =>
  appliancesSlice.selectors.getActiveApplianceId(state) === macAddress &&
  (category ?? selectors.getDishPlacerSelectedCategory(state)) === selectors.getDishPlacerSelectedCategory(state) &&
  (element ?? selectors.getDishPlacerSelectedTypology(state)) === selectors.getDishPlacerSelectedTypology(state);

/** A cached response is shown immediately, while the request is still pending. */
const shown = (store: { type: string }, asked: Asked, state: AppState) =>
  isStillAsked(asked, state) ? [store, loader(false)] : undefined;

/**
 * When no appliance is active, the id is null and the slice isn't turned to anything.
 */
export const dishPlacerEpics = [
  defineEpic('turnToDishwasher', appliancesSlice.actions.setActiveApplianceId, 'latest', ({ payload: id }) =>
    id === null ? [] : [actions.turnTo(id)],
  ),
  requestEpic('retrieveDishPlacerCategories', {
    on: actions.retrieveDishPlacerCategories,
    call: (macAddress) => client.retrieveDishPlacerCategories(macAddress),
    store: ({ payload }, macAddress, state) =>
      shown(actions.storeDishPlacerCategories(payload.categories), { macAddress }, state),
    loader,
  }),
  requestEpic('retrieveDishPlacerTypologies', {
    on: actions.retrieveDishPlacerTypologies,
    call: (asked) => client.retrieveDishPlacerTypologies(asked),
    store: ({ payload }, asked, state) => shown(actions.storeDishPlacerTypologies(payload.elements), asked, state),
    loader,
  }),
  requestEpic('retrieveDishPlacerPositions', {
    on: actions.retrieveDishPlacerPositions,
    call: (asked) => client.retrieveDishPlacerPositions(asked),
    // Unlike the other two, this stores the whole payload, as the screen needs the tips and images
    // besides the positions.
    store: ({ payload }, asked, state) => shown(actions.storeDishPlacerPositions(payload), asked, state),
    loader,
  }),
];
