import { translate } from '@/app/core/translate';
import { useAppSelector } from '@/app/core/hooks';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { portraitOf } from '@/appliances/components/hero/model/portraitOf';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useParameter } from '@/appliances/hooks/useParameter';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { getIsVirtualWC, getIsWCWithConnectivity } from '../state/wineSelectors';
import { WCZonesCard } from './components/WCZonesCard';

const DRAWING_SIZE = 88;

/** The active cellar with its zones. A cellar that is only a list of wines has none. */
export function WCStatusCard({ isStale }: { isStale: boolean }) {
  const isVirtual = useAppSelector(getIsVirtualWC);
  const isConnected = useAppSelector(getIsWCWithConnectivity);
  const isOff = useParameter('onOffStatus') === '0';
  const portrait = useFromAppliance((cellar) =>
    cellar ? portraitOf(cellar, undefined) : ({ type: 'WC', state: 'offline' } as const),
  );
  const isOffline = portrait.state === 'offline';
  const state = isOff && !isOffline ? 'idle' : portrait.state;
  const running = isOffline ? 'OFFLINE' : isOff ? 'OFF' : 'COOLING';
  const kept = isVirtual ? 'VIRTUAL' : 'UNCONNECTED';
  return (
    <ApplianceHero
      type="WC"
      state={state}
      isStale={isStale}
      status={translate(`WC.DASHBOARD.STATUS_${isConnected ? running : kept}`)}
      aside={<ApplianceDrawing type="WC" state={state} size={DRAWING_SIZE} isStill={isStale} />}
    >
      {isConnected && !isOffline && <WCZonesCard />}
    </ApplianceHero>
  );
}
