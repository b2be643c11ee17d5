import type { Action } from '@reduxjs/toolkit';
import { distinctUntilChanged, map, mergeMap } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { CoreScreen } from '@/app/core/Screen';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { navigationSlice } from '@/app/frame/navigation/state/navigationSlice';
import { NetworkService } from '@/app/frame/utils/NetworkService';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { ConnectionStatus } from '@/services/model/utilsRecords';
import { utilsSlice } from '@/services/state/utilsSlice';

const { actions, selectors } = utilsSlice;
const { setLive, setKnownAt } = liveSlice.actions;

const JUST_MS = 1000;

/** What the app knows of the phone's network. */
export const connectivityEpics = [
  defineEpic(
    'checkInternetConnectionEpic',
    [actions.startInternetConnectionCheck, actions.stopInternetCheck],
    'latest',
    ({ type }) => {
      // The check has stopped, so its last result must not be kept.
      if (type === actions.stopInternetCheck.type) return [actions.setInternetConnectionStatus(undefined)];
      const status$ = NetworkService.getInstance()
        .getStatus$()
        .pipe(
          // Also tells of the loss of a network that seemed to lead nowhere: a live connection may have proved the contrary.
          distinctUntilChanged(
            (last, now) => last.isConnected === now.isConnected && last.isInternetReachable === now.isInternetReachable,
          ),
          map(({ isInternetReachable }) =>
            actions.setInternetConnectionStatus(
              isInternetReachable ? ConnectionStatus.CONNECTED : ConnectionStatus.DISCONNECTED,
            ),
          ),
        );
      return untilSessionEnds(status$);
    },
  ),

  /**
   * Android takes a network for one without the internet if it blocks Google. A live connection proves the contrary, and
   * so does a list of appliances that has just come, but not a stored one.
   */
  defineEpic<Action>('liveIsOnline', [setLive, setKnownAt], 'latest', (action, state) =>
    !(setKnownAt.match(action) && Date.now() - action.payload > JUST_MS) &&
    selectors.internetStatus(state) === ConnectionStatus.DISCONNECTED &&
    selectors.getDeviceIsConnected(state) &&
    !demoSlice.selectors.getIsDemoMode(state)
      ? [actions.setInternetConnectionStatus(ConnectionStatus.CONNECTED)]
      : [],
  ),

  /**
   * The check is paused while the phone is connected to an appliance's own network. It's resumed at the home, since
   * every way out of that leads there.
   */
  defineEpic('resumeInternetCheck', navigationSlice.actions.setCurrentScreen, 'latest', ({ payload: screen }, state) =>
    screen === CoreScreen.MyAppliances && selectors.internetStatus(state) === undefined
      ? [actions.startInternetConnectionCheck()]
      : [],
  ),

  defineEpic('checkInternet4g', actions.checkInternet4g, 'latest', () =>
    NetworkService.getInstance()
      .getStatus$()
      .pipe(
        mergeMap((state) => {
          logger.log('[Internet status]', state);
          const { type, isConnected } = state;
          return [actions.setInternet4g(type === 'cellular' && isConnected), actions.setDeviceIsConnected(isConnected)];
        }),
      ),
  ),
];
