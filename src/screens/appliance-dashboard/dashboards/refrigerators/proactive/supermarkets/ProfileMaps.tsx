/*
 * Draws the places as markers on a map, with a card or a hint on top of its lower edge. Two kinds
 * of selection meet here: the pressed marker is local state, while the confirmed places belong to
 * the parent and change only through `onSelectPlace`. The pressed marker decides which card is
 * shown, and both decide how a marker looks.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import type { Position } from '@/platform/location/types';
import type { SuperMarketPlace } from '@/services/model/records/HabitProfile';
import { isAmong } from '../model/proactiveTemperatureUtils';
import { SuperMarketCards } from './SuperMarketCards';

/**
 * The dynamic import loads the map module separately from this one.
 */
const PlacesMap = lazyPart('PlacesMap', async () => (await import('@/platform/map/PlacesMap')).PlacesMap);

const LARGE = { width: 42, height: 45 };
const SMALL = { width: 40, height: 36 };

interface ProfileMapsProps {
  center: Position;
  places: readonly SuperMarketPlace[];
  confirmed: readonly SuperMarketPlace[];
  onSelectPlace: (place: SuperMarketPlace) => void;
}

/** Pressing a marker shows its card; pressing the card selects the place. */
export function ProfileMaps({ center, places, confirmed, onSelectPlace }: ProfileMapsProps) {
  const [selectedId, setSelectedId] = useState<string>();
  // This is a list because `SuperMarketCards` takes one. It is empty until a marker is pressed,
  // and also when the pressed place is no longer in `places`; then the hint appears.
  const selected = places.filter(({ place_id }) => place_id === selectedId);
  // The colour for a confirmed place wins over the one for a pressed marker, but the size still
  // shows the press: a place that is both is `veniceBlu` and 42 by 45.
  const markers = places.map((place) => ({
    id: place.place_id,
    title: place.name,
    coordinate: place.coordinate,
    color: isAmong(confirmed, place)
      ? colors.veniceBlu
      : place.place_id === selectedId
        ? colors.mineShaft
        : colors.doveGrey,
    ...(place.place_id === selectedId ? LARGE : SMALL),
  }));
  return (
    <Box flex={1} borderRadius={16} overflow="hidden">
      <PlacesMap center={center} markers={markers} onPressMarker={setSelectedId} coveredBelow={80} />
      <Box position="absolute" left={15} right={15} bottom={15}>
        {selected.length > 0 ? (
          <SuperMarketCards places={selected} chosen={confirmed} onToggle={onSelectPlace} />
        ) : (
          <InfoBoxStandalone description={translate('REF.PROFILE_HABIT.TAP_A_PIN')} />
        )}
      </Box>
    </Box>
  );
}
