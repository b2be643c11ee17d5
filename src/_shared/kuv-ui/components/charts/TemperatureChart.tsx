import { memo } from 'react';
import { translate } from '@/app/core/translate';
import { currentTempFormatted, getCurrentWeatherType } from '@/app/frame/utils/model/weather';
import type { GlyphName } from '@/media/icons/model/glyphs';
import { localeGetTemperatureUnit } from '@/platform/locale/temperatureUnit';
import { RightTriangle } from '../visuals/RightTriangle';
import { StatisticsChart } from './StatisticsChart';
import type { StatisticsChartProps } from './StatisticsChartProps';

interface TemperatureChartProps extends Pick<StatisticsChartProps, 'title' | 'buttons' | 'emptyText'> {
  data?: readonly {
    label: string;
    /** In degrees Fahrenheit, as forecasts have it. */
    temperature: number;
    /** The group of the weather and its code, such as "Rain" and 500. */
    weather?: string;
    code?: number;
  }[];
}

const glyphs: Record<string, GlyphName | undefined> = {
  Clouds: 'vokra317-weather-cloudy',
  Clear: 'vokra317-weather-sunny',
  Rain: 'vokra317-weather-rain',
  Thunderstorm: 'vokra317-weather-rain',
};

/** The course of the temperature in the person's unit, with the weather of each point. */
export const TemperatureChart = memo(function TemperatureChart({ data, ...props }: TemperatureChartProps) {
  const isCelsius = localeGetTemperatureUnit() === 'celsius';
  return (
    <StatisticsChart
      {...props}
      Mark={RightTriangle}
      data={data?.map(({ label, temperature, weather = '', code = 0 }) => {
        const value = currentTempFormatted(temperature, isCelsius);
        const key = getCurrentWeatherType(weather, code);
        const text = `${value} °${isCelsius ? 'C' : 'F'}`;
        return { label, value, text, note: key && translate(key), glyph: glyphs[weather] };
      })}
    />
  );
});
