/*
 * Lets the person add or take back a drink, by one of four fixed amounts or by another one asked
 * for in a popup. The chosen sign is shared by the switch, the grid and the popup. Nothing is
 * added up here: amount and sign go to `onDrink`, and the parent deals with the total.
 */
import { useState } from 'react';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { translate } from '@/app/core/translate';
import { WaterBottle, WaterCup, WaterTumbler } from '@/generated/icons/widgetPages';
import type { WaterTrackingUnit } from '../../model/hubEnums';
import { inUnit, type Sign } from '../model/quantities';
import { ButtonGrid } from './ButtonGrid';
import { HowMuchPopup } from './HowMuchPopup';

/**
 * Millilitres whatever the unit; only the figure on the button is converted, so 330 shows as 33 in
 * centilitres.
 */
const drinks = [
  { icon: WaterCup, millilitres: 150 },
  { icon: WaterTumbler, millilitres: 250 },
  { icon: WaterTumbler, millilitres: 330 },
  { icon: WaterBottle, millilitres: 500 },
];

interface WaterTrackingActionProps {
  total: number;
  unit: WaterTrackingUnit;
  /** Drinks have to wait: each is sent as the day's new total, and could overwrite newer ones. */
  isReading: boolean;
  /**
   * The amount is positive also when a drink is taken back: removing 250 is `(250, '-')`.
   */
  onDrink: (millilitres: number, sign: Sign) => void;
}

/** The controls with which drinks are added or taken back. */
export function WaterTrackingAction({ total, unit, isReading, onDrink }: WaterTrackingActionProps) {
  // Narrower than `Sign`, which also allows an empty string that neither segment stands for.
  const [sign, setSign] = useState<'+' | '-'>('+');
  // The popup is mounted only while this is true, so it starts afresh each time. It can be opened
  // while the total is being read, and is then passed `isDisabled`.
  const [isAsking, setIsAsking] = useState(false);
  return (
    <Box minHeight={265} gap={16}>
      <SegmentedControl<'+' | '-'>
        segments={[
          { value: '+', label: translate('GLOBALS.GENERAL.ADD') },
          { value: '-', label: translate('GLOBALS.GENERAL.REMOVE') },
        ]}
        value={sign}
        onChange={setSign}
        accessibilityLabel={translate('HUBS.WIDGET.WATER_TRACKER')}
      />
      <ButtonGrid
        unit={unit}
        isDisabled={isReading}
        buttons={drinks.map(({ icon, millilitres }) => ({
          icon,
          sign,
          quantity: inUnit(millilitres, unit),
          // Passes on the millilitres, not the converted `quantity`, which would be 0.25 for 250
          // if the unit is litres.
          onPress: () => onDrink(millilitres, sign),
        }))}
      />
      <Button.Action
        variant="secondary"
        label={translate('HUBS.WIDGET.WATER_TRACKING.OTHER_AMOUNT')}
        onPress={() => setIsAsking(true)}
        isFullWidth
      />
      {isAsking && (
        <HowMuchPopup
          sign={sign}
          total={total}
          unit={unit}
          isDisabled={isReading}
          onConfirm={(millilitres) => onDrink(millilitres, sign)}
          onClose={() => setIsAsking(false)}
        />
      )}
    </Box>
  );
}
