/*
 * Turns a probe report into the props of a ProgramCard, with texts for the end, the target
 * temperature and the duration.
 */
import type { ProgramCardProps } from '@/_shared/blocks/program-cards/ProgramCard';
import { momentText } from '@/app/core/dates';
import { NavigationService } from '@/app/core/NavigationService';
import { cookingTitle, courseOf, elapsedText } from '../model/cookingReport';
import type { TempScale } from '../model/Probe';
import type { ProbeProgram } from '../model/ProbeProgram';
import { probeTemperatureText } from '../model/temperatures';

/** A finished cooking as a card that opens its report. */
export function reportCard(report: ProbeProgram, scale: TempScale, today: Date): ProgramCardProps {
  // Both times are in seconds, while momentText takes milliseconds: an end of 1000 is passed on as
  // 1000000.
  const { start, end } = courseOf(report);
  return {
    title: cookingTitle(report),
    description: momentText(end * 1000, today),
    facts: [
      { icon: 'icon.cross.temperature', text: probeTemperatureText(report.targetTemperature, scale) },
      { icon: 'icon.cross.time', text: elapsedText(start, end) },
    ],
    isFavourite: !!report.isFavorite,
    // The report screen looks for this value among the startTimeStamp fields, so `start` has to
    // equal the one in the report.
    onPress: () => NavigationService.navigate('ProbeCookingReport', { startTimeStamp: start }),
  };
}
