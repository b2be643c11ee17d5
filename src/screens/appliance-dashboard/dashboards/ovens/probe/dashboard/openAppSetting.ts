import { systemSettings } from '@/platform/settings/systemSettings';

/** Opens the phone's Bluetooth settings. Errors are passed to the caller. */
export const openAppSetting = () => systemSettings.open('bluetooth');
