/*
 * Opens an option drawer with a number wheel for the temperatures a zone offers. The drawer holds
 * the value between opening and confirming, and the wheel only shows and changes it.
 */
import { NumberWheel } from '@/_shared/blocks/option-drawer/NumberWheel';
import { OptionDrawer, type DrawerProps } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { translate } from '@/app/core/translate';
import { offeredTemperatures, startingTemperature, type ZoneTemperatureValues } from '../model/zoneTemperatures';

/** Selects a zone's temperature. It can't be confirmed if the appliance hasn't defined the parameter. */
export function ZoneTemperatureDrawer({
  temperatures,
  ...drawer
}: DrawerProps<number> & { temperatures: ZoneTemperatureValues }) {
  // The wheel needs labels as text, so -18 becomes the value -18 with the label "-18".
  const data = offeredTemperatures(temperatures).map((value) => ({ value, label: String(value) }));
  // Without a parameter every value gets the same problem text.
  const problemOf = temperatures.parameter ? undefined : () => translate('REF.ZONE_DRAWER.NOT_DESCRIBED');
  return (
    <OptionDrawer {...drawer} value={startingTemperature(temperatures)} problemOf={problemOf}>
      {(value, onChange) => (
        <NumberWheel data={data} value={value} unit="° C" onChange={onChange} accessibilityLabel={drawer.title} />
      )}
    </OptionDrawer>
  );
}
