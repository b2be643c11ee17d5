import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { ControlBox } from './ControlBox';
import type { ControlsProps } from './model/ControlsProps';
import { smallAppliances } from './model/smallAppliances';
import { usePlayStop } from './usePlayStop';

/** Sets the blender's speed. */
export function BlenderControls({ macAddress, isAtWork }: ControlsProps) {
  const reported = numberOf(useParameter('speedLevel'));
  const speed = useAppSelector(getStartProgram)?.[smallAppliances.BL.manualProgram]?.parameters?.speedLevel;
  const [chosen, setChosen] = useState<number>();
  const wish = chosen ?? numberOf(speed?.defaultValue) ?? 1;
  const { press, ...button } = usePlayStop(macAddress, 'BL', isAtWork);
  return (
    <ControlBox {...button} isAtWork={isAtWork} onPress={() => press({ speedLevel: wish })}>
      {/* The stepper has a padding of its own. */}
      <Box flexGrow={1} marginLeft={-16} marginRight={-16}>
        <Item.Stepper
          title={translate('SMALL_PROGRAM.SPEED')}
          value={isAtWork ? reported : wish}
          min={numberOf(speed?.minimumValue) ?? 1}
          max={numberOf(speed?.maximumValue) ?? 9}
          step={numberOf(speed?.incrementValue) ?? 1}
          onChange={setChosen}
          isDisabled={isAtWork}
          disabledReason={translate('COOKING_START.BUSY')}
        />
      </Box>
    </ControlBox>
  );
}
