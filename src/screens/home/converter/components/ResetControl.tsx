/*
 * Draws a reset button with a text and an arrow. The caller decides whether there is anything to
 * reset and does the resetting.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { ResetArrow } from '@/generated/icons/widgetPages';

export function ResetControl({ canReset, onPress }: { canReset: boolean; onPress: () => void }) {
  // Shared by text and arrow, so that both turn grey together while the button is disabled and
  // presses have no effect.
  const color = canReset ? colors.veniceBlu : colors.dimGrey;
  return (
    <Pressable
      accessibilityRole="button"
      disabled={!canReset}
      onPress={onPress}
      style={({ pressed }) => [styles.control, pressed && styles.pressed]}
    >
      <Typography variant="body_md_bold" color={color}>
        {translate('HUBS.WIDGET.VIRTUAL_LIBRA_HOME.CONVERT_SECTION.RESET')}
      </Typography>
      <ResetArrow color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  control: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
  pressed: { opacity: 0.5 },
});
