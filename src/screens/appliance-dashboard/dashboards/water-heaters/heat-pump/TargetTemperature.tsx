import { useState } from 'react';
import type { NumberRange } from '@/_shared/blocks/option-drawer/model/numberRange';
import { NumberDrawer } from '@/_shared/blocks/option-drawer/NumberDrawer';
import { Item } from '@/_shared/design-system/components/items/Item';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';

interface TargetTemperatureProps {
  /** The name of the mode that the temperature is for. */
  mode: string;
  range: NumberRange;
  /** In °C. */
  value: number;
  onChange: (celsius: number) => void;
}

/** Sets the water's temperature for the selected mode. */
export function TargetTemperature({ mode, range, value, onChange }: TargetTemperatureProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Item.Semantic
        title={translate('HPWH.SETTINGS.TARGET_TEMPERATURE')}
        feedback={{ label: temperatureText(value) }}
        leadingIcon={{ iconMonochromeName: 'icon.cross.temperature' }}
        interactionType="navigation"
        onPress={() => setIsOpen(true)}
        testID="target-temperature"
      />
      <NumberDrawer
        isVisible={isOpen}
        title={translate('HPWH.SETTINGS.SET_TARGET_TEMPERATURE')}
        description={translate('HPWH.SETTINGS.MODE_SELECTED', { mode })}
        value={value}
        range={range}
        unit="°C"
        onConfirm={onChange}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
