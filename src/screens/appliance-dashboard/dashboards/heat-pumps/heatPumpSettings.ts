import { Screen } from '@/app/core/Screen';
import { getMappedAttributes } from '@/appliances/state/activeAppliance';
import type { FamilySettings } from '../../settings/model/FamilySettings';
import { isDomesticWaterTank } from '@/appliances/model/isDomesticWaterTank';

const AW: FamilySettings<{ isTank: boolean }> = {
  select: (state) => ({ isTank: isDomesticWaterTank(getMappedAttributes(state) ?? {}) }),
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
