import { useState } from 'react';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { WaterBottle, WaterCup, WaterTumbler } from '@/generated/icons/widgetPages';
import { ImmersivePopup } from '@/notifications/components/ImmersivePopup';
import type { WaterTrackingUnit } from '../../model/hubEnums';
import { inUnit, MOST_OF_A_DAY, newValueIsValid, waterText, type Sign } from '../model/quantities';
import { ButtonGrid } from './ButtonGrid';
import { CustomWaterConsum } from './CustomWaterConsum';

const FIRST_AMOUNT = 200;

const texts = {
  '+': { title: 'HUBS.WIDGET.WATER_TRACKING.HOW_MUCH_DID_YOU_DRINK', button: 'GLOBALS.GENERAL.ADD' },
  '-': { title: 'HUBS.WIDGET.WATER_TRACKING.HOW_MUCH_FLUIDS_DO_YOU_WANT_TO_REMOVE', button: 'GLOBALS.GENERAL.REMOVE' },
};

interface HowMuchPopupProps {
  sign: keyof typeof texts;
  /** Of the day so far. */
  total: number;
  unit: WaterTrackingUnit;
  isDisabled: boolean;
  onConfirm: (millilitres: number) => void;
  onClose: () => void;
}

function HowMuchPopup({ sign, total, unit, isDisabled, onConfirm, onClose }: HowMuchPopupProps) {
  const [amount, setAmount] = useState(FIRST_AMOUNT);
  const isTooMuch = sign === '+' && !newValueIsValid(total, total + amount);
  return (
    <ImmersivePopup
      title={translate(texts[sign].title)}
      primaryButtonText={translate(texts[sign].button)}
      secondaryButtonText={translate('GLOBALS.GENERAL.CANCEL')}
      isBgRed={sign === '-'}
      isCloseButtonVisible
      disablePrimaryBtn={isDisabled || amount === 0 || isTooMuch}
      onPressPrimaryButton={() => onConfirm(amount)}
      onPressSecondaryButton={onClose}
      completeImmersivePopup={onClose}
    >
      <CustomWaterConsum
        initialValue={FIRST_AMOUNT}
        range={{ min: 50, max: 1500, step: 50 }}
        onChange={setAmount}
        unit={unit}
        label={translate('GLOBALS.GENERAL.QUANTITY')}
      />
      {isTooMuch && (
        <Typography variant="body_sm_regular" color={colors.orangeRed}>
          {translate('HUBS.WIDGET.WATER_TRACKING.TOO_MUCH', { most: waterText(MOST_OF_A_DAY, unit) })}
        </Typography>
      )}
    </ImmersivePopup>
  );
}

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
  onDrink: (millilitres: number, sign: Sign) => void;
}

/** The controls with which drinks are added or taken back. */
export function WaterTrackingAction({ total, unit, isReading, onDrink }: WaterTrackingActionProps) {
  const [sign, setSign] = useState<'+' | '-'>('+');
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
