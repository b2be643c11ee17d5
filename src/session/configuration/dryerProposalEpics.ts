/*
 * Keeps two counts of wash cycles, in total and in bad weather, and handles the purchase link and
 * the feedback of the dryer offer. The account holds the counts and the config state a copy: one
 * epic loads them, another raises them by reading the account, writing the sum back and then
 * updating the state. In demo mode the counts change in the state alone and no purchase link is
 * requested.
 */
import { mergeMap, switchMap } from 'rxjs';
import { authSlice } from '@/account/state/authSlice';
import { defineEpic } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { httpClients } from '@/services/httpClients';
import { utilsSlice } from '@/services/state/utilsSlice';
import { configEpic } from './configEpic';
import { currentLanguage } from './currentLanguage';
import { getPurchaseLink } from '@/services/configuration/model/readEntries';
import { configSlice } from '@/services/configuration/state/configSlice';

const { actions, selectors } = configSlice;
const { authMicroservice, blogMicroservice, userMicroservice } = httpClients;
const { getIsDemoMode } = demoSlice.selectors;

interface Cycles {
  allCycles?: number;
  badWeatherCycles?: number;
}

/**
 * An account without tdCrossSell gives an empty object, which the functions below read as zero for
 * both counts. The cast checks nothing at run time.
 */
const cyclesOf = (userInfo: Record<string, unknown>) => (userInfo.tdCrossSell ?? {}) as Cycles;

/**
 * Both counts are written together, so one that is missing from the account is set to 0 in the
 * state instead of keeping its former value.
 */
const storeCycles = ({ allCycles = 0, badWeatherCycles = 0 }: Cycles) => [
  actions.setTDAllCycles(allCycles),
  actions.setTDBadWeatherCycles(badWeatherCycles),
];

/**
 * A wash in bad weather raises both counts, another one only the total: 4 and 1 become 5 and 2, or
 * 5 and 1. Missing counts start at 0. The result is a new object, so the one held in the state
 * isn't changed.
 */
const oneMore = ({ allCycles = 0, badWeatherCycles = 0 }: Cycles, isBadWeather: boolean) => ({
  allCycles: allCycles + 1,
  badWeatherCycles: badWeatherCycles + (isBadWeather ? 1 : 0),
});

/** Offers a dryer to people who wash a lot, and often when it rains. */
export const dryerProposalEpics = [
  configEpic('retrieveTDCrossSellEpic', {
    on: actions.retrieveTDCrossSell,
    call: () => authMicroservice.getUserInfo(),
    store: ({ payload }) => storeCycles(cyclesOf(payload)),
  }),

  /** The counts are stored in the account, since the person may use several phones. */
  defineEpic(
    'incrementBadWeatherCycles',
    actions.incrementBadWeatherCycles,
    'inTurn',
    ({ payload: isBadWeather }, state) => {
      if (getIsDemoMode(state)) return storeCycles(oneMore(selectors.getTDCrossSell(state), isBadWeather));
      // The sum is based on the account's present counts, not on the state, which may lack washes
      // counted on another phone. Since this reads and then writes, two increments that overlapped
      // could both start from the same number and lose one; hence the order 'inTurn'.
      const counted = authMicroservice.getUserInfo().pipe(
        switchMap(({ data }) => {
          // The same object is sent and then stored, so state and account agree. If the update
          // fails, nothing is stored and the state keeps its former counts.
          const tdCrossSell = oneMore(cyclesOf(data.payload), isBadWeather);
          // The answer needn't repeat them.
          return authMicroservice.updateUserInfo({ tdCrossSell }).pipe(mergeMap(() => storeCycles(tdCrossSell)));
        }),
      );
      return untilSessionEnds(counted);
    },
    { failureText: 'error in incrementBadWeatherCycles' },
  ),

  configEpic('retrieveTDPurchaseProposalLiferayEpic', {
    on: actions.retrieveTDPurchaseProposalLiferay,
    call: ({ brand }, state) =>
      getIsDemoMode(state) ? undefined : blogMicroservice.retrieveTDPurchaseProposalDetail(brand),
    store: ({ items }) => actions.setTDPurchaseLink(getPurchaseLink(items)),
  }),

  configEpic('sendPurchaseProposalFeedbackEpic', {
    on: actions.sendTDPurchaseProposalFeedback,
    call: (_, state) => {
      const appliance = appliancesSlice.selectors.getActiveAppliance(state);
      // The feedback describes the active appliance, so without one there is nothing to send.
      if (!appliance) throw new Error('No appliance is open');
      return userMicroservice.sendPurchaseProposalFeedback({
        applianceType: appliance.applianceTypeName,
        applianceModelCode: appliance.modelName,
        salesforceId: authSlice.selectors.userInfoData(state)?.sfPersonAccountId,
        macAddress: appliance.macAddress,
        series: appliance.series,
        brand: appliance.brand,
        appLanguage: currentLanguage(),
        feedbackType: 'TDCrossSell',
        userCountry: utilsSlice.selectors.getJWTCountry(state),
        userFeedback: 'accept',
      });
    },
  }),
];
