/*
 * Lays out an icon beside two lines of text, the label above and the value in bold below. Both
 * texts are drawn as they come, so the caller translates them and adds units.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';

interface ProgramDetailsInfoProps {
  svgComponent: ReactNode;
  description: string;
  value: string;
  /**
   * Puts the value in capitals. The description keeps its case.
   */
  uppercaseDesc?: boolean;
  /**
   * Comes after the row's own style, so it overrides the same properties there, such as `gap`.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A program's value with an icon and a label, shown below the program's name. */
export function ProgramDetailsInfo(props: ProgramDetailsInfoProps) {
  const { svgComponent, description, value, uppercaseDesc, containerStyle } = props;
  return (
    <View style={[styles.row, containerStyle]}>
      {svgComponent}
      <View>
        <Typography variant="body_sm_regular" color={colors.mineShaft}>
          {description}
        </Typography>
        <Typography variant="body_sm_bold" color={colors.mineShaft} style={uppercaseDesc && styles.capitals}>
          {value}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  capitals: { textTransform: 'uppercase' },
});
