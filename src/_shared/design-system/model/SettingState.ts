/** What has become of a change that isn't confirmed: it's on its way, or the appliance didn't take it. */
export type SettingState = 'waiting' | 'failed';
