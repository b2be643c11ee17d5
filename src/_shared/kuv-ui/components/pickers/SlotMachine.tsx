import { StyleSheet, View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyTheme';
import { translate } from '@/app/core/translate';
import { IconChar } from '../visuals/IconChar';
import { Wheel, type WheelProps } from './Wheel';

export interface SlotMachineProps<Value> extends Pick<WheelProps<Value>, 'data' | 'height' | 'textSizes' | 'style'> {
  /** The value that is chosen now: its owner gives back what `setValue` has told it. */
  initialValue?: Value;
  setValue: (value: Value) => void;
  /** The unit, beside the chosen value. */
  text?: string;
  showDegreesLabel?: boolean;
  /** The same, for units that are no degrees. */
  showUnitText?: boolean;
  /** Marks the value as that of the probe. */
  isProbe?: boolean;
  accessibilityLabel?: string;
}

/** The wheel as the older screens know it. */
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
        <View style={styles.probe}>
          <IconChar iconName="hobs-general-probe" style={{ color: colors.veniceBlu }} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  probe: { position: 'absolute', top: 0, bottom: 0, left: 0, justifyContent: 'center', pointerEvents: 'none' },
});
