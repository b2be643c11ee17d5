/*
 * Shows the do-not-disturb switch and a row that leads to all notifications, with the number of
 * unread ones. The switch gets its value from the config state through useSavedFlag, which shows a
 * tap at once and goes back if the store doesn't follow. Opening the screen requests the stored
 * setting anew, and being offline disables the switch.
 */
import { useEffect } from 'react';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { Box } from '@/_shared/design-system/components/Box';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { Item } from '@/_shared/design-system/components/items/Item';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Notice } from '@/account/components/Notice';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes, MixpanelNotificationStatuses } from '@/app/frame/analytics/model/vocabulary';
import { rowTo } from '@/app/frame/navigation/rowTo';
import { countUnread } from '@/notifications/state/unreadAppliances';
import { configSlice } from '@/services/configuration/state/configSlice';
import { useSavedFlag } from './useSavedFlag';

const { actions, selectors } = configSlice;

/** Whether the appliances may send notifications, and the way to those that have come. */
export function NotificatinsSettingsScreen() {
  const dispatch = useAppDispatch();
  const isOffline = useIsOffline();
  const unread = useAppSelector(countUnread);
  // Whatever isn't exactly true, such as a value that hasn't been loaded yet, counts as off.
  const saved = useAppSelector((state) => selectors.getUserDnd(state) === true);
  // This callback runs on each change, after the hook has set its own value. Eight seconds after
  // the last change of that value the hook compares it with `saved`: if they differ, the switch
  // returns to `saved` and hasFailed becomes true.
  const { value, change, hasFailed } = useSavedFlag(saved, (userDnd) => {
    mixpanelCtaInteraction({
      ctaType: MixpanelCtaTypes.GENERAL_NOTIFICATION,
      notificationStatus: MixpanelNotificationStatuses[userDnd ? 'ON' : 'OFF'],
    });
    // The hook learns of success through `saved` alone, so the result of this dispatch isn't
    // awaited.
    dispatch(actions.updateUserInfo({ userDnd }));
  });

  // The setting may have been changed on another phone.
  useEffect(() => void dispatch(actions.retrieveUserInfo()), [dispatch]);

  // Offline, the warning replaces the failure notice, so the two aren't shown together.
  return (
    <PageFrame title={translate('GENERAL_SETTINGS.NOTIFICATIONS')}>
      {isOffline && <Notice kind="warning" text={translate('GENERAL_SETTINGS.OFFLINE')} />}
      {hasFailed && !isOffline && <Notice text={translate('DS.SETTING.FAILED')} />}
      <Box alignItems="center" paddingVertical={16}>
        <Illustration name="NO_NOTIFICATIONS" size="lg" />
      </Box>
      <Item.Semantic
        {...rowTo('NOTICES.CENTRE.ALL', 'icon.cross.mail', Screen.Notifications)}
        description={translate('NOTICES.CENTRE.ALL_DESCRIPTION')}
        feedback={unread > 0 ? { label: String(unread) } : undefined}
        testID="all-notifications"
      />
      <Item.Semantic
        title={translate('GENERAL_SETTINGS.DND_OPTION.TITLE')}
        description={translate('GENERAL_SETTINGS.DND_OPTION.DESCRITION')}
        leadingIcon={{ iconMonochromeName: 'icon.cross.notifications' }}
        interactionType="toggle"
        isSelected={value}
        isEnabledByChildren={!isOffline}
        onPress={() => change(!value)}
        testID="do-not-disturb"
      />
    </PageFrame>
  );
}
