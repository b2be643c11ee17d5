import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useAtwZoneRooms } from '../useAtwZoneRooms';
import { useConfigSetupChecker } from '../useConfigSetupChecker';
import { CardGrid } from './CardGrid';
import { OutdoorTemperature } from './OutdoorTemperature';
import { PlaceCard } from './PlaceCard';
import { useOpenZone } from './useOpenZone';

interface TemperaturesProps {
  macAddress: string;
  /** The heat pump is offline, and these are its last words. */
  isOld: boolean;
  /** It leaves the rooms alone for now. */
  withoutZones: boolean;
}

/** How warm it is: in the zones that the heat pump drives, in the tank, and outside. */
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
          onPress={() => NavigationService.navigate(Screen.DomesticWaterTankModes)}
        />
        <OutdoorTemperature macAddress={macAddress} />
      </CardGrid>
    </PageSection>
  );
}
