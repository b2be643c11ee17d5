/*
 * Routes a press on a zone card's row to a toast, the inventory, the mode selection screen or a
 * drawer. The checks run in that order and the first match ends the handling, so the drawer is
 * what remains for the other rows. The caller has to render the returned `drawer` for the last
 * case to show anything.
 */
import { useState } from 'react';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { NavigationService } from '@/app/core/NavigationService';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useInfoToast } from '../../../menus/useInfoToast';
import { useOpenInventory } from '../../food/useOpenInventory';
import type { ZoneRow } from '../model/ZoneSection';
import { placeOfZone } from '../zones/model/placeOfZone';
import type { ZoneEvent } from '../zones/model/shownRow';
import type { ZoneDrawerProps } from '../zones/RefrigeratorZoneDrawer';
import { useRefrigeratorStatus } from '../zones/useRefrigeratorStatus';

const ZoneDrawer = lazyPart<ZoneDrawerProps>(
  'RefrigeratorZoneDrawer',
  async () => (await import('../zones/RefrigeratorZoneDrawer')).RefrigeratorZoneDrawer,
);

/** The press handlers for the rows of zone cards, and the drawer that most of them open. */
export function useZonePress() {
  const status = useRefrigeratorStatus();
  const openInventory = useOpenInventory(status.macAddress);
  const tell = useInfoToast();
  // Undefined until the first drawer is opened. `turn` numbers the openings and serves as the
  // drawer's key.
  const [opened, setOpened] = useState<{ row: ZoneRow; turn: number; isVisible: boolean }>();

  function onPress(row: ZoneRow, event?: ZoneEvent) {
    // Comes before the checks of the row's type, so a holiday event is explained whatever the row
    // would otherwise open.
    if (event === 'holiday') return tell(NotificationIds.GENERAL_ID.DISABLED_REASON, 'REF.ZONE_CARD.HOLIDAY_REASON');
    if (row.type === 'INVENTORY')
      return openInventory({ place: placeOfZone(status, row.zone), byExpiry: row.subType === 'INVENTORY_EXPIRATION' });
    if (row.type === 'MODE_SELECTION' && status.isUpright && !status.isFreezer)
      return NavigationService.navigate('REFModeSelection');
    // A higher turn changes the key, so React mounts a new drawer without state from the last
    // opening, even for the same row.
    setOpened({ row, turn: (opened?.turn ?? 0) + 1, isVisible: true });
  }

  // Closing only clears `isVisible` and keeps row and turn, so the same drawer stays mounted while
  // it is hidden.
  const drawer = opened && (
    <ZoneDrawer
      key={opened.turn}
      type={opened.row.type}
      zone={opened.row.zone}
      isVisible={opened.isVisible}
      onClose={() => setOpened({ ...opened, isVisible: false })}
    />
  );
  return { onPress, drawer };
}
