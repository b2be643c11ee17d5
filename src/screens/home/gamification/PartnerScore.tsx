/*
 * Draws the earned figures as one pressable card: a row of columns built from a table, then the
 * progress of the missions, then a motivational phrase. It holds no state, and the last two parts
 * appear only if there is something to show.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ProgressBar } from '@/_shared/design-system/components/progress/ProgressBar';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { numberText } from '@/app/core/units';
import type { UserStatistics } from '@/screens/content/gamification/state/gamificationSlice';

/**
 * The order here is the order on the card. The const assertion keeps the field names literal, so
 * that score[field] is checked against the props.
 */
const figures = [
  { field: 'seeds', icon: 'icon.vizeva.seeds', label: 'GAMIFICATION.VIZEVA.SEEDS' },
  { field: 'gems', icon: 'icon.vizeva.gems', label: 'GAMIFICATION.VIZEVA.GEMS' },
  { field: 'streak', icon: 'icon.vizeva.momentum', label: 'GAMIFICATION.VIZEVA.STREAK' },
] as const;

interface PartnerScoreProps {
  /**
   * Just the fields that the card draws, so a caller can pass the whole statistics.
   */
  score: Pick<UserStatistics, 'seeds' | 'gems' | 'streak' | 'missionsDone' | 'missionsTotal' | 'motivationalPhrases'>;
  onPress: () => void;
}

/** What the person has earned at the partner's. */
export function PartnerScore({ score, onPress }: PartnerScoreProps) {
  const { missionsDone: done, missionsTotal: total, motivationalPhrases } = score;
  // Serves as the visible line and as the label of the progress bar, so that both say the same.
  const missions = translate('GAMIFICATION.VIZEVA.MISSIONS', { done, total });
  // The progress is a percentage: 3 of 4 missions give 75. With a total of 0 the division would
  // have no usable result, so text and bar are left out together.
  return (
    <CardFrame
      onPress={onPress}
      gap={16}
      padding={16}
      borderRadiusKey="kuv_sem_border_radius_lg"
      testID="partner-score"
    >
      <Box flexDirection="row">
        {figures.map(({ field, icon, label }) => (
          <Box key={field} flex={1} alignItems="center" gap={2}>
            <IconMonochrome name={icon} />
            <Typography variant="title_sm">{numberText(score[field], 0)}</Typography>
            <Typography variant="body_sm_regular">{translate(label)}</Typography>
          </Box>
        ))}
      </Box>
      {total > 0 && (
        <Box gap={8}>
          <Typography variant="body_sm_bold">{missions}</Typography>
          <ProgressBar state="inProgressDeterminate" progress={(done / total) * 100} accessibilityLabel={missions} />
        </Box>
      )}
      {!!motivationalPhrases && <Typography variant="body_sm_regular">{motivationalPhrases}</Typography>}
    </CardFrame>
  );
}
