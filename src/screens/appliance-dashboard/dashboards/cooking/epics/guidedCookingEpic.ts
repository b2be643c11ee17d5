import { guidedAnswer } from '@/services/clients/guided/guidedAnswer';
import { httpClients } from '@/services/httpClients';
import { recipesSlice } from '../state/recipesSlice';
import { cookingEpic } from './cookingEpic';

const { actions, selectors } = recipesSlice;

export const retrieveGuidedCookingEpic = cookingEpic('retrieveGuidedCookingEpic', {
  on: actions.retrieveGuidedCooking,
  request: 'guidedCooking',
  loader: actions.setGuidedCookingLoader,
  failureText: 'error in retrieveGuidedCookingEpic',
  call: (wanted, { macAddress }) =>
    httpClients.hobsMicroservice.getGuidedCooking({
      ...wanted,
      ...(wanted.applianceType === 'OV' && { macAddress }),
      ...(wanted.applianceType === 'IH' && { coilSelection: true }),
    }),
  // Stored with the choices from the time of the request, as the response belongs to those.
  store({ payload: answer }, { payload: wanted, before }) {
    const { applianceType } = wanted;
    const record = selectors.guidedCookingSelector(before);
    // The service also sends null for "no value".
    const said = Object.fromEntries(Object.entries(answer ?? {}).filter(([, value]) => value));
    // It may not know the dish, or not by this name. The app's own cookbook does.
    const known = Object.keys(said).length > 0 ? said : guidedAnswer(wanted);
    return [actions.storeGuidedCooking({ ...record, [applianceType]: { ...record[applianceType], ...known } })];
  },
});
