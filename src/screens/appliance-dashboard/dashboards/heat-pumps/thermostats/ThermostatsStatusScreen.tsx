/*
 * Shows a zone as a page with its rooms as cards, a link to its settings and, if the zone is
 * driven as one, a link to its common temperature. Zone and title come from `usePlace`, while the
 * loading state comes from `useZonePage`. Links without an `id` open the temperature and details
 * screens for the whole zone, whereas a card passes its room's `id`. A tutorial may appear on top
 * once the zone is loaded.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { CardGrid } from '@/_shared/design-system/components/layout/CardGrid';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useParameter } from '@/appliances/hooks/useParameter';
import { getMappedAttributes } from '@/appliances/state/activeAppliance';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { isDrivenAsOne } from '../model/zoneRooms';
import { PlaceNotice } from './PlaceNotice';
import { ThermostatCard } from './ThermostatCard';
import { usePlace } from './usePlace';
import { useZonePage } from './useZonePage';
import { ZoneTips } from './ZoneTips';

/** A zone with its rooms. */
export function ThermostatsStatusScreen() {
  const { idZone } = useKuvRoute<'ThermostatsStatus'>().params;
  const attributes = useAppSelector(getMappedAttributes);
  // Called without a room, so the title is that of the zone.
  const { zone, title } = usePlace(idZone);
  // Its `onRetry` also serves for pulling to refresh.
  const page = useZonePage(!!zone);
  // Feeds only the item for the whole zone, which is hidden when the rooms are controlled
  // separately.
  const wanted = useParameter(`tempSelZ${Number(idZone)}`);
  // A screen stays mounted beneath the ones opened from it, so without this check the tips could
  // show over another screen.
  const isFocused = useIsFocused();
  // Asked only in the initialiser of `hasTips`, so a message pushed later doesn't change the
  // decision while the screen is mounted.
  const { isAlreadyPushed } = useNotification();
  /** Skipped if the dashboard has already opened a message about this zone, so that there is only one. */
  const [hasTips] = useState(() => !isAlreadyPushed(NotificationIds.ATW_ID.THERMOSTAT_ACTIVATED));

  // The `!!` before the room count matters: a bare 0 would be rendered as text, which React Native
  // doesn't allow outside a text component.
  return (
    <PageFrame title={title} {...page} onRefresh={page.onRetry}>
      <PlaceNotice />
      <List.Item>
        <Item.Semantic
          interactionType="navigation"
          isVisible={!!zone && isDrivenAsOne(attributes[`zone${idZone}Type`], zone)}
          title={translate('ATW.ZONE.WHOLE')}
          feedback={{ label: temperatureText(wanted) }}
          leadingIcon={{ iconMonochromeName: 'icon.cross.temperature' }}
          onPress={() => NavigationService.navigate(Screen.ThermostatTempSelection, { idZone })}
          testID="whole-zone"
        />
        <Item.Semantic
          interactionType="navigation"
          title={translate('ATW.ZONE.SETTINGS')}
          leadingIcon={{ iconMonochromeName: 'icon.cross.settings' }}
          onPress={() => NavigationService.navigate(Screen.ThermostatDetails, { idZone })}
          testID="zone-settings"
        />
      </List.Item>
      {!!zone?.rooms.length && (
        <PageSection title={translate('ATW.DASHBOARD.ROOMS')}>
          <CardGrid>
            {zone.rooms.map((room) => (
              <ThermostatCard key={room.id} idZone={idZone} room={room} />
            ))}
          </CardGrid>
        </PageSection>
      )}
      <ZoneTips isVisible={hasTips && isFocused && !!zone} />
    </PageFrame>
  );
}
