/*
 * Decides when the popups about a small appliance's commands appear. One effect waits until a
 * start, announced by the route parameter `typePopup`, has led to a running appliance or a
 * problem; another reports commands that weren't carried out while the screen is focused. The
 * question before a stop comes through the returned `askToStop` instead. All three go through
 * `show`, which reads the store at that moment. The effect events see the latest props without
 * making the effects run more often.
 */
import { CommonActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { wasNotCarriedOut } from '@/appliances/model/commandProblems';
import { getActiveApplianceCommandProblem } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useNotification } from '@/notifications/useNotification';
import { assetAddress } from '@/programs/start/assetAddress';
import { PopupStatus } from '../model/PopupStatus';
import { commandPopups } from './commandPopups';

const { actions, selectors } = appliancesSlice;

/** Shows a popup with the result of a command: after a start when the appliance is running, and after an error. */
export function useCommandPopups(
  macAddress: string,
  applianceType: string,
  isAtWork: boolean,
  onStop: (isLastQuestion?: boolean) => void,
) {
  const store = useStore<AppState>();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const notifications = useNotification();
  const isStartAwaited = useKuvRoute<'ApplianceDashboard'>().params.typePopup === PopupStatus.PLAY;
  const problem = useAppSelector(getActiveApplianceCommandProblem);

  function show(status: PopupStatus) {
    const { id, content } = commandPopups[status];
    // Keeps a second press or a repeated effect from pushing the same popup twice.
    if (notifications.isAlreadyPushed(id)) return;
    const state = store.getState();
    const failed = selectors.getFailedCommandOf(state, macAddress);
    const assetOf = (key: string) => assetAddress(state, key);
    notifications.immersivePopup(id, content({ applianceType, failed, problem, assetOf, onStop }));
  }

  const tellStart = useEffectEvent(() => {
    // Clearing the parameter makes this happen once per start, as `isStartAwaited` then turns
    // false. It is cleared even if no popup follows, because of a problem or because the last
    // command was already a stop.
    navigation.dispatch(CommonActions.setParams({ typePopup: undefined }));
    const isStopped = selectors.getLastRunCommandOf(store.getState(), macAddress)?.commandName === 'stopProgram';
    if (!problem && !isStopped) show(PopupStatus.PLAY);
  });
  // It would wait behind the question whether to stop it, and come after a "yes".
  const isAsked = notifications.isAlreadyPushed(commandPopups[PopupStatus.STOP].id);
  // While the stop question is open, a running appliance isn't announced. If the question is
  // closed and the program still runs, `isAsked` turns false and the effect runs again. A problem
  // ends the waiting even during the question.
  useEffect(() => {
    if (isStartAwaited && ((isAtWork && !isAsked) || problem)) tellStart();
  }, [isStartAwaited, isAtWork, isAsked, problem]);

  // `show` must come first: it reads the failed command from the store, and the dispatch after it
  // may change what is stored about the failure.
  const tellRefusal = useEffectEvent(() => {
    show(PopupStatus.ERROR);
    dispatch(actions.storeApplianceTimeoutError({ macAddress }));
  });
  useEffect(() => {
    // After all other problems the dashboard has a note with a button for trying again.
    if (isFocused && problem && wasNotCarriedOut(problem)) tellRefusal();
  }, [isFocused, problem]);

  return { askToStop: () => show(PopupStatus.STOP) };
}
