/*
 * Asks how much water to add or remove and hands the amount to `onConfirm` in millilitres. The
 * sign selects the texts and the red background, and an addition is also checked against the day's
 * total. `CustomWaterConsum` reports each change, and the confirm button is disabled while the
 * amount can't be used.
 */
import { useState } from 'react';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { ImmersivePopup } from '@/notifications/components/ImmersivePopup';
import type { WaterTrackingUnit } from '../../model/hubEnums';
import { MOST_OF_A_DAY, newValueIsValid, waterText } from '../model/quantities';
import { CustomWaterConsum } from './CustomWaterConsum';

/**
 * In millilitres. It starts both the state and the field, which must agree: the field reports only
 * changes, so confirming without touching it sends this value.
 */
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
  /**
   * Blocks confirming only. The amount can still be edited and the popup closed.
   */
  isDisabled: boolean;
  onConfirm: (millilitres: number) => void;
  onClose: () => void;
}

export function HowMuchPopup({ sign, total, unit, isDisabled, onConfirm, onClose }: HowMuchPopupProps) {
  const [amount, setAmount] = useState(FIRST_AMOUNT);
  // Checks the new total, not the amount alone: with 1000 so far and 200 entered, the question is
  // whether the day may go from 1000 to 1200. Removing is never too much. An amount of 0, which
  // the field also reports for invalid text, disables the button without a message.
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
