/*
 * Draws a counter as a line of text with a number, and as an arc with its percentage. The arc and
 * the percentage come from the same percentageLeft result, so they agree. The number in the text
 * can be set separately by the caller, and children such as buttons go below the arc.
 */
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { percentageLeft, type CleaningCounter } from '@/appliances/maintenance/model/ApplianceMaintenance';
import { ArcRadialGradient } from '@/media/icons/GradientPictures';
import { MaintenanceNeeded } from './MaintenanceNeeded';
import { SectionCard } from './SectionCard';

interface Props {
  /** Text keys. */
  name: string;
  remainingText: string;
  /**
   * If left out, the count is shown: a counter with count 12 and remaining 18 shows 12.
   */
  remainingCycles?: number;
  /**
   * Its own remaining value decides on the warning, at 0 or below, even if remainingCycles is
   * clamped.
   */
  counter: CleaningCounter;
  children?: ReactNode;
  testID?: string;
}

/** A counter as an arc, which empties towards the next cleaning. */
export function GaugeCard({ name, remainingText, counter, remainingCycles = counter.count, children, testID }: Props) {
  const percentage = percentageLeft(counter);
  return (
    <SectionCard testID={testID}>
      <SectionTitle variant="title_xs">{translate(name)}</SectionTitle>
      <Box flexDirection="row" flexWrap="wrap" gap={4}>
        <Typography variant="body_md_regular">{translate(remainingText)}: </Typography>
        <Typography variant="body_md_bold">{remainingCycles}</Typography>
      </Box>
      <Box alignItems="center" gap={4}>
        <ArcRadialGradient percentage={percentage} width={180} height={102} />
        <Typography variant="title_md">{percentage}%</Typography>
        {counter.remaining <= 0 && <MaintenanceNeeded />}
      </Box>
      {children}
    </SectionCard>
  );
}
