/*
 * Lets a page change the functions kept in an oven. `add` passes the check for demo mode, a check
 * for free space and a confirmation before it reaches `edit`, which submits the change at once.
 * `useChange` tracks the one change under way, and its state is handed on to the page. If that
 * change fails, an effect tells the person where needed and clears the failure from the store.
 */
import { useEffect, useEffectEvent } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import { showDashboardWith } from '@/app/frame/navigation/showDashboard';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { usePageNotification } from '@/notifications/usePageNotification';
import { editOvenFunctions } from '../../ovens/editOvenFunctions';
import type { JollyEdit } from '../../ovens/model/jollyFunctions';
import { getIsJollyPackageFull, getJollySlots } from '../../ovens/state/ovenFacts';
import { ovenFeaturesSlice } from '../../ovens/state/ovenFeaturesSlice';

const { actions, selectors } = ovenFeaturesSlice;
/**
 * Identifies the confirmation popup, so that `add` can tell whether it's already there.
 */
const { START_PROGRAM } = NotificationIds.COOK_ID;

/** Stores a recipe in the active oven, or deletes one from it. Opens the dashboard after the cloud has confirmed it. */
export function useOvenFunctions() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const notifications = usePageNotification();
  const outsideDemo = useOutsideDemo();
  // Serves as the count in the message about a full oven and, if above zero, as `hasSlots`.
  const slots = useAppSelector(getJollySlots);
  const isFull = useAppSelector(getIsJollyPackageFull);
  const change = useAppSelector(selectors.getJollyChange);
  const probes = {
    idAvailableProbe1: useParameter('idAvailableProbe1'),
    idAvailableProbe2: useParameter('idAvailableProbe2'),
  };
  // Only one at a time: each sends the whole package, and a second one would lack the first one's addition.
  const { submit, ...saving } = useChange({ record: 'oven functions', isOnlyShownInDemo: true });

  const tellFull = () =>
    notifications.immersivePopup('', {
      title: translate('OWN_RECIPES.OVEN_FULL'),
      description: translate('OWN_RECIPES.OVEN_FULL_DESCRIPTION', { count: slots }),
      primaryButtonText: translate('GLOBALS.GENERAL.GOT_IT'),
      noSecondaryButton: true,
    });
  // As an effect event it reads the latest `change` and `slots` without making the effect depend
  // on them. Clearing `change` therefore doesn't run the effect again.
  const tellFailure = useEffectEvent(() => {
    // Only a full oven gets a popup from here. For other failures the page has `hasFailed` from
    // the returned state.
    if (change === 'full') tellFull();
    // This page shows the error, so the dashboard shouldn't show it again.
    dispatch(actions.setJollyChange(undefined));
  });
  // Runs when the flag changes, so a second failure is handled only if the flag was reset in
  // between.
  useEffect(() => {
    if (saving.hasFailed) tellFailure();
  }, [saving.hasFailed]);

  function edit(wanted: JollyEdit) {
    // The callback opens the dashboard and tells it whether a function is being saved: an edit
    // with a `keep` key gives true, one without it false.
    const isSent = submit(editOvenFunctions(macAddress, wanted), () =>
      showDashboardWith({ params: { savingJollyFunction: 'keep' in wanted } }),
    );
    // `submit` returned a falsy value, so this edit wasn't taken on, and the person has to try
    // again.
    if (!isSent) notifications.toastMessageV2('', { text: translate('OWN_RECIPES.OVEN_BUSY') });
  }

  /** Asks for confirmation first. */
  function add(wanted: JollyEdit) {
    // Checked before the popup, so that nobody confirms something that can't be stored. The oven
    // may still turn out to be full afterwards, which `tellFailure` handles.
    if (isFull) return tellFull();
    // A second press while the confirmation is waiting does nothing, so popups don't pile up.
    if (notifications.isAlreadyPushed(START_PROGRAM)) return;
    notifications.immersivePopup(START_PROGRAM, {
      title: translate('OV.JOLLY_FUNCTION_POPUP.TITLE'),
      description: translate('OV.JOLLY_FUNCTION_POPUP.SUBTITLE'),
      primaryButtonText: translate('GLOBALS.GENERAL.CONFIRM'),
      secondaryButtonText: translate('GLOBALS.GENERAL.CANCEL'),
      isCloseButtonVisible: true,
      onPressPrimaryButton: () => edit(wanted),
    });
  }

  // The returned `add` goes through `outsideDemo` first; `edit` is returned without that step and
  // without a confirmation.
  return { ...saving, hasSlots: slots > 0, probes, add: (wanted: JollyEdit) => outsideDemo(() => add(wanted)), edit };
}
