import { useState } from 'react';
import type { SuperMarketPlace } from '@/services/model/records/HabitProfile';
import { toggled } from '../model/proactiveTemperatureUtils';
import type { Choosing } from '../model/routes';

/** The chosen places of a page that chooses for the one below it. */
export function useChoice({ markers = [], onSelectSuperMarket }: Choosing) {
  const [chosen, setChosen] = useState(markers);
  function onToggle(place: SuperMarketPlace) {
    setChosen((before) => toggled(before, place));
    onSelectSuperMarket(place);
  }
  return { chosen, onToggle };
}
