/*
 * Works out what the hero at the top of a freezer's dashboard shows: zones, status line, climate
 * and picture. The climate of the selected zone is the common source, as its state decides the
 * picture and the facts for the status line. While the timers are open, the picture is drawn as
 * offline and without a direction, but the status line still follows the real state.
 */
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useFirmwareUpdateStatus } from '@/screens/enrollment/firmware/campaigns/useFirmwareUpdateStatus';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { Reach } from '../../../model/reach';
import { CabinetHero } from '../dashboard/CabinetHero';
import { pictureOf } from '../dashboard/model/skeumorphicsDataREF';
import { useZoneClimate } from '../dashboard/useZoneClimate';
import { cabinetFunctionOf } from '../model/RefrigeratorStatus';
import type { RefrigeratorZone } from '../model/RefrigeratorZone';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { switchZoneInventoryOf } from '../zones/model/placeOfZone';
import { useRefrigeratorStatus } from '../zones/useRefrigeratorStatus';
import { freezerStatusLine } from './model/freezerModes';
import { zonesOfFreezer } from './model/freezerSections';
import { skeumorphicsDataFRE } from './model/skeumorphicsDataFRE';

interface Props {
  zone: RefrigeratorZone;
  onChangeZone: (zone: RefrigeratorZone) => void;
  reach: Reach;
  isLoading: boolean;
  showsTimers: boolean;
}

const { actions, selectors } = refrigeratorSlice;

/**
 * The rest, hero, holds onChangeZone and isLoading, which go to CabinetHero unchanged.
 */
export function FreezerHeader({ zone, reach, showsTimers, ...hero }: Props) {
  const dispatch = useAppDispatch();
  const status = useRefrigeratorStatus();
  const assets = useAppSelector(configSlice.selectors.getAssets);
  const isUpdating = useFirmwareUpdateStatus() === 'UPDATING';
  const climate = useZoneClimate(zone, reach);
  const { state } = climate;
  // The last recorded change of temperature. It counts only while the climate reports the same
  // direction: if one says up and the other nothing, no direction is shown.
  const lastChange = useAppSelector((all) => selectors.getTemperatureDirection(all)?.direction);
  // Runs on mount, as dispatch keeps its identity. The void matters, since React would take a
  // returned value for a cleanup function.
  useEffect(() => void dispatch(actions.retrieveTemperatureDirection()), [dispatch]);

  // The direction is shown until the freezer has reached its new temperature.
  const direction = !showsTimers && climate.direction === lastChange ? lastChange : undefined;
  // Single-door and premium freezers share one set of pictures, the others use the second.
  const picture = pictureOf(skeumorphicsDataFRE(assets, status.isMonodoorFreezer || status.isPremium), {
    state: showsTimers ? 'offline' : state,
    zoneKeys: [zone],
    direction,
  });

  // The status is spread first, so that the values below it win over fields of the same name. An
  // upright freezer is described by its cabinet's function instead of the selected zone.
  const facts = {
    ...status,
    zone: status.isUpright ? cabinetFunctionOf(status) : zone,
    isUpdating,
    isOffline: state === 'offline',
    hasError: state === 'faulty',
  };
  // A zone such as 'upper' gets its title from REF.ZONES.UPPER. The inventory of the switch zone
  // is looked up only if the status has vtRoomSwitchZone set.
  return (
    <CabinetHero
      {...hero}
      zones={zonesOfFreezer(status).map((one) => ({ zone: one, title: translate(`REF.ZONES.${one.toUpperCase()}`) }))}
      zone={zone}
      statusLine={freezerStatusLine({
        ...facts,
        switchZoneInventory: status.vtRoomSwitchZone && switchZoneInventoryOf(status),
      })}
      climate={{ ...climate, direction }}
      picture={picture}
    />
  );
}
