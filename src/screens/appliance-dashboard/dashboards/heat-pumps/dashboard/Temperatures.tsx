import { CardGrid } from '@/_shared/design-system/components/layout/CardGrid';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useAtwZoneRooms } from '../useAtwZoneRooms';
import { useConfigSetupChecker } from '../useConfigSetupChecker';
import { OutdoorTemperature } from './OutdoorTemperature';
import { PlaceCard } from './PlaceCard';
import { useOpenZone } from './useOpenZone';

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
