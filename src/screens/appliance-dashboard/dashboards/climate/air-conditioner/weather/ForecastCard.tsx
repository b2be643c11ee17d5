/*
 * Shows the first forecast entry for a unit's location as a card that leads to the weather page.
 * useForecast supplies entries and status: a skeleton stands in while loading, and a press on the
 * finished card dispatches a GPS check that carries the routes for both outcomes.
 */
import { SkeletonRow } from '@/_shared/design-system/components/layout/SkeletonRow';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch } from '@/app/core/hooks';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { enrollmentActions } from '@/screens/enrollment/state/enrollmentSlice';
import { DetailCard } from '../components/DetailCard';
import { skyOf } from '../model/sky';
import { CurrentWeather } from './CurrentWeather';
import { useForecast } from './useForecast';

/** The weather at a unit's location; for a group, at that of its representative member. */
export function ForecastCard({ macAddress, isGroup = false }: { macAddress: string; isGroup?: boolean }) {
  const dispatch = useAppDispatch();
  const { city, entries, status, retry } = useForecast(macAddress);
  const title = city?.name ?? translate('AC.WEATHER.TITLE');
  const [now] = entries;

  if (status === 'loading') return <SkeletonRow />;
  // Covers a failed request as well as an answer without usable entries, since both leave nothing
  // to draw. The press on the card then retries instead of opening the weather page.
  if (!now) {
    return (
      <DetailCard title={title} linkLabel={translate('GLOBALS.GENERAL.TRY_AGAIN')} onDetailPress={retry}>
        <Typography variant="body_md_regular">{translate('AC.WEATHER.NO_FORECAST')}</Typography>
      </DetailCard>
    );
  }

  const check = enrollmentActions.enrollGpsCheck({
    deniedRoute: Screen.DeniedWeatherInformation,
    grantedRoute: Screen.WeatherInformation,
    paramNavigation: { isGroup },
  });
  return (
    <DetailCard title={title} onDetailPress={() => dispatch(check)} testID="forecast-card">
      <CurrentWeather {...skyOf(now, city)} />
    </DetailCard>
  );
}
