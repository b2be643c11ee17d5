/** A type of notification, by its name in the notifications service. */
export interface NoticeSetting {
  name: string;
  /** Text keys. */
  title: string;
  description: string;
  /** It's off until somebody turns it on. */
  isOptIn?: boolean;
  /** Needs the appliance's location. */
  needsPlace?: boolean;
}

export const warnings: NoticeSetting = {
  name: 'warnings',
  title: 'APPLIANCE_SETTINGS.NOTICES.WARNINGS',
  description: 'APPLIANCE_SETTINGS.NOTICES.WARNINGS_DESCRIPTION',
};

export const endOfCycle: NoticeSetting = {
  name: 'endOfCycle',
  title: 'APPLIANCE_SETTINGS.NOTICES.END',
  description: 'APPLIANCE_SETTINGS.NOTICES.END_DESCRIPTION',
};
