/*
 * Turns the zones, the climate and the chosen picture into the properties of the general appliance
 * hero. The climate's state decides how much is shown: the temperature and the zone switch need a
 * working appliance. The selected zone belongs to the caller, and a press on a segment only
 * reports the new zone through the callback.
 */
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import type { RefrigeratorZone } from '../model/RefrigeratorZone';
import type { ZoneSection } from '../model/ZoneSection';
import { placeOfZone } from '../zones/model/placeOfZone';
import { useRefrigeratorStatus } from '../zones/useRefrigeratorStatus';
import { CabinetDrawing } from './CabinetDrawing';
import type { pictureOf } from './model/skeumorphicsDataREF';
import { StoredFoodItems } from './StoredFoodItems';
import type { useZoneClimate } from './useZoneClimate';

interface Props {
  zones: readonly Pick<ZoneSection, 'zone' | 'title'>[];
  zone: RefrigeratorZone;
  onChangeZone: (zone: RefrigeratorZone) => void;
  statusLine: string;
  climate: ReturnType<typeof useZoneClimate>;
  /**
   * An empty object is valid here: CabinetDrawing then gets no address and draws the compartments
   * itself.
   */
  picture: ReturnType<typeof pictureOf>;
  isLoading: boolean;
}

/** A refrigerator or freezer with one selected zone, its status and its temperature. */
export function CabinetHero({ zones, zone, onChangeZone, statusLine, climate, picture, isLoading }: Props) {
  const status = useRefrigeratorStatus();
  const { state, isStale, measured, direction } = climate;
  // With one zone, or while the appliance isn't working, there is no switch and no zone is
  // highlighted either. The count includes a pantry.
  const hasChoice = state === 'working' && zones.length > 1;
  // The pantry gets no compartment in the drawing but keeps its segment, so a fridge with a pantry
  // has two segments and one compartment.
  const compartments = zones
    .filter((one) => one.zone !== 'pantry')
    .map((one) => ({ zone: one.zone, isFrozen: placeOfZone(status, one.zone) === 'freezer' }));

  return (
    <ApplianceHero
      type={status.isFreezer ? 'FRE' : 'REF'}
      state={state}
      isStale={isStale}
      status={statusLine}
      figure={state === 'working' ? temperatureText(measured) : undefined}
      caption={translate('APPLIANCE_DASHBOARD.READING.INSIDE')}
      facts={<StoredFoodItems macAddress={status.macAddress} isLoading={isLoading} />}
      aside={
        <CabinetDrawing
          {...picture}
          compartments={compartments}
          lit={hasChoice ? zone : undefined}
          state={state}
          direction={direction}
          isStill={isStale}
        />
      }
    >
      {hasChoice && (
        <SegmentedControl
          segments={zones.map((one) => ({ value: one.zone, label: one.title }))}
          value={zone}
          onChange={onChangeZone}
          accessibilityLabel={translate('REF.GENERAL.ZONES')}
        />
      )}
    </ApplianceHero>
  );
}
