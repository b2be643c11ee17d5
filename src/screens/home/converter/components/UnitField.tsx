/*
 * Draws a field that looks like a text field but is pressed to choose a unit. The caller owns the
 * unit and opens the list. Height and corners come from the design system's text field tokens.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { shortUnit, type KitchenUnit } from '../model/kitchenUnits';

/**
 * Without a unit the caption stands alone in the larger style, like a placeholder; with one it
 * shrinks and the short unit appears below it.
 */
const renderInputUnit = (unit?: KitchenUnit) => (
  <View style={styles.text}>
    <Typography variant={unit ? 'body_xs_regular' : 'body_md_regular'} color={colors.dimGrey}>
      {translate('HUBS.VIRTUAL_SCALE.UNIT')}
    </Typography>
    {unit && <Typography variant="body_md_bold">{shortUnit(unit)}</Typography>}
  </View>
);

interface UnitFieldProps {
  unit?: KitchenUnit;
  /** Identifies the field: source or target. */
  name: string;
  onPress: () => void;
}

export function UnitField({ unit, name, onPress }: UnitFieldProps) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  // These values come from a hook, so they can't be part of the static styles below.
  const look = {
    minHeight: componentTkn.textField.kuv_comp_textField_minHeight,
    borderRadius: componentTkn.textField.kuv_comp_textField_cornerRadius,
    borderColor: semanticTkn.colors.kuv_sem_color_stroke_outline_primary,
  };
  // The visible caption is the same for both fields, so the spoken label has to tell source from
  // target and adds the unit once there is one.
  return (
    <CustomPressable
      accessibilityLabel={unit ? `${name}: ${shortUnit(unit)}` : name}
      onPress={onPress}
      style={[styles.field, look]}
    >
      {renderInputUnit(unit)}
      <IconMonochrome name="icon.common.chevron-down" />
    </CustomPressable>
  );
}

/**
 * The fixed width keeps the neighbouring content in place when the unit's text changes.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    width: 129,
    paddingHorizontal: 12,
    borderWidth: 1,
    backgroundColor: colors.solidWhite,
  },
  text: { flex: 1 },
});
