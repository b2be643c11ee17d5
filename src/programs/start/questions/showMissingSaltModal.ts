/*
 * Reminds of missing salt and then hands back the very start it was given, whatever the person
 * pressed. The popup appears if the appliance lacks salt and the setting missingSalt isn't
 * switched off. Title, description and picture depend on whether there is a salt sensor, and a
 * ticked checkbox switches the setting off for this appliance as the popup is left.
 */
import { translate } from '@/app/core/translate';
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { hasSaltSensor, isSaltMissing } from '@/appliances/model/laundryStatus';
import type { Asking } from '@/appliances/start/askInTurn';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { noticePicture } from '@/notifications/model/noticePicture';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { notificationsSlice, setNotificationSetting } from '@/notifications/state/notificationsSlice';
import { configSlice } from '@/services/configuration/state/configSlice';

/**
 * Only a reminder: closing it doesn't cancel the start. "Don't show this again" changes this dishwasher's notification
 * setting, where the person can enable it again.
 */
export async function showMissingSaltModal<Start>(start: Start, { macAddress, getState, dispatch, popup }: Asking) {
  const state = getState();
  const appliance = appliancesSlice.selectors.getAppliance(state, macAddress);
  // A setting that was never stored is undefined and counts as wanted; an explicit false is needed
  // to silence the reminder.
  const isWanted = notificationsSlice.selectors.getSettingsOf(state, macAddress)?.missingSalt !== false;
  const hasSensor = hasSaltSensor(appliance);
  if (!isWanted || !isSaltMissing(appliance)) return start;

  const assets = configSlice.selectors.getAssets(state);
  const picture = getAssetByKey('DW.COMMAND_AND_CONTROL.SALT_LEVEL_WARNING', assets)?.assetPath;
  const sensor = hasSensor ? 'WITH' : 'WITHOUT';
  const hideIf = (isTicked?: boolean) =>
    isTicked && dispatch(setNotificationSetting({ data: { missingSalt: false }, applianceId: macAddress }));
  // The primary button passes the tick to its handler, but a press on the backdrop passes nothing,
  // so the checkbox's last state is kept here for that way out.
  let isTicked = false;
  await popup(() => ({
    id: NotificationIds.WASH_ID.PROGRAM_CYCLE_DETAIL_IMMERSIVE_MISSING_SALT,
    notificationTypes: 'immersivePopup',
    props: {
      imageUri: hasSensor ? undefined : (picture ?? noticePicture('notice-salt', assets)),
      title: translate(`WASHING_CMD&CTRL.NOTIFICATIONS_LIST.REFILL_SALT_${sensor}_SENSOR_TITLE`, {
        applianceName: translate('DW.NAME'),
      }),
      description: translate(`WASHING_CMD&CTRL.NOTIFICATIONS_LIST.REFILL_SALT_${sensor}_SENSOR_SUBTITLE`),
      primaryButtonText: translate('GLOBALS.GENERAL.CONTINUE'),
      noSecondaryButton: true,
      hasCheckboxButton: true,
      checkboxButtonAction: (isChecked) => (isTicked = isChecked),
      onPressPrimaryButton: hideIf,
      onBackdropPress: () => hideIf(isTicked),
    },
  }));
  return start;
}
