/*
 * Holds the text keys and icons of the cards on what appliances do for pets. The washing machine,
 * washer-dryer and dishwasher cards share their texts and differ only in the icon.
 */
import type { IconName } from '@/_shared/kuv-ui/components/visuals/model/IconName';

interface DiscoverCard {
  title: string;
  description: string;
  icon: IconName;
}

const washing = {
  title: 'PET.DASHBOARD.DISCOVER_WASHING_TITLE',
  description: 'PET.DASHBOARD.DISCOVER_WASHING_DESCRIPTION',
} as const;

/** What appliances can do for homes with pets: in general, and for each type with suitable programs. */
export const smartPetData = {
  DISCOVER: {
    title: 'PET.DASHBOARD.DISCOVER_MORE_CARD_TITLE',
    description: 'PET.DASHBOARD.DISCOVER_MORE_CARD_DESCRIPTION',
    icon: 'mixedAppliances',
  },
  WM: { ...washing, icon: 'appliances-washing-machine' },
  WD: { ...washing, icon: 'appliances-washer-dryer' },
  TD: {
    title: 'PET.DASHBOARD.DISCOVER_DRYING_TITLE',
    description: 'PET.DASHBOARD.DISCOVER_DRYING_DESCRIPTION',
    icon: 'tdEnroll',
  },
  DW: { ...washing, icon: 'appliances-dishwasher' },
} satisfies Record<string, DiscoverCard>;

/**
 * Each entry is also a key of `smartPetData`, so it can pick its card directly. DISCOVER is
 * absent, as it belongs to no appliance.
 */
export const compatibleApplianceTypes = ['WM', 'WD', 'DW', 'TD'] as const;
