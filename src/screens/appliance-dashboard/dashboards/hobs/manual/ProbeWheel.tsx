/*
 * Offers whole degrees between 40 and 180 °C; the caller owns the value and has to pass the
 * changed one back.
 */
import { numberItems } from '@/_shared/blocks/option-drawer/model/numberRange';
import { NumberWheel } from '@/_shared/blocks/option-drawer/NumberWheel';
import { translate } from '@/app/core/translate';

/**
 * Built once, as the range doesn't depend on the hob.
 */
const degrees = numberItems({ min: 40, max: 180, step: 1 });

export const ProbeWheel = (props: { value: number; onChange: (degrees: number) => void }) => (
  <NumberWheel {...props} data={degrees} unit="°C" accessibilityLabel={translate('IH.POWER_TIME.TEMPERATURE')} />
);
