import { defer } from 'rxjs';
import { systemSettings } from '@/platform/settings/systemSettings';

/** Android's settings screens. The streams open theirs whenever they are subscribed. */
export const AndroidSettingsUtils = {
  openSetting: systemSettings.open,
  bluetoothSettings: () => systemSettings.open('bluetooth'),
  locationSourceSettings$: defer(() => systemSettings.open('location')),
  wifiSettings$: defer(() => systemSettings.open('wifi')),
};
