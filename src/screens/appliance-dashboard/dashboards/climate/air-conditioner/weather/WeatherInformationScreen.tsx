/*
 * Draws the weather page of the open unit: the first entry as the current weather with humidity,
 * sunrise and sunset, the others as lists under a heading per day. The MAC address from
 * useOpenUnit goes into useForecast, whose status and retry are handed on to the page frame. The
 * day texts depend on useToday, so the grouping is computed anew when the day changes.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { Item } from '@/_shared/design-system/components/items/Item';
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { List } from '@/_shared/design-system/components/items/List';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { nearDayText, timeText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { NO_VALUE, withUnit } from '@/app/core/units';
import { useToday } from '@/app/core/useToday';
import { StaleWhileOffline } from '../../../../components/StaleWhileOffline';
import { skyOf, timeOfSeconds, type ForecastEntry } from '../model/sky';
import { useOpenUnit } from '../useOpenUnit';
import { CurrentWeather } from './CurrentWeather';
import { useForecast } from './useForecast';

/**
 * Takes seconds, as the forecast gives them. A missing time gives NO_VALUE, and so does 0.
 */
const clock = (seconds: number | undefined) => (seconds ? timeText(timeOfSeconds(seconds)) : NO_VALUE);

export function WeatherInformation() {
  const { city, entries, status, retry } = useForecast(useOpenUnit());
  // For an empty list, now is undefined and later is empty, so neither the current weather nor a
  // day section is drawn.
  const [now, ...later] = entries;
  const today = useToday();
  // The text is both the criterion for grouping and the heading, so entries belong together
  // exactly if their day texts are equal.
  const dayOf = ({ dt }: ForecastEntry) => nearDayText(dt * 1000, today);

  // The entry's time is its key, so two entries in one section must not share the same dt.
  function row(entry: ForecastEntry) {
    const { picture, text, temperature } = skyOf(entry, city);
    return (
      <ItemFrame key={entry.dt}>
        <Illustration name={picture} size="xs" />
        <ItemCore title={clock(entry.dt)} description={text} />
        <Typography variant="body_md_bold">{temperature}</Typography>
      </ItemFrame>
    );
  }

  // A Set keeps the order of insertion, so the sections follow the order of the entries. If later
  // holds 21:00 of one day and 00:00 and 03:00 of the next, the first section gets one row and the
  // second gets two.
  return (
    <PageFrame
      title={city?.name ?? translate('AC.WEATHER.TITLE')}
      status={status}
      onRetry={retry}
      emptyState={{ illustrationName: 'CLOUDY_DAY', title: translate('AC.WEATHER.NO_FORECAST') }}
    >
      <StaleWhileOffline />
      {now && (
        <Box gap={16}>
          <CurrentWeather {...skyOf(now, city)} />
          <List.Item>
            <Item.Inline title={translate('AC.WEATHER.HUMIDITY')} feedback={withUnit(now.main.humidity, '%')} />
            <Item.Inline title={translate('AC.WEATHER.SUNRISE')} feedback={clock(city?.sunrise)} />
            <Item.Inline title={translate('AC.WEATHER.SUNSET')} feedback={clock(city?.sunset)} />
          </List.Item>
        </Box>
      )}
      {[...new Set(later.map(dayOf))].map((day) => (
        <PageSection key={day} title={day.toLocaleUpperCase()}>
          <List.Item>{later.filter((entry) => dayOf(entry) === day).map(row)}</List.Item>
        </PageSection>
      ))}
    </PageFrame>
  );
}
