import { useEffect } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { markAsRead } from '@/notifications/manager/confirmNotice';
import { useShownNotice } from '@/notifications/manager/useShownNotice';
import type { Notice } from '@/notifications/model/Notice';
import { NoticeType } from '@/notifications/model/NoticeType';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { findCookNotification } from './findCookNotification';

function AsPopup({ notice }: { notice: Notice }) {
  useShownNotice(notice, findCookNotification);
  return null;
}

/** The seasonal recipes are announced on their own page instead of a popup. */
function AsSeasonalPage({ notice }: { notice: Notice }) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    NavigationService.navigate('NewSeasonalRecipes', { applianceId: notice.macAddress });
    dispatch(markAsRead(notice));
    dispatch(notificationsSlice.actions.clearActiveNotification());
  }, [dispatch, notice]);
  return null;
}

export const CookNotice = ({ notice }: { notice: Notice }) =>
  notice.type === NoticeType.NEW_SEASONAL_RECIPES ? <AsSeasonalPage notice={notice} /> : <AsPopup notice={notice} />;
