/*
 * Adds a link to the operating details to a heat pump's settings, unless it only heats water.
 */
import { Screen } from '@/app/core/Screen';
import type { FamilySettings } from '../../settings/model/FamilySettings';
import { getConfiguration } from './state/getConfiguration';

const AW: FamilySettings<{ isTank: boolean }> = {
  select: (state) => ({ isTank: getConfiguration(state).isTank }),
  // For a tank the list holds `false` rather than being empty.
  rows: ({ isTank }) => [
    !isTank && {
      kind: 'link',
      title: 'ATW.OPERATING_DETAIL.TITLE',
      description: 'ATW.OPERATING_DETAIL.DESCRIPTION',
      route: Screen.OperatingDetails,
    },
  ],
};

export const settings = { AW };
