/*
 * Shows one place of the heat pump as a card, with parameter names built from the place: "Z1"
 * reads tempZ1 and tempSelZ1. The target is dropped for zones with certain controller types, and
 * the coloured state is worked out only while the heat pump is at work for this place.
 */
import { Cards } from '@/_shared/design-system/components/cards/Cards';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { numberText, temperatureText } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import { getMappedAttributes } from '@/appliances/state/activeAppliance';
import { caresFor } from '../model/heatPumpModes';
import { temperatureState } from '../model/temperatureState';
import { ownControllers } from '../model/zoneRooms';

interface PlaceCardProps {
  /** As in the parameters' names: "Z1", "Dhw". */
  place: 'Dhw' | `Z${number}`;
  title: string;
  isOld?: boolean;
  onPress: () => void;
}

/** The measured and the target temperature of a zone or the water. */
export function PlaceCard({ place, title, isOld, onPress }: PlaceCardProps) {
  const measured = useParameter(`temp${place}`);
  // Cuts the first letter off, so "Z2" gives zone2Type. "Dhw" gives zonehwType, which is no zone's
  // type.
  const type = useAppSelector(getMappedAttributes)[`zone${place.slice(1)}Type`];
  const target = useParameter(`tempSel${place}`);
  // Without a wanted temperature the card has no "set to" line, and temperatureState gets
  // undefined as its target.
  const wanted = ownControllers.includes(type) ? undefined : target;
  const workingMode = useParameter('workingMode');
  const isAtWork = caresFor(place, useParameter('machMode')) && !isOld;
  return (
    <Cards.ModeSummary
      isFullWidth
      title={title}
      temperature={{
        label: numberText(measured),
        unit: measured === undefined ? undefined : '°C',
        state: isAtWork ? temperatureState(workingMode, measured, wanted) : 'default',
      }}
      largeDescription
      description={wanted && translate('ATW.DASHBOARD.SET_TO', { temperature: temperatureText(wanted) })}
      onPress={onPress}
    />
  );
}
