/*
 * Restores the home when a session starts. One epic reads the stored order of appliances and
 * widgets and the hidden state of the wine cellar card, and the other fetches the pinned
 * appliances. Both write into `hubsSlice`, and the widget order goes to `widgetsSlice`.
 */
import { concat, defer, mergeMap } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { sessionStarted } from '@/app/core/session';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { requestEpic } from '@/app/frame/requestEpic';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { askFirst } from '@/appliances/firstAnswers';
import { demoSlice } from '@/appliances/state/demoSlice';
import { hubsSlice } from './state/hubsSlice';
import { readArrangement } from './storedArrangement';

const { actions: hubs } = hubsSlice;

/** Order and pins are loaded in parallel with the list of appliances, so that cards don't move after they appear. */
export const startEpics = [
  defineEpic('recallArrangement', sessionStarted, 'latest', (_, state) => {
    // Read once, so that the hub's flag and the stored arrangement belong to the same mode.
    const isDemoMode = demoSlice.selectors.getIsDemoMode(state);
    const recalled = defer(() => readArrangement(isDemoMode)).pipe(
      mergeMap(({ appliancesOrder, widgetsOrder, hiddenVWC }) => [
        hubs.initAppliancesOrder(appliancesOrder),
        hubs.initVWCHiddenOrVisible(hiddenVWC),
        widgetsSlice.actions.initWidgetsOrder(widgetsOrder),
      ]),
    );
    // The mode is set before anything is read: `defer` holds the reading back until `concat` gets
    // to it.
    return concat([hubs.setDemoModeHub(isDemoMode)], untilSessionEnds(recalled));
  }),

  requestEpic('retrievePinnedAppliances', {
    on: sessionStarted,
    call: () => askFirst('retrievePinnedAppliances'),
    store: ({ payload }) => hubs.storePinnedAppliances(payload),
  }),
];
