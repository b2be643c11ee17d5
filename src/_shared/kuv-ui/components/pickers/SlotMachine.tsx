import { View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { IconChar } from '../visuals/IconChar';
import { Wheel, type WheelProps } from './Wheel';

export interface SlotMachineProps<Value> extends Pick<WheelProps<Value>, 'data' | 'height' | 'textSizes' | 'style'> {
  /** The current value. It's controlled: pass back what `setValue` was called with. */
  initialValue?: Value;
  setValue: (value: Value) => void;
  /** The unit, beside the chosen value. */
  text?: string;
  showDegreesLabel?: boolean;
  /** Also a unit, for values that aren't degrees. */
  showUnitText?: boolean;
  /** Marks the value as that of the probe. */
  isProbe?: boolean;
  accessibilityLabel?: string;
}

/** The wheel with the props of the older screens. */
export function SlotMachine<Value>(props: SlotMachineProps<Value>) {
  const {
    initialValue,
    setValue,
    text = '',
    showDegreesLabel = true,
    showUnitText = false,
    isProbe,
    style,
    ...wheel
  } = props;
  return (
    <View style={style}>
      <Wheel
        {...wheel}
        accessibilityLabel={wheel.accessibilityLabel ?? translate('DS.ACCESSIBILITY.VALUE')}
        value={initialValue}
        onChange={setValue}
        unit={showDegreesLabel || showUnitText ? text.trim() : ''}
      />
      {isProbe && (
        <Box position="absolute" top={0} bottom={0} left={0} justifyContent="center" pointerEvents="none">
          <IconChar iconName="hobs-general-probe" style={{ color: colors.veniceBlu }} />
        </Box>
      )}
    </View>
  );
}
