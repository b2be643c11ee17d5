/*
 * Gives the key `IN` a single settings row, which links to the route `InverterResetCredentials`.
 */
import type { FamilySettings } from '../../settings/model/FamilySettings';

const IN: FamilySettings = {
  rows: () => [
    {
      kind: 'link',
      title: 'IN.SETTINGS.RESET_TITLE',
      description: 'IN.SETTINGS.RESET_DESCRIPTION',
      route: 'InverterResetCredentials',
    },
  ],
};

export const settings = { IN };
