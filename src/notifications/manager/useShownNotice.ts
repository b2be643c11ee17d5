import { createElement, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import type { ParamsOf, RouteName } from '@/app/core/Routes';
import type { AppThunk } from '@/app/core/storeHandle';
import type { Appliance } from '@/appliances/model/Appliance';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { masksOf } from '@/appliances/model/getErrorCodes';
import { hasFlag, LaundryFlag } from '@/appliances/model/laundryStatus';
import { errorCodesInSight, unitInSight } from '@/appliances/model/laundryUnits';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { NoticeSince } from '../components/NoticeSince';
import type { Notice } from '../model/Notice';
import { isBar, type NotificationRequest } from '../model/NotificationRequest';
import { NoticeType } from '../model/NoticeType';
import { noticeVariables } from '../model/noticeVariables';
import type { NoticeFinder } from '../noticeFinders';
import { isHidden } from '../state/isHidden';
import { notificationsSlice } from '../state/notificationsSlice';
import { useNotification } from '../useNotification';
import { findCoreNotification } from './findCoreNotification';

/** These pages show the faults of the open appliance themselves. */
const faultPages: ReadonlySet<string | undefined> = new Set<RouteName>([
  'ApplianceDashboard',
  'ApplianceErrorList',
  'ApplianceMultiError',
]);

function showsFaults(reported: readonly string[]) {
  const page = NavigationService.getCurrentRouteName();
  if (page !== 'ApplianceHelp') return faultPages.has(page);
  // Without a fault's code it's the guide to a cleaning.
  const params: ParamsOf<'ApplianceHelp'> = NavigationService.getNavigation()?.getCurrentRoute()?.params ?? {};
  const codes = [params.errorCodesHex ?? params.errorCode ?? []].flat();
  // It keeps to the faults that it was opened for. A reported code may stand for several of them.
  const isShown = (code: string) => codes.includes(code);
  return codes.length > 0 && reported.every((code) => isShown(code) || masksOf(code).every(isShown));
}

/** A notice may not say which unit of a laundry centre it's about. If both have a fault, it may be either. */
const faultyUnits = (appliance: Appliance | undefined) =>
  (['WM', 'TD'] as const)
    .filter((unitName) => {
      const unit = appliance && { ...appliance, unitName };
      return errorCodesInSight(unit).length > 0 || hasFlag(unit, LaundryFlag.WATER_TANK_FULL);
    })
    .join();

/** What was shown of each notice: effects may run again, and the component may be mounted again. */
const shown = new WeakMap<Notice, NotificationRequest | undefined>();

export const requestFor =
  (notice: Notice, findInFamily?: NoticeFinder): AppThunk<NotificationRequest | undefined> =>
  (dispatch, getState) => {
    const state = getState();
    if (isHidden(state, notice)) return undefined;
    const appliance = appliancesSlice.selectors.getAppliance(state, notice.macAddress ?? '');
    const unit = unitInSight(appliance);
    const isOpen =
      notice.macAddress === appliancesSlice.selectors.getActiveApplianceId(state) &&
      (!unit || (notice.unit || faultyUnits(appliance)) === unit);
    const isFault = notice.type === NoticeType.ERROR || (notice.type === NoticeType.WATER_TANK_FULL && !notice.unit);
    if (isFault && isOpen && showsFaults(errorCodesInSight(appliance))) return undefined;
    const { applianceName } = noticeVariables(notice, getApplianceLabel(appliance));
    const assets = configSlice.selectors.getAssets(state);
    const given = { activeNotification: notice, appliance, applianceName, assets, state, dispatch };
    const request = (notice.uiType && findInFamily?.(given)) ?? findCoreNotification(given);
    if (request?.notificationTypes !== 'immersivePopup') return request;
    return { ...request, props: { ...request.props, since: createElement(NoticeSince, { notice }) } };
  };

/**
 * Shows the current notice in the way that its family defines, else in the default way, and removes it when the popup
 * closes. One that is outdated closes by itself, or isn't shown at all; it stays in the list of notices.
 */
export function useShownNotice(notice: Notice, findInFamily?: NoticeFinder, isOutdated = false) {
  const { send, show, currentNotification: current, hideNotification } = useNotification();
  const dispatch = useAppDispatch();
  const wasAnswered = useAppSelector((state) => notificationsSlice.selectors.wasAnswered(state, notice));

  useEffect(() => {
    if ((wasAnswered || isOutdated) && current && 'props' in current && current.props === shown.get(notice)?.props)
      hideNotification(current.uuid);
  }, [wasAnswered, isOutdated, current, notice, hideNotification]);

  useEffect(() => {
    if (shown.has(notice)) return;
    shown.set(notice, undefined);
    const tell = async () => {
      const request = isOutdated ? undefined : dispatch(requestFor(notice, findInFamily));
      shown.set(notice, request);
      if (request && isBar(request.notificationTypes)) send(request);
      else if (request) await show(request);
    };
    void tell()
      .catch((error: unknown) => logger.warn('[notice] could not be shown', error))
      .finally(() => dispatch(notificationsSlice.actions.clearActiveNotification()));
  }, [notice, findInFamily, isOutdated, send, show, dispatch]);
}
