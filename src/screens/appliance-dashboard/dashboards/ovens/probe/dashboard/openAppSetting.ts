import { systemSettings } from '@/platform/settings/systemSettings';

export const canOpenAppSetting = systemSettings.canOpen;

/** Opens the phone's Bluetooth settings. Errors are passed to the caller. */
export const openAppSetting = () => systemSettings.open('bluetooth');
