/*
 * Shows the notification switches of the subject on the dashboard, or an empty page when there is
 * no subject or its type can't receive notifications. The rows come from the settings of the
 * appliance family, which are loaded on demand, while their positions come from
 * `useNoticeSettings`. The switch for operations is different: it has no stored setting and is
 * derived from the popups marked as hidden. A press on a notice runs through `outsideDemo`, and
 * the warnings switch also updates popup marks through `mirror`.
 */
import { shallowEqual } from 'react-redux';
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useLazyEntry } from '@/app/core/useLazyEntry';
import { PermissionGate } from '@/app/frame/permissions/components/PermissionGate';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import { hiddenNotices } from '@/notifications/model/hiddenNotices';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { pushToken } from '@/platform/push-token/pushToken';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getDashboardSubject, type DashboardSubject } from '../../frame/state/dashboardSubject';
import { toldOf } from '../components/toldOf';
import { canReceiveNotifications } from '../model/generalRows';
import { settingsOfFamilies } from '../model/settingsOfFamilies';
import { warnings, type NoticeSetting } from './model/noticeSettings';
import { EnumNotificationSettings, mirrorIntoPopups, operationPopupsOf } from './model/popupMarks';
import { useNoticeSettings } from './useNoticeSettings';

const { actions, selectors } = popupsSlice;
const { getApplianceConfigurations } = configSlice.selectors;

function Switches({ id, menuType, kind }: DashboardSubject) {
  // A widget gets neither the warnings row nor the subtitle about it, only the notices its family
  // offers.
  const isAppliance = kind !== 'widget';
  const dispatch = useAppDispatch();
  const appliance = useApplianceRecord();
  const family = useLazyEntry(settingsOfFamilies, menuType);
  const { stored, switchOf, flip, status, onRetry } = useNoticeSettings(id, appliance?.unitName);
  const outsideDemo = useOutsideDemo();
  // One marked popup is enough to show this switch as off. For a type with two such popups of
  // which one is marked, a press therefore shows both again, and the next press hides both.
  const areOperationsOn = useAppSelector(
    (state) => !operationPopupsOf(menuType).some((popup) => selectors.getPopup(state, popup)),
  );

  // A missing configuration, type or section counts as false, so notices that need a place stay in
  // the list until the section is found.
  const hasNoReminders = useAppSelector(
    (state) => !!getApplianceConfigurations(state)?.[menuType]?.sections?.gps_end_of_cycle_notification,
  );
  // The list is empty while the family is still loading. Only notices with `needsPlace` can be
  // dropped here.
  const offered = (family.value?.notices ?? []).filter(({ needsPlace }) => !(needsPlace && hasNoReminders));

  const hidden = useAppSelector(selectors.allPopups);
  // Everything passed on is from the current render, so it describes the switches before the
  // press, as `mirrorIntoPopups` expects. `stored` and `areWarningsOn` can differ: with nothing
  // stored, the first has no `warnings` while the second is true. Hidden notices are narrowed to
  // this appliance's address, or turning its warnings on would bring back those of other
  // appliances too.
  const mirror = (notices: EnumNotificationSettings) =>
    mirrorIntoPopups(notices, {
      applianceTypeName: menuType,
      areOperationsOn,
      notificationsSettings: stored,
      areWarningsOn: switchOf(warnings).isOn,
      hiddenNotices: hiddenNotices(hidden)
        .filter(({ macAddress }) => macAddress === id)
        .map(({ name }) => name),
      disableRemind: (popup) => dispatch(actions.hidePopup(popup)),
      enableRemind: (popup) => dispatch(actions.showPopup(popup)),
    });

  // Builds one row from a setting. The row can be pressed if it's on, needs no place, or the
  // appliance has coordinates, so a notice that lost its place can still be turned off but not on
  // again.
  function rowOf(setting: NoticeSetting) {
    const { isOn, state } = switchOf(setting);
    const press = () => {
      // `warnings` is compared by identity, so the row must be built from the shared constant and
      // not from a copy.
      if (setting === warnings) mirror(EnumNotificationSettings.WARNING);
      flip(setting);
    };
    return (
      <Item.Semantic
        key={setting.name}
        {...toldOf(setting)}
        interactionType="toggle"
        isSelected={isOn}
        state={state}
        isEnabledByChildren={isOn || !setting.needsPlace || !!appliance?.coords}
        disabledReason={translate('APPLIANCE_SETTINGS.NOTICES.NO_PLACE')}
        onPress={() => outsideDemo(press)}
        testID={`notice-${setting.name}`}
      />
    );
  }

  const onlyOpen = translate('APPLIANCE_SETTINGS.NOTICES.ONLY_OPEN');
  // Either reason is enough: the session says that push is lacking, or the platform can't have a
  // token at all.
  const lacksPush = useAppSelector(sessionSlice.selectors.lacksPush) || !pushToken.isPossible;
  const lines = [isAppliance && translate('APPLIANCE_SETTINGS.NOTICES.SUBTITLE'), lacksPush && onlyOpen];
  // The family's loading or failure takes precedence over the status of the stored settings, and
  // `onRetry` follows the same choice, so a retry repeats the request whose failure is shown.
  return (
    <PageFrame
      subtitle={lines.filter(Boolean).join(' ')}
      status={family.status === 'loading' || family.status === 'failed' ? family.status : status}
      onRetry={family.status === 'failed' ? family.retry : onRetry}
    >
      <Box gap={16}>
        {pushToken.isPossible && (
          <PermissionGate permission="notifications" reason={onlyOpen}>
            {null}
          </PermissionGate>
        )}
        <List.Item>{[...(isAppliance ? [warnings] : []), ...offered].map(rowOf)}</List.Item>
        {family.value?.hasOperationQuestions && (
          <List.Item>
            <Item.Semantic
              title={translate('APPLIANCE_SETTINGS.NOTICES.OPERATIONS')}
              description={translate('APPLIANCE_SETTINGS.NOTICES.OPERATIONS_DESCRIPTION')}
              interactionType="toggle"
              isSelected={areOperationsOn}
              onPress={() => mirror(EnumNotificationSettings.APPLIANCE_OPERATIONS)}
              testID="notice-operations"
            />
          </List.Item>
        )}
      </Box>
    </PageFrame>
  );
}

export function ApplianceNotificationSettingsScreen() {
  // The shallow comparison avoids a render when the selector returns a new object with the same
  // fields.
  const subject = useAppSelector(getDashboardSubject, shallowEqual);
  // The key remounts the switches for another subject. Without it, pending wishes held in the
  // state of `useNoticeSettings` would be shown for the wrong appliance.
  if (subject && canReceiveNotifications(subject.menuType)) return <Switches key={subject.id} {...subject} />;
  return (
    <PageFrame
      status="empty"
      emptyState={{ illustrationName: 'NO_NOTIFICATIONS', title: translate('APPLIANCE_SETTINGS.NOTICES.NONE') }}
    />
  );
}
