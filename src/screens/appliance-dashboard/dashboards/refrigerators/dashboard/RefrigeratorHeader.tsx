/*
 * Prepares what the hero shows for the selected zone. The status and the cloud's assets give a
 * layout of pictures, and the zone's climate gives the state and direction by which one of them is
 * picked. The same climate also feeds the status line, so text and picture agree.
 */
import { useAppSelector } from '@/app/core/hooks';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { Reach } from '../../../model/reach';
import { isRoom } from '../model/RefrigeratorStatus';
import type { RefrigeratorZone } from '../model/RefrigeratorZone';
import type { ZoneSection } from '../model/ZoneSection';
import { useRefrigeratorStatus } from '../zones/useRefrigeratorStatus';
import { CabinetHero } from './CabinetHero';
import { pictureOf, skeumorphicsDataREF } from './model/skeumorphicsDataREF';
import { statusLineOf } from './model/statusLineOf';
import { useZoneClimate } from './useZoneClimate';

interface Props {
  sections: readonly ZoneSection[];
  zone: RefrigeratorZone;
  onChangeZone: (zone: RefrigeratorZone) => void;
  reach: Reach;
  isLoading: boolean;
}

/** The names under which the cloud's pictures have the two zones behind one door. */
const pictureKeys: Partial<Record<RefrigeratorZone, string>> = { upper: 'fridge', lower: 'freezer' };

export function RefrigeratorHeader({ sections, zone, reach, ...hero }: Props) {
  const status = useRefrigeratorStatus();
  // Undefined for a series without a layout; the hero then falls back to the drawing.
  const layout = skeumorphicsDataREF(useAppSelector(configSlice.selectors.getAssets), status);
  const climate = useZoneClimate(zone, reach);

  // Only series with a single door show whether the temperature is rising or falling.
  const direction = status.isUpright || layout?.tempIncreasing ? climate.direction : undefined;
  // Candidates in order of preference; the first one with a picture wins. "upper" gives "upper",
  // then "fridge". A room also offers its attribute from the status, so a room set to "tarNix" can
  // find the picture of that name.
  const zoneKeys = [zone, pictureKeys[zone], isRoom(zone) ? status.attributes[zone] : undefined];
  // The filtered direction replaces the climate's own, so the drawing shows no arrows where the
  // picture wouldn't move.
  return (
    <CabinetHero
      {...hero}
      zones={sections}
      zone={zone}
      statusLine={statusLineOf(status, zone, climate.state)}
      climate={{ ...climate, direction }}
      picture={pictureOf(layout, { state: climate.state, zoneKeys, direction })}
    />
  );
}
