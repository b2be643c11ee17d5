/*
 * Requests an air conditioner's readings, shows a pending figure as long as the answer has a
 * status, and then matches the readings to the columns by name. The total is the sum of the bars,
 * so a reading that finds no column counts in neither. The room temperature is the mean over the
 * readings themselves, with or without a column.
 */
import { Figures } from '@/_shared/blocks/statistics/Figures';
import { StatisticsChart } from '@/_shared/blocks/statistics/StatisticsChart';
import { translate } from '@/app/core/translate';
import { temperatureText, withUnit } from '@/app/core/units';
import { PendingFigure } from '../../components/PendingFigure';
import { statisticsSlice, type AcRequest } from '../../state/statisticsSlice';
import { useStatistics } from '../../useStatistics';
import { byPlace, localHour } from '../model/acChartData';
import { roomTemperatureOf } from '../model/byStep';

const { actions, selectors } = statisticsSlice;

interface ReadingsProps {
  request: AcRequest;
  /** `name` is the bar's name in the response. */
  columns: readonly { name: string; label: string }[];
}

/** The energy that the running has taken, and how warm the room was meanwhile. */
export function Readings({ request, columns }: ReadingsProps) {
  const answer = useStatistics(actions.retrieveInfluxStatistics(request), selectors.getInfluxStatistics);
  if (answer.status) return <PendingFigure {...answer} />;

  const readings = answer.figures[request.macAddress] || [];
  if (readings.length === 0) return null;
  // Hours arrive in UTC and are converted first, as the columns bear local names. Of two columns
  // with the same name, the second takes the second reading, so both lists must run in the same
  // order. A missing reading or a null becomes 0.
  const energy = byPlace(
    columns.map(({ name }) => name),
    readings.map(({ date, kWh }) => [request.step === 'hour' ? localHour(date) : date, kWh] as const),
  ).map((kWh) => kWh ?? 0);
  const title = translate('STATISTICS.ENERGY_USED');

  return (
    <>
      <Figures
        figures={[
          {
            label: title,
            value: withUnit(
              energy.reduce((sum, kWh) => sum + kWh, 0),
              'kWh',
            ),
          },
          { label: translate('AC.STATISTICS.ROOM_TEMPERATURE'), value: temperatureText(roomTemperatureOf(readings)) },
        ]}
      />
      <StatisticsChart title={title} unit="kWh" columns={columns} series={[{ name: title, values: energy }]} />
    </>
  );
}
