/*
 * Picks the status text, the drawing and the content of the active wine cellar's hero from its
 * state. Connectivity decides first: without it the text is a fixed one and the zones are left
 * out, with it the text follows the state and the zones show unless that is offline.
 */
import { translate } from '@/app/core/translate';
import { useAppSelector } from '@/app/core/hooks';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { portraitOf } from '@/appliances/components/hero/model/portraitOf';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { activeApplianceStatus } from '@/appliances/state/activeAppliance';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import type { ApplianceState } from '@/media/appliances/model/Drawing';
import { getIsVirtualWC, getIsWCWithConnectivity } from '../state/wineSelectors';
import { WCZonesCard } from './components/WCZonesCard';

const DRAWING_SIZE = 88;

/**
 * The Record type makes the compiler demand a text for each ApplianceState.
 */
const statusTexts: Record<ApplianceState, string> = {
  working: 'WC.DASHBOARD.STATUS_COOLING',
  idle: 'WC.DASHBOARD.STATUS_OFF',
  offline: 'WC.DASHBOARD.STATUS_OFFLINE',
  faulty: 'WASHING_CMD&CTRL.PHASE_ERROR.TITLE',
};

/** The active cellar with its zones. A cellar that is only a list of wines has none. */
export function WCStatusCard({ isStale }: { isStale: boolean }) {
  const isVirtual = useAppSelector(getIsVirtualWC);
  const isConnected = useAppSelector(getIsWCWithConnectivity);
  const phase = useAppSelector(activeApplianceStatus);
  // While there is no cellar record, the state falls back to 'offline', which also hides the
  // zones.
  const state = useFromAppliance((cellar) => cellar && portraitOf(cellar, phase).state) ?? 'offline';
  // Only used if the cellar isn't connected. A virtual one gets WC.DASHBOARD.STATUS_VIRTUAL.
  const kept = `WC.DASHBOARD.STATUS_${isVirtual ? 'VIRTUAL' : 'UNCONNECTED'}`;
  return (
    <ApplianceHero
      type="WC"
      state={state}
      isStale={isStale}
      status={translate(isConnected ? statusTexts[state] : kept)}
      aside={<ApplianceDrawing type="WC" state={state} size={DRAWING_SIZE} isStill={isStale} />}
    >
      {isConnected && state !== 'offline' && <WCZonesCard />}
    </ApplianceHero>
  );
}
