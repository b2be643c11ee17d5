/*
 * Shows one percentage twice in a card, as a figure beside the text and as a bar below it. The
 * component holds no state and passes the number on as it is, without limiting it, so the caller
 * has to keep it in range.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { CardView } from '@/_shared/kuv-ui/components/tiles/CardView';
import { IconSvgChar } from '@/_shared/kuv-ui/components/visuals/IconSvgChar';
import type { IconName } from '@/_shared/kuv-ui/components/visuals/model/IconName';
import { SimpleProgressiveBar } from '@/_shared/kuv-ui/components/visuals/SimpleProgressiveBar';
import { withUnit } from '@/app/core/units';

interface CardProgressiveBarProps {
  /**
   * Without an icon nothing is rendered in its place, and the column takes the whole width.
   */
  iconName?: IconName;
  /**
   * Also the accessibility label of the bar, which has no visible text of its own.
   */
  text: string;
  /** From 0 to 100. */
  percentageOfCompletion: number;
}

/** A progress bar with a text. */
export const CardProgressiveBar = ({ iconName, text, percentageOfCompletion }: CardProgressiveBarProps) => (
  <CardView style={styles.card}>
    {iconName && <IconSvgChar iconName={iconName} color={colors.veniceBlu} width={40} style={styles.icon} />}
    <View style={styles.column}>
      <View style={styles.line}>
        <Typography variant="body_md_regular" color={colors.mineShaft} style={styles.text}>
          {text}
        </Typography>
        <Typography variant="body_md_bold" color={colors.mineShaft}>
          {withUnit(percentageOfCompletion, '%')}
        </Typography>
      </View>
      <SimpleProgressiveBar
        percentageOfCompletion={percentageOfCompletion}
        colorBar={colors.veniceBlu}
        accessibilityLabel={text}
        style={styles.bar}
      />
    </View>
  </CardView>
);

/**
 * The flex of the text pushes the percentage to the end of its line and lets a long text wrap
 * instead of pushing it out.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  icon: { fontSize: 40 },
  column: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
  bar: { maxWidth: '100%' },
});
