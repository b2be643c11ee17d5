/*
 * Takes the setup from a start on the dashboard to either the privacy page or a popup. The slice
 * carries the exchange: a `STARTED` status makes `start` dispatch a check that may ask, and a
 * change of the checks makes `answer` read the resulting access. A ref links the two effects, so
 * that checks made for other reasons open nothing. `complete` then ends the request in the store.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { isIos14 } from './isIos14';
import { allowsShopping, PROFILE_HABIT_STATUS, REQUEST } from './model/locationAccess';
import { useForeground } from '@/app/core/useForeground';
import { useProactiveTemperature } from './useProactiveTemperature';

const { actions, selectors } = refrigeratorSlice;
const POPUP = NotificationIds.COOL_ID.REF_PROFILE_HABIT_NOT_ALLOWED_IMMERSIVE;

/**
 * Requests the location permission when the setup is started from the dashboard. Then it opens the next page, or
 * explains why that isn't possible.
 */
export function useShowProfileHabitModal() {
  const dispatch = useAppDispatch();
  const { immersivePopup, isAlreadyPushed } = useNotification();
  const isAvailable = useProactiveTemperature().isProactiveTemperatureAvailable;
  const status = useAppSelector(selectors.canStartProfileHabitFromDashboard);
  const access = useAppSelector(selectors.getLocationAccess);
  const checks = useAppSelector(selectors.getLocationChecks);
  // A ref is enough, as nothing on screen depends on it, and `answer` sees a change without
  // another render.
  const isAnswerAwaited = useRef(false);
  const complete = () => void dispatch(actions.setCanStartProfileHabit(PROFILE_HABIT_STATUS.COMPLETED));

  // This check only refreshes the store and never sets `isAnswerAwaited`, so returning to the app
  // doesn't by itself open a page or popup.
  useForeground(() => dispatch(actions.checkProfileHabitPermission(REQUEST.checkOnly)));

  // Being an effect event, this reads the current availability and status without making them
  // dependencies of the effect.
  const start = useEffectEvent(() => {
    if (!isAvailable || status !== PROFILE_HABIT_STATUS.STARTED) return;
    isAnswerAwaited.current = true;
    dispatch(actions.checkProfileHabitPermission(REQUEST.checkAndAsk));
  });
  const answer = useEffectEvent(() => {
    if (!isAnswerAwaited.current) return;
    // Cleared before anything opens, so one start leads to one result even if more checks follow.
    isAnswerAwaited.current = false;
    // With access, the request is completed right after navigating. Without it, the popup
    // completes it when it is closed or its button is pressed.
    if (allowsShopping(access)) {
      NavigationService.navigate('ProactiveTemperaturePrivacy');
      complete();
    } else if (!isAlreadyPushed(POPUP))
      immersivePopup(POPUP, {
        imageUri: 'GPS_UNAVAILABLE',
        title: translate(
          isIos14()
            ? 'REF.MODAL.PROFILE_HABIT_MODAL_NOT_ALLOWED_TITLE_IOS_14'
            : 'REF.MODAL.PROFILE_HABIT_MODAL_NOT_ALLOWED_TITLE',
        ),
        description: translate('REF.MODAL.PROFILE_HABIT_MODAL_NOT_ALLOWED_DESCRIPTION'),
        primaryButtonText: translate('GLOBALS.GENERAL.GOT_IT'),
        onPressPrimaryButton: complete,
        completeImmersivePopup: complete,
      });
  });
  // The order matters: on mount, an earlier check must not count as the result.
  useEffect(() => answer(), [checks]);
  // This also runs on mount, so a setup that was already `STARTED` by then is picked up.
  useEffect(() => start(), [status]);
}
