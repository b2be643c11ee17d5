/*
 * Draws a card with a title and a row of columns that scrolls sideways, one for each forecast
 * entry. For each entry weatherOf decides the kind of weather, which then picks both the icon and
 * the spoken label. It keeps no state and shows the entries in the order given.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { IconCloudy, IconRain, IconSunny, IconWind } from '@/generated/icons/kit';
import { getIconColor } from '@/media/icons/model/getIconColor';
import { weatherOf } from '@/screens/appliance-dashboard/dashboards/laundry/model/weather';

interface ForecastItem {
  /** Per cent. */
  clouds?: number;
  /** Metres a second. */
  windSpeed?: number;
  /**
   * Shown under the icon, and also the key of the column, so it should be unique within the list.
   * Without it the position serves as key.
   */
  text?: string;
}

/**
 * Indexed by the result of weatherOf, so each kind it can return needs an entry here.
 */
const icons = { RAINY: IconRain, CLOUDY: IconCloudy, WINDY: IconWind, SUNNY: IconSunny };

/** The weather hour by hour. */
export function WeatherForecast({ title, data }: { title: string; data: readonly ForecastItem[] }) {
  return (
    <View style={styles.card}>
      <Typography variant="body_md_bold">{title}</Typography>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {data.map(({ clouds, windSpeed, text = '' }, place) => {
          const weather = weatherOf({ clouds: { all: clouds }, wind: { speed: windSpeed } });
          const Icon = icons[weather];
          // The icon alone tells a screen reader nothing, so the column is read as one element:
          // its time, then the name of the weather.
          const label = `${text} ${translate(`GLOBALS.FORECAST.${weather}`)}`;
          return (
            <View key={text || place} accessible accessibilityLabel={label} style={styles.column}>
              <Icon width={24} height={24} />
              <Typography variant="body_sm_regular" textAlign="center">
                {text}
              </Typography>
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
}

WeatherForecast.displayName = 'WeatherForecast';

const styles = StyleSheet.create({
  card: { padding: 12, borderRadius: 10, backgroundColor: getIconColor({ color: 'white-100' }) },
  row: { gap: 20, marginTop: 8 },
  column: { minWidth: 38, alignItems: 'center', gap: 4 },
});
