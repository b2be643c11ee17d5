/*
 * Loads the count of eco-delayed programs and shows its share of the total as a pie with a rating
 * below. The total comes from the figures the screen has already loaded, so just the delayed count
 * is requested here.
 */
import { FeedbackCard } from '../../components/FeedbackCard';
import { PendingFigure } from '../../components/PendingFigure';
import { PieChart } from '../../components/PieChart';
import { statisticsSlice } from '../../state/statisticsSlice';
import { useStatistics } from '../../useStatistics';
import { getEcoDelayPrograms } from '../model/ecoDelayShare';
import type { SectionProps } from '../model/SectionProps';

const { actions, selectors } = statisticsSlice;

export function EcoDelayShare({ request, figures: all, isDemoMode }: SectionProps) {
  const answer = useStatistics(actions.retrieveStatisticsEcoDelay(request), selectors.getEcoDelayStatistics);
  if (answer.status) return <PendingFigure {...answer} />;
  const { macAddress } = request;
  // The figures in the props belong to one appliance, so they are put under its MAC address to get
  // the same shape as the response.
  const { data, tips } = getEcoDelayPrograms(macAddress, isDemoMode, { [macAddress]: all }, answer.figures);
  // A zero share arrives as the text "0", which Number turns back into 0 for the pie.
  return (
    <>
      <PieChart
        icon="icon.cross.eco"
        shares={data.map(({ label, value, color }) => ({ label, color, value: Number(value) }))}
      />
      <FeedbackCard {...tips} />
    </>
  );
}
