/*
 * Gives the translated description for a quick action's drawer. The text key comes from a table by
 * feature, except that guided washing has its own text for dishwashers.
 */
import { translate } from '@/app/core/translate';
import { isDW } from '@/appliances/model/ApplianceType';
import type { SpecialFeaturesType } from './vocabulary';

const descriptions: { readonly [Feature in SpecialFeaturesType]?: string } = {
  INVENTORY: 'QUICK_ACTIONS.SCAN_TO_CARE.INFO_DRAWER_DESCRIPTION',
  STAR_CYCLE: 'QUICK_ACTIONS.STAR_CYCLE.INFO_DRAWER_DESCRIPTION',
  SNAP_WASH: 'QUICK_ACTIONS.SNAP_AND_WASH.INFO_DRAWER_DESCRIPTION',
  GUIDED_WASHING: 'QUICK_ACTIONS.GUIDED_WASH.INFO_DRAWER_DESCRIPTION',
};

export function getQuickActionDrawerDescriptions(feature: SpecialFeaturesType, applianceType: string | undefined) {
  const isForDishes = feature === 'GUIDED_WASHING' && isDW(applianceType);
  const key = isForDishes ? 'WASHING_CMD&CTRL.DASHBOARD_MENU.DROP_GUIDED_WASHING_DESC' : descriptions[feature];
  // The table is partial, so a feature without an entry gives an empty string and `translate`
  // isn't called.
  return key ? translate(key) : '';
}
