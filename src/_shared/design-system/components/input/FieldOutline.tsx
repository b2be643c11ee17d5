/*
 * Draws a field's border from the two flags it's given and holds no state of its own.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useDesignSystem } from '../DesignSystemProvider';

interface FieldOutlineProps {
  isActive: boolean;
  hasError: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The border of every field. It's an overlay, so that the layout doesn't change when it becomes thicker. */
export function FieldOutline({ isActive, hasError, style }: FieldOutlineProps) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { colors, borders } = semanticTkn;
  const stroke = isActive ? colors.kuv_sem_color_indicator_primary : colors.kuv_sem_color_stroke_outline_primary;
  // An error decides the colour and activity the width: an active field with an error gets the
  // error colour in the thicker weight.
  const line = {
    borderColor: hasError ? colors.kuv_sem_color_state_error : stroke,
    borderWidth: isActive ? borders.kuv_sem_border_weight_2 : borders.kuv_sem_border_weight_1,
    borderRadius: componentTkn.textField.kuv_comp_textField_cornerRadius,
  };
  return <View style={[styles.outline, line, style]} />;
}

/**
 * The overlay covers the whole field, so without `pointerEvents: 'none'` it would catch the
 * touches meant for the input.
 */
const styles = StyleSheet.create({ outline: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
