import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { numberText } from '@/app/core/units';
import type { Appliance } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { says, fault, hasError, reported, type Activity } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { RuleLine } from '@/screens/home/cards/RuleLine';
import { getIHcommandRunning, isHobCooking } from '../hobs/model/getIHcommandRunning';
import { getTolviSyncNameByBrand } from './model/getTolviSyncNameByBrand';
import { hoodSlice } from './state/hoodSlice';

const { getAppliances } = appliancesSlice.selectors;

/** Its level, or that it follows the hob. */
export function ActivityInfoHO(card: CardLineProps) {
  const isSynced = useAppSelector(hoodSlice.selectors.getTolviSyncStatus);
  const isCooking = useAppSelector((state) => isSynced && isHobCooking(Object.values(getAppliances(state))));

  function rule(hood: Appliance, online: boolean): Activity {
    if (!online) return says('MY_APPLIANCES.DASHBOARD.NO_ACTIVITY');
    if (hasError(hood)) return fault();
    if (isSynced && (isCooking || getIHcommandRunning(hood.lastShadow?.parameters))) {
      return { text: getTolviSyncNameByBrand(hood.brand), detail: translate('GLOBALS.GENERAL.ON') };
    }
    const level = `${translate('HO.DASHBOARD.LEVEL')} ${numberText(reported(hood, 'windSpeed'))}`;
    return says('HO.DASHBOARD.AIR_EXTRACTION_TITLE', level);
  }
  return <RuleLine {...card} rule={rule} />;
}
