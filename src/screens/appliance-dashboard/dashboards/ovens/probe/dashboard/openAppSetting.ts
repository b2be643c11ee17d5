import { systemSettings } from '@/platform/settings/systemSettings';

export const canOpenAppSetting = systemSettings.canOpen;

/** The phone's Bluetooth settings. A refusal reaches the caller. */
export const openAppSetting = () => systemSettings.open('bluetooth');
