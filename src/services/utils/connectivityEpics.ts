import { distinctUntilChanged, map, mergeMap } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { NetworkService } from '@/app/frame/utils/NetworkService';
import { ConnectionStatus } from '../model/utilsRecords';
import { utilsSlice } from '../state/utilsSlice';

const { actions } = utilsSlice;

/** What the app knows of the phone's network. */
export const connectivityEpics = [
  defineEpic(
    'checkInternetConnectionEpic',
    [actions.startInternetConnectionCheck, actions.stopInternetCheck],
    'latest',
    ({ type }) => {
      if (type === actions.stopInternetCheck.type) return undefined;
      const status$ = NetworkService.getInstance()
        .getStatus$()
        .pipe(
          map(({ isInternetReachable }) =>
            isInternetReachable ? ConnectionStatus.CONNECTED : ConnectionStatus.DISCONNECTED,
          ),
          distinctUntilChanged(),
          map((status) => actions.setInternetConnectionStatus(status)),
        );
      return untilSessionEnds(status$);
    },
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
