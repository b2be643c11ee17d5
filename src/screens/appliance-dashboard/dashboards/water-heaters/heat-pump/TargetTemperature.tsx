/*
 * Shows the target temperature as a row with any warning about it, and opens a drawer to change
 * it. The value belongs to the parent: the drawer reports a new one on confirmation, and the row
 * changes once the parent passes it back.
 */
import { useState } from 'react';
import type { NumberRange } from '@/_shared/blocks/option-drawer/model/numberRange';
import { TemperatureDrawer } from '@/_shared/blocks/option-drawer/TemperatureDrawer';
import { Item } from '@/_shared/design-system/components/items/Item';
import { localTemperature } from '@/app/core/localDegrees';
import { translate } from '@/app/core/translate';
import { useWaterWarning } from '../useWaterWarning';

interface TargetTemperatureProps {
  /** The name of the mode that the temperature is for. */
  mode: string;
  range: NumberRange;
  /** In °C. */
  value: number;
  /**
   * Receives the confirmed temperature; closing the drawer is handled separately.
   */
  onChange: (celsius: number) => void;
}

/** Sets the water's temperature for the selected mode. */
export function TargetTemperature({ mode, range, value, onChange }: TargetTemperatureProps) {
  const [isOpen, setIsOpen] = useState(false);
  // `useWaterWarning` is a hook called inside this markup, so the row mustn't be put behind a
  // condition: hooks have to run in the same order at each drawing. It judges the parent's value,
  // not the one being tried in the drawer.
  return (
    <>
      <Item.Semantic
        title={translate('HPWH.SETTINGS.TARGET_TEMPERATURE')}
        description={useWaterWarning(value, 'temp')}
        feedback={{ label: localTemperature(value) }}
        leadingIcon={{ iconMonochromeName: 'icon.cross.temperature' }}
        interactionType="navigation"
        onPress={() => setIsOpen(true)}
        testID="target-temperature"
      />
      <TemperatureDrawer
        isVisible={isOpen}
        title={translate('HPWH.SETTINGS.SET_TARGET_TEMPERATURE')}
        description={translate('HPWH.SETTINGS.MODE_SELECTED', { mode })}
        value={value}
        range={range}
        onConfirm={onChange}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
