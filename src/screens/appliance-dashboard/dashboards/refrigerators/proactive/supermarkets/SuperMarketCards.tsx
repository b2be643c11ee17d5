/*
 * Lists supermarkets as cards and blocks further selection once the limit is reached. The
 * selection itself belongs to the parent, which gets each toggle.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { translate } from '@/app/core/translate';
import type { SuperMarketPlace } from '@/services/model/records/HabitProfile';
import { isAmong } from '../model/proactiveTemperatureUtils';
import { SuperMarketCard } from './SuperMarketCard';

/** iOS monitors at most 20 regions per app, and one of them is the home. */
const MOST_PLACES = 19;

interface SuperMarketCardsProps {
  places: readonly SuperMarketPlace[];
  chosen: readonly SuperMarketPlace[];
  onToggle: (place: SuperMarketPlace) => void;
}

export function SuperMarketCards({ places, chosen, onToggle }: SuperMarketCardsProps) {
  // At 19 chosen places the other cards are disabled with this reason. The chosen ones never get
  // it, so one can be deselected to make room; with 18 left, all are free again.
  const tooMany = chosen.length >= MOST_PLACES ? translate('REF.PROFILE_HABIT.TOO_MANY') : undefined;
  return (
    <Box gap={8}>
      {places.map((place) => (
        <SuperMarketCard
          key={place.place_id}
          place={place}
          isSelected={isAmong(chosen, place)}
          disabledReason={isAmong(chosen, place) ? undefined : tooMany}
          onPress={() => onToggle(place)}
        />
      ))}
    </Box>
  );
}
