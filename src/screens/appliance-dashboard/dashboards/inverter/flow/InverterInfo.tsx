/*
 * Draws the round button in the middle of the energy map, whose icon and colours tell whether the
 * inverter is in error, without values or working. It keeps no state and leaves the press to its
 * parent.
 */
import { StyleSheet } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { theme } from '@/_shared/design-system/model/kitTheme';
import { translate } from '@/app/core/translate';
import { IconErrorInverterInfo, IconInverter } from '@/generated/icons/kit';
import { CENTRE_SIZE } from '../model/flowMap';

const { colors } = theme;

interface InverterInfoProps {
  onPress: () => void;
  error?: boolean;
  /** There are no current values. It can still be pressed. */
  disabled?: boolean;
}

/** The inverter in the centre of the energy flow. */
export function InverterInfo({ onPress, error = false, disabled = false }: InverterInfoProps) {
  const Icon = error ? IconErrorInverterInfo : IconInverter;
  // `disabled` takes precedence for the ground and the icon's colour, while `error` still decides
  // the icon and the border. `InverterGroup` never sets both, as it disables the button just when
  // there is no error.
  const ground = error ? colors['red-600'] : colors['black-100'];
  return (
    <CustomPressable
      accessibilityLabel={translate('IN.DETAIL_HEADER_TITLE.INVERTER_INFO')}
      onPress={onPress}
      style={[
        styles.disc,
        { backgroundColor: disabled ? colors['grey-500'] : ground },
        error && { borderWidth: 3, borderColor: colors['grey-500'] },
      ]}
      pressableStyle={styles.pressed}
      testID="node-INVERTER_INFO"
    >
      <Icon size={40} color={disabled ? 'grey-100' : 'white-100'} />
    </CustomPressable>
  );
}

/**
 * `pressed` repeats the disc's radius so that its lighter colour keeps to the round shape.
 */
const styles = StyleSheet.create({
  disc: {
    width: CENTRE_SIZE,
    height: CENTRE_SIZE,
    borderRadius: CENTRE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { borderRadius: CENTRE_SIZE / 2, backgroundColor: 'rgba(255, 255, 255, 0.25)' },
});
