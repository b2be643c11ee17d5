/*
 * Lists the rooms of the heat pump's zones with their measured temperatures. Each row reads its
 * own parameter, and a tap passes the ids of the zone and the room on to the screen where the
 * target is set.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import type { Room } from '@/services/model/records/heatPump';
import { getTitle } from '../model/getTitle';
import { roomIcon } from '../model/roomIcons';
import { useAtwZoneRooms } from '../useAtwZoneRooms';
import { useConfigSetupChecker } from '../useConfigSetupChecker';

/**
 * The parameter's name takes the id as a number, so room 3 reads tempTempCon3. The screen gets
 * both ids as strings.
 */
function RoomRow({ room: { id, roomName, category }, idZone }: { room: Room; idZone: string }) {
  const measured = useParameter(`tempTempCon${Number(id)}`);
  return (
    <Item.Semantic
      interactionType="navigation"
      title={getTitle(roomName, id)}
      leadingIcon={{ iconMonochromeName: roomIcon(category) }}
      feedback={{ label: temperatureText(measured) }}
      onPress={() => NavigationService.navigate(Screen.ThermostatTempSelection, { idZone, id: String(id) })}
    />
  );
}

/** The rooms that have their own thermostat. */
export function Rooms() {
  // The flat list of rooms only tells whether there are any. The rows come from the zones, because
  // each row needs the id of its zone.
  const { zonesArray = [], rooms } = useAtwZoneRooms();
  const { showZones } = useConfigSetupChecker();
  if (!showZones || rooms.length === 0) return null;
  return (
    <PageSection title={translate('ATW.DASHBOARD.ROOMS')}>
      <List.Item>
        {zonesArray.flatMap((zone) =>
          zone.rooms.map((room) => <RoomRow key={room.id} room={room} idZone={String(zone.id)} />),
        )}
      </List.Item>
    </PageSection>
  );
}
