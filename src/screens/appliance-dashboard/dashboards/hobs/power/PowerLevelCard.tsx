/*
 * Draws one choice of a radio group as a card with a label. When selected, the card turns from
 * white to a gradient, gets a shadow and doubles its height to make room for a second row with a
 * note. It keeps no state of its own: the parent passes the selection and reacts to the press.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { LinearGradientBox } from '@/_shared/design-system/components/layout/LinearGradientBox';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useTextSize } from '@/_shared/design-system/components/useTextSize';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';

const SELECTED = ['rgba(37,139,183, 0.99)', '#0a648b'];
/**
 * Height of one row before it is adapted to the text size. At 54, a selected card is 108 high,
 * with 54 for the label and 54 for the note.
 */
const ROW = 54;

export function PowerLevelCard({
  label,
  isSelected,
  onPress,
}: {
  label: string;
  isSelected: boolean;
  onPress: () => void;
}) {
  // White is needed on the dark gradient. On the white card, undefined leaves the colour to the
  // text component.
  const color = isSelected ? colors.solidWhite : undefined;
  const height = useTextSize(ROW);
  return (
    <CustomPressable
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      onPress={onPress}
      style={[styles.card, isSelected && styles.raised]}
    >
      <LinearGradientBox
        colors={isSelected ? SELECTED : [colors.solidWhite, colors.solidWhite]}
        orientation="horizontal"
        height={isSelected ? 2 * height : height}
        style={styles.card}
      >
        <View style={[styles.row, { height }]}>
          <Typography variant="title_xs" color={color}>
            {label}
          </Typography>
        </View>
        {isSelected && (
          <View style={[styles.row, styles.note, { height }]}>
            <IconMonochrome name={GlyphMap['flash-on']} color={color} />
            <Typography variant="body_sm_regular" color={color}>
              {translate('IH.POWER_LEVEL_MANAGEMENT.MAXIMUN_LEVEL_ENERGY')}
            </Typography>
          </View>
        )}
      </LinearGradientBox>
    </CustomPressable>
  );
}

/**
 * The radius is set on both the pressable and the gradient box, as the shadow belongs to the outer
 * one and the fill to the inner one.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 12 },
  raised: { boxShadow: '0 4px 12px rgba(10, 100, 139, 0.25)' },
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: 8, marginHorizontal: 16 },
  note: { borderTopWidth: 1, borderTopColor: 'rgba(255, 255, 255, 0.3)' },
});
