/*
 * Saves an appliance's day of purchase in the cloud, then brings the appliances in the store up to
 * date and has the enrollment synchronise the same appliance.
 */
import { requestEpic } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { enrollmentActions } from '@/screens/enrollment/state/enrollmentSlice';
import { httpClients } from '@/services/httpClients';
import { receiptsSlice } from './state/receiptsSlice';

export const purchaseDateEpic = requestEpic('savePurchaseDate', {
  on: receiptsSlice.actions.savePurchaseDate,
  order: 'inTurn',
  call: ({ macAddress, ...payload }) =>
    httpClients.appliancesMicroService.updateApplianceParameters({ macAddress, payload }),
  // The values come from the request, not from the answer. Without extra years, or with 0, the
  // stored warranty isn't touched.
  store: (_, saved) => [
    appliancesSlice.actions.updateAppliancePurchaseDate(saved),
    ...(saved.extendedWarranty ? [appliancesSlice.actions.updateAppliance(saved)] : []),
    enrollmentActions.synchAppliance({ macAddress: saved.macAddress }),
  ],
});
