import { useState } from 'react';
import type { SuperMarketPlace } from '@/services/model/records/HabitProfile';
import { toggled } from '../model/proactiveTemperatureUtils';
import type { Choosing } from '../model/routes';

/** The selected places of a page that reports the selection to the previous page. */
export function useChoice({ markers = [], onSelectSuperMarket }: Choosing) {
  const [chosen, setChosen] = useState(markers);
  function onToggle(place: SuperMarketPlace) {
    setChosen((before) => toggled(before, place));
    onSelectSuperMarket(place);
  }
  return { chosen, onToggle };
}
