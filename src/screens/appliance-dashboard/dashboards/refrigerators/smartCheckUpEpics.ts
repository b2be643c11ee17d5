/*
 * Records a smart check-up: sends the current time to the cloud, then stores the same time
 * locally.
 */
import { map } from 'rxjs';
import { requestEpic } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { refrigeratorSlice } from './state/refrigeratorSlice';
import { httpClients } from '@/services/httpClients';

const { startSmartCheckUp, setSmartCheckUpLoader } = refrigeratorSlice.actions;

export const smartCheckUpEpics = [
  // The cloud only stores the time of the check-up. The result is calculated here from the appliance's status.
  requestEpic('startSmartCheckUp', {
    on: startSmartCheckUp,
    call(_, state) {
      const macAddress = appliancesSlice.selectors.getActiveApplianceId(state);
      // Without an active appliance there is nothing to update, so no request is made.
      if (!macAddress) return undefined;
      const payload = { lastCheckUp: new Date().toISOString() };
      // The stored data is what was sent, not what came back; the answer's payload merely serves
      // as confirmation. If it is missing, `data` is falsy and `store` throws, so no unconfirmed
      // time reaches the state.
      return httpClients.appliancesMicroService
        .updateApplianceParameters({ macAddress, payload })
        .pipe(map((answer) => ({ ...answer, data: answer.data?.payload && { macAddress, ...payload } })));
    },
    store(noted) {
      if (!noted) throw new Error('error in update applianceParameters');
      return appliancesSlice.actions.storeLastSmartCheckUp(noted);
    },
    loader: (isLoading) => setSmartCheckUpLoader(isLoading),
    failureText: 'error in start-smart-check-up.epic',
  }),
];
