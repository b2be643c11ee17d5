/** The state of a change that isn't confirmed: it's being sent, or the appliance didn't accept it. */
export type SettingState = 'waiting' | 'failed';
