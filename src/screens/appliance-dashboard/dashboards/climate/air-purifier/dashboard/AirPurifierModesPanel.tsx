/*
 * Arranges the purifier's controls and owns the state of their drawers. Rows open a drawer by its
 * name, and the drawers get all of that state, so they can also close themselves or pass to one
 * another.
 */
import { List } from '@/_shared/design-system/components/items/List';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { useOverlays } from '../components/useOverlays';
import type { PanelOverlay } from '../model/PanelOverlay';
import { useOutOfReachReason } from '../../../../components/useOutOfReachReason';
import { DiffuserRow, HumidifierRow } from './accessoryRows';
import { AromaSession } from './AromaSession';
import { PurifierSchedules } from './PurifierSchedules';
import { RunningModes } from './RunningModes';

/**
 * The dynamic import keeps the drawers' code out of the dashboard's own loading.
 */
const AirPurifierModeDrawers = lazyPart(
  'AirPurifierModeDrawers',
  async () => (await import('../drawers/AirPurifierModeDrawers')).AirPurifierModeDrawers,
);

/**
 * The pause before the next drawer opens when one passes to another.
 */
const DRAWER_LEAVES_MS = 400;

/** The purifier's controls: modes, diffuser, humidifier and schedules. */
export function AirPurifierModesPanel() {
  const overlays = useOverlays<PanelOverlay>(DRAWER_LEAVES_MS);
  const disabledReason = useOutOfReachReason();
  // `opening` is 0 until the first press, so no drawer is mounted before. A second opening changes
  // the key from 1 to 2 and resets the drawers, while closing leaves it alone.
  return (
    <>
      <RunningModes />
      <AromaSession isDisabled={!!disabledReason} />
      <List.Item>
        <DiffuserRow disabledReason={disabledReason} onPress={() => overlays.open('DIFFUSER')} />
        <HumidifierRow disabledReason={disabledReason} onPress={() => overlays.open('HUMIDIFIER')} />
      </List.Item>
      <PurifierSchedules onOpenDiffuser={() => overlays.open('DIFFUSER_SCHEDULE')} />
      {overlays.opening > 0 && <AirPurifierModeDrawers key={overlays.opening} {...overlays} />}
    </>
  );
}
