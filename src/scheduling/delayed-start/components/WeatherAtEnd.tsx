/*
 * Asks for the unit's forecast, picks the entry for the given end and words it as a remark. Rain
 * gets a tip of its own in place of the usual description.
 */
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getForcastInfoNewDesign } from '@/programs/start/model/getForcastInfoNewDesign';
import { forecastAt } from '@/programs/start/model/rainAt';
import { weatherOf } from '@/screens/appliance-dashboard/dashboards/laundry/model/weather';
import { utilsSlice } from '@/services/state/utilsSlice';
import { StartRemark } from './StartRemark';

/** The weather at the end of the program, for hanging out the washing. Renders nothing without a forecast. */
export function WeatherAtEnd({ macAddress, end }: { macAddress: string; end: number }) {
  const dispatch = useAppDispatch();
  const forecast = useAppSelector((state) => utilsSlice.selectors.forecast(state)[macAddress]);
  // Depends on the unit but not on `end`, so turning the wheel picks another entry from the stored
  // forecast without a new request.
  useEffect(() => {
    dispatch(utilsSlice.actions.retrieveWeatherForecast(macAddress));
  }, [dispatch, macAddress]);

  const entry = forecastAt(forecast, end);
  // The return has to stay below the hooks, which React needs to run in the same order on each
  // render.
  if (!entry) return null;
  const { icon, description } = getForcastInfoNewDesign(entry);
  const text =
    weatherOf(entry) === 'RAINY'
      ? translate('WASHING_CMD&CTRL.SCHEDULE_CYCLE_WEATHER.BAD_WEATHER_TIPS')
      : translate('DELAYED_START.WEATHER', { weather: translate(description) });
  return <StartRemark icon={icon} text={text} />;
}
