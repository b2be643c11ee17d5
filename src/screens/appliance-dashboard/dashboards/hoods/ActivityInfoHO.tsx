/*
 * Gives the hood's home card its activity line. The rule checks the cases in order: offline,
 * controlled by the hob, not extracting, and finally the current level. The sync state comes from
 * the hood slice, which is filled on request by the effect below.
 */
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import type { Appliance } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { says, type Activity } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { RuleLine } from '@/screens/home/cards/RuleLine';
import { getIHcommandRunning, isHobCooking } from '../hobs/model/getIHcommandRunning';
import { getTolviSyncNameByBrand } from './model/getTolviSyncNameByBrand';
import { levelText } from './model/levelText';
import { speedOf } from './model/speedOf';
import { hoodSlice } from './state/hoodSlice';

const { getAppliances } = appliancesSlice.selectors;
const { getKnownHood, getTolviSyncActivation, getTolviSyncStatus } = hoodSlice.selectors;

/** Its level, or that it's controlled by the hob. */
export function ActivityInfoHO(card: CardLineProps) {
  const { macAddress } = card;
  const dispatch = useAppDispatch();
  const knownHood = useAppSelector(getKnownHood);
  // The slice holds the sync data of one hood at a time, so it counts for this card only if that
  // hood is the known one.
  const isSynced =
    useAppSelector((state) => getTolviSyncStatus(state) && getTolviSyncActivation(state)) && knownHood === macAddress;
  // Without sync the appliances aren't searched for a cooking hob.
  const isCooking = useAppSelector((state) => isSynced && isHobCooking(Object.values(getAppliances(state))));

  // Only a running hood can be controlled by a hob, so the request is only sent for those.
  const extracts = useFromAppliance((hood) => Number(speedOf(hood)) > 0, macAddress);
  useEffect(() => {
    // With a known hood nothing is requested, so several hood cards don't keep replacing each
    // other's data.
    if (extracts && !knownHood) dispatch(hoodSlice.actions.getTolviSync(macAddress));
  }, [dispatch, extracts, knownHood, macAddress]);

  // The hob case precedes the level, so a synced hood at level 2 shows the sync name while the hob
  // cooks.
  function rule(hood: Appliance, online: boolean): Activity {
    if (!online) return says('MY_APPLIANCES.DASHBOARD.NO_ACTIVITY');
    if (isSynced && (isCooking || getIHcommandRunning(hood.lastShadow?.parameters))) {
      return { text: getTolviSyncNameByBrand(hood.brand), detail: translate('GLOBALS.GENERAL.ON') };
    }
    // An unknown speed also ends here, as NaN > 0 is false.
    if (!extracts) return says('HO.STATUS.READY');
    return says('HO.DASHBOARD.AIR_EXTRACTION_TITLE', levelText(speedOf(hood)));
  }
  return <RuleLine {...card} rule={rule} />;
}
