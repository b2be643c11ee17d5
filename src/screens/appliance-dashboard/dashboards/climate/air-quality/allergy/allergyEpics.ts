/*
 * Connects the allergy profile in the store with the configuration service. One epic reads the
 * profile; the other saves it, opens the success page and then triggers the first, so the store
 * ends up with what the service holds.
 */
import { map } from 'rxjs';
import { NavigationService } from '@/app/core/NavigationService';
import { requestEpic } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { httpClients } from '@/services/httpClients';

const { actions } = configSlice;
const { configMicroservice: client } = httpClients;

const openPage = () => NavigationService.getNavigation()?.getCurrentRoute()?.key;

export const allergyEpics = [
  requestEpic('retrieveAllergicProfileEpic', {
    on: actions.retrieveAllergicProfile,
    call: () => client.retrieveAllergicProfile(),
    // An empty response is stored as an empty profile.
    store: ({ payload }) => actions.storeAllergicProfile(payload ?? {}),
    loader: actions.setAllergicProfileLoader,
    failureText: 'error in retrieveAllergicProfile',
    onFailure: () => [actions.setAllergicProfileUnread(true)],
  }),

  requestEpic('setAllergicProfileEpic', {
    on: actions.setAllergicProfile,
    call({ allergicProfile }) {
      // Read before the request starts, to be compared with the page that is open when the
      // response arrives.
      const page = openPage();
      // Replaces the response's data with the page key, which is how `store` receives it.
      return client.setAllergicProfile(allergicProfile).pipe(map(({ status }) => ({ status, data: page })));
    },
    // The appliance named in the action comes first; without one, the currently active appliance
    // is used.
    store: (page, { completion, isFromOption, activeApplianceId }, state) => {
      // The person may have left the page while the request was running.
      if (page === openPage())
        NavigationService.navigate('AllergicSuccess', {
          completion,
          isFromOption,
          activeApplianceId: activeApplianceId || appliancesSlice.selectors.getActiveApplianceId(state),
        });
      return actions.retrieveAllergicProfile();
    },
    loader: actions.setAllergicProfileLoader,
    failureText: 'error in setAllergicProfileEpic',
    // After a failed save, the profile is read again too.
    rereads: () => actions.retrieveAllergicProfile(),
  }),
];
