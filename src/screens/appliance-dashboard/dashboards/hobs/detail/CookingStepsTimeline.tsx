/*
 * Draws the phases of a program as a vertical timeline, with one row for each phase: a rail with a
 * circle on the left and a card with the phase's text on the right. The component keeps no state,
 * so progress follows from activePhase alone, which fills the circles up to that phase and
 * highlights the card of the current one.
 */
import { StyleSheet, View } from 'react-native';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { joined, phaseText } from '../hobTexts';
import type { CookingPhase } from '../model/phases';

interface CookingStepsTimelineProps {
  phases: readonly CookingPhase[];
  /** The number of the current phase. */
  activePhase?: number;
}

export function CookingStepsTimeline({ phases, activePhase = 0 }: CookingStepsTimelineProps) {
  const { colors } = useDesignSystem().semanticTkn;
  const accent = colors.kuv_sem_color_accent_primary;
  return (
    <View>
      {phases.map((entry, index) => {
        // Progress compares the phase's own number, whereas the card's heading counts positions.
        // If the list holds phases 1 and 3, the cards read 1 and 2, and an activePhase of 3 marks
        // the second one.
        const isActive = entry.phase === activePhase;
        // The outer ends of the rail get a line without colour instead of no line, as both halves
        // share the height and so keep the circle in the middle of its row.
        const line = (isDrawn: boolean) => <View style={[styles.line, isDrawn && { backgroundColor: accent }]} />;
        return (
          <View key={entry.phase} style={styles.row} testID="cooking-step">
            <View style={styles.rail}>
              {line(index > 0)}
              <View
                style={[
                  styles.circle,
                  { borderColor: accent },
                  entry.phase <= activePhase && { backgroundColor: accent },
                ]}
              />
              {line(index < phases.length - 1)}
            </View>
            <CardFrame
              flex={1}
              padding={16}
              gap={2}
              marginTop={4}
              marginBottom={4}
              borderRadiusKey="kuv_sem_border_radius_lg"
              backgroundColor={isActive ? colors.kuv_sem_color_indicator_tertiary : undefined}
            >
              <Typography variant="body_sm_regular">
                {joined(
                  translate('IH.DETAIL.PHASE', { number: index + 1 }),
                  entry.step && translate('IH.DETAIL.STEP', { number: entry.step }),
                  isActive && translate('IH.DETAIL.NOW'),
                )}
              </Typography>
              <Typography variant="body_md_bold">{phaseText(entry)}</Typography>
            </CardFrame>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  rail: { alignItems: 'center' },
  line: { flex: 1, width: 2 },
  circle: { width: 16, height: 16, borderRadius: 8, borderWidth: 2 },
});
