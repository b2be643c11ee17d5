/*
 * Shows a quantity between two round buttons that call back to the owner. The component keeps no
 * count: the owner changes it in the callbacks and passes the new text back as `quantity`. That
 * text is both displayed and handed to `SpokenChange`. One name labels the group and goes into the
 * labels of both buttons.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { RepeatedTaps } from '@/_shared/design-system/components/taps/RepeatedTaps';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families, sizes } from '@/_shared/design-system/model/legacyTheme';
import { SpokenChange } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { ButtonCircleIcon } from '../round-buttons/ButtonCircleIcon';
import { TypedText } from '../visuals/TypedText';

interface QuantitySelectorProps {
  /** The count with its unit, as it's shown. */
  quantity: string | number;
  onPressMinus?: () => void;
  onPressPlus?: () => void;
  /** The end of what there can be is reached. */
  isMinusDisabled?: boolean;
  /**
   * Limits are the owner's concern. `quantity` may be text such as "18 °C", so nothing here
   * compares it with a minimum or maximum.
   */
  isPlusDisabled?: boolean;
  /** Sets the count in a box. */
  numberInBox?: boolean;
  /** What is counted. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied after the built-in styles, so it can override the font and margins of the number, also
   * in the box.
   */
  quantityStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<TextStyle>;
}

/** A count between a minus and a plus. */
export function QuantitySelector(props: QuantitySelectorProps) {
  const { quantity, numberInBox = false, quantityStyle, iconStyle } = props;
  // The name is put into the button labels, so without one the minus reads "Decrease: Quantity".
  // Several selectors on one page need their own names to be told apart.
  const name = props.accessibilityLabel ?? translate('GLOBALS.GENERAL.QUANTITY');
  return (
    <View role="group" accessibilityLabel={name} style={[styles.quantityContainer, props.style]}>
      <RepeatedTaps>
        <ButtonCircleIcon
          iconName="minus-circle"
          accessibilityLabel={translate('DS.ACCESSIBILITY.DECREASE', { name })}
          disabled={props.isMinusDisabled}
          onPress={props.onPressMinus}
          iconStyle={iconStyle}
        />
        <SpokenChange text={String(quantity)} style={numberInBox && styles.numberInBox}>
          <TypedText style={[styles.quantityNumber, numberInBox && styles.inBox, quantityStyle]}>{quantity}</TypedText>
        </SpokenChange>
        <ButtonCircleIcon
          iconName="add-circle"
          accessibilityLabel={translate('DS.ACCESSIBILITY.INCREASE', { name })}
          disabled={props.isPlusDisabled}
          onPress={props.onPressPlus}
          iconStyle={iconStyle}
        />
      </RepeatedTaps>
    </View>
  );
}

/**
 * Without a box the number has a margin of 16 on each side. In the box that is split into 8
 * outside the border and 8 inside, so the buttons keep nearly the same distance. The minimum width
 * of 56 keeps the box from resizing between short numbers.
 */
const styles = StyleSheet.create({
  quantityContainer: { flexDirection: 'row', flexShrink: 0, alignItems: 'center' },
  quantityNumber: {
    flexShrink: 0,
    marginHorizontal: 16,
    textAlign: 'center',
    fontFamily: families.bold,
    fontSize: sizes.medium,
  },
  numberInBox: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 56,
    minHeight: 40,
    marginHorizontal: 8,
    borderWidth: 1,
    borderColor: colors.alto,
    borderRadius: 8,
    backgroundColor: colors.wildSand,
  },
  inBox: { marginHorizontal: 8 },
});
