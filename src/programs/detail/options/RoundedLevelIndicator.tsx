/*
 * Draws a score as a ring of four quarter arcs around an icon and the figures, with the title
 * below. The whole is one accessible element that reads out the title and the score.
 */
import { StyleSheet, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { QuarterArc } from '@/generated/icons/laundry';

const SIDE = 96;
/**
 * An arc reaches 4 + 43 = 47 from its edge, so two of them take 94 of the 96 and leave a gap of 2
 * between them.
 */
const INSET = 4;
const ARC = 43;

/** Clockwise from twelve o'clock. */
const corners = [
  { top: INSET, right: INSET },
  { bottom: INSET, right: INSET },
  { bottom: INSET, left: INSET },
  { top: INSET, left: INSET },
];

interface RoundedLevelIndicatorProps {
  title: string;
  score: number;
  total: number;
  icon: AnyIcon;
}

export function RoundedLevelIndicator({ title, score, total, icon }: RoundedLevelIndicatorProps) {
  const { colors } = useDesignSystem().semanticTkn;
  return (
    <View accessible accessibilityLabel={`${title} ${score}/${total}`} style={styles.whole}>
      <View style={styles.gauge}>
        {corners.map((corner, index) => {
          const rotate = `${index * 90}deg`;
          // Arcs fill in the order of `corners`: a score of 2 colours indexes 0 and 1, and 4 or
          // more colours the whole ring. `total` appears only in the text and doesn't scale the
          // arcs.
          const color = index < score ? colors.kuv_sem_color_accent_primary : colors.kuv_sem_color_indicator_tertiary;
          return (
            <View key={rotate} style={[styles.arc, corner, { transform: [{ rotate }] }]}>
              <QuarterArc color={color} />
            </View>
          );
        })}
        <IconMonochrome name={icon} colorKey="kuv_sem_color_accent_primary" />
        <Typography variant="body_md_bold">{`${score}/${total}`}</Typography>
      </View>
      <Typography variant="body_sm_regular">{title}</Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { alignItems: 'center', gap: 8 },
  gauge: { alignItems: 'center', justifyContent: 'center', width: SIDE, height: SIDE },
  arc: { position: 'absolute', width: ARC, height: ARC },
});
