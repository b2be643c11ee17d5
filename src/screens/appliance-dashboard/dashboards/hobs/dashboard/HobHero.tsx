/*
 * Draws the hob above a single status line, although several conditions can hold at once. Each
 * condition is read from the store or the props, and the first that holds in a fixed order gives
 * the text.
 */
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { useIsSending } from '@/appliances/hooks/useIsSending';
import { useParameter } from '@/appliances/hooks/useParameter';
import type { Reach } from '../../../model/reach';
import { SvgComponent } from '../map/SvgComponent';
import { isBusy, isOn } from '../model/zoneStatus';
import { getCoilStates } from '../state/hobFacts';

interface HobHeroProps {
  reach: Reach;
  onCoilPressed: (index: number, zone: number) => void;
}

/** A drawing of the hob, and a short status of all zones. */
export function HobHero({ reach, onCoilPressed }: HobHeroProps) {
  const count = useAppSelector((state) => getCoilStates(state).filter(isBusy).length);
  const isHot = useAppSelector((state) => getCoilStates(state).some(({ hotStatus }) => isOn(hotStatus)));
  const isLocked = isOn(useParameter('lockStatus'));
  const isSending = useIsSending();
  const isOffline = reach === 'OFFLINE';
  // The order of the entries is their priority. An offline hob with hot zones only shows
  // NOT_CONNECTED; two busy zones on a locked hob show ZONES_ON with a count of 2.
  const statuses = {
    'AC.DASHBOARD.NOT_CONNECTED': isOffline,
    'IH.STATUS_HOB.SENDING': isSending,
    'IH.STATUS_HOB.ZONES_ON': count > 0,
    'IH.STATUS_HOB.STILL_HOT': isHot,
    'IH.STATUS_HOB.LOCKED': isLocked,
  };
  // If nothing holds, `find` gives undefined, the empty array takes its place and the default
  // READY applies.
  const [status = 'IH.STATUS_HOB.READY'] = Object.entries(statuses).find(([, holds]) => holds) ?? [];
  return (
    <ApplianceHero
      type="IH"
      state={isOffline ? 'offline' : 'idle'}
      status={translate(status, { count })}
      drawing={<SvgComponent width={316} height={256} onCoilPressed={onCoilPressed} />}
    />
  );
}
