import { useRef } from 'react';
import { CardGrid } from '@/_shared/design-system/components/layout/CardGrid';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { getMappedAttributes } from '@/appliances/state/activeAppliance';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import type { Zone } from '@/services/model/records/heatPump';
import { ZoneType } from '../model/configuration';
import { useAtwZoneRooms } from '../useAtwZoneRooms';
import { useConfigSetupChecker } from '../useConfigSetupChecker';
import { OutdoorTemperature } from './OutdoorTemperature';
import { PlaceCard } from './PlaceCard';

const { THERMOSTAT_ACTIVATED } = NotificationIds.ATW_ID;

/** Opens a zone. The first time, a message explains that it's controlled by its rooms' thermostats, if that is so. */
function useOpenZone() {
  const attributes = useAppSelector(getMappedAttributes);
  const notifications = useNotification();
  const isTold = useRef(false);
  return ({ id }: Zone) => {
    const hasThermostats = attributes[`zone${id}Type`] === ZoneType.ROOM_CONTROLLER;
    NavigationService.navigate(hasThermostats ? 'ThermostatsStatus' : 'HeatingModeZone', { idZone: String(id) });
    if (!hasThermostats || isTold.current || notifications.isAlreadyPushed(THERMOSTAT_ACTIVATED)) return;
    isTold.current = true;
    notifications.immersivePopup(THERMOSTAT_ACTIVATED, {
      title: translate('ATW.THERMOSTATS.ACTIVE_TITLE'),
      description: translate('ATW.THERMOSTATS.ACTIVE_DESCRIPTION'),
      primaryButtonText: translate('GLOBALS.GENERAL.GOT_IT_2'),
      noSecondaryButton: true,
    });
  };
}

interface TemperaturesProps {
  macAddress: string;
  /** The heat pump is offline, so these are the last reported values. */
  isOld: boolean;
  /** The rooms aren't heated or cooled at the moment. */
  withoutZones: boolean;
}

/** The temperatures of the zones that the heat pump controls, of the tank, and outdoors. */
export function Temperatures({ macAddress, isOld, withoutZones }: TemperaturesProps) {
  const { zonesArray = [] } = useAtwZoneRooms();
  const { showZones } = useConfigSetupChecker();
  const openZone = useOpenZone();
  const zones = showZones && !withoutZones ? zonesArray : [];
  return (
    <PageSection title={translate(isOld ? 'ATW.DASHBOARD.TEMPERATURES_BEFORE' : 'ATW.OPERATING_DETAIL.TEMPERATURES')}>
      <CardGrid>
        {zones.map((zone) => (
          <PlaceCard
            key={zone.id}
            place={`Z${Number(zone.id)}`}
            title={zone.zoneName}
            isOld={isOld}
            onPress={() => openZone(zone)}
          />
        ))}
        <PlaceCard
          place="Dhw"
          title={translate('ATW.DHW')}
          isOld={isOld}
          onPress={() => NavigationService.navigate('DHWManagement')}
        />
        <OutdoorTemperature macAddress={macAddress} />
      </CardGrid>
    </PageSection>
  );
}
