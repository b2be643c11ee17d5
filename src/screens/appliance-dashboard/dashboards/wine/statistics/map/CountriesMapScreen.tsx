/*
 * Shows the wine countries twice, as markers on a world map and as a list below it, and both open
 * the wine list of the pressed country. The countries and bottle counts come from the store, while
 * `useCellarStatistics` requests the wines and the history behind them. The map is mounted only
 * after layout has reported a width, because its first view is calculated from that width.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { CountryFlag } from '../../components/CountryFlag';
import { useWineCountries } from '../../components/useWineCountries';
import { getTagValues } from '../../model/statistics/typeStats';
import { getCountryName } from '../../model/wineTexts';
import { getActiveCellarWineCountries, getPastFigures } from '../../state/statisticsSelectors';
import { StatFigure } from '../components/StatFigure';
import { VWCListItem } from '../components/VWCListItem';
import { useCellarStatistics } from '../useCellarStatistics';
import { WorldMap } from './components/WorldMap';
import { getCoordinatesList } from './model/mapPoints';

const HEIGHT = 340;

/** A map of the countries that the cellar's wines come from. */
export function VWCCountriesMapScreen() {
  // Used as a negative margin, so that the map's wrapper extends by one grid margin on both sides.
  const margin = useDesignSystem().semanticTkn.grid.kuv_sem_grid_columns_margin;
  const { status, askWines } = useCellarStatistics();
  const countries = useAppSelector(getActiveCellarWineCountries);
  // Undefined until the whole history is loaded. The tags are then left out, as a comparison with
  // nothing would show every bottle as new.
  const past = useAppSelector(getPastFigures)?.countries;
  const countryOrigin = useWineCountries();
  // 0 means not measured yet. The width is also the map's key, so a new width, for example after
  // rotation, mounts a new map that starts again with all points in sight.
  const [width, setWidth] = useState(0);
  // Keeps the same array between renders, since `WorldMap` draws the countries again whenever it
  // gets another one.
  const points = useMemo(() => getCoordinatesList(countries), [countries]);

  const nameOf = (code: string) => getCountryName(countryOrigin, code) ?? '';
  const openWines = (selectedCountry: string) =>
    NavigationService.navigate('WineList', {
      fromCountryStats: true,
      selectedCountry,
      countryName: nameOf(selectedCountry),
    });
  // A country without wines a month ago counts as 0 bottles, so all of today's bottles are an
  // increase.
  const bottlesThen = (code: string) => past?.find(({ country }) => country === code)?.bottles ?? 0;

  // The loading status goes first: a list that is empty only because the wines aren't there yet
  // isn't reported as an empty cellar.
  return (
    <PageFrame
      title={translate('WC.VIRTUAL_WINE_STATS_MAP.TITLE')}
      status={status ?? (countries.length === 0 ? 'empty' : undefined)}
      onRetry={askWines}
      emptyState={{ illustrationName: 'SEARCH', description: translate('WC.VIRTUAL_WINE_STATS_MAP.EMPTY') }}
    >
      <View
        style={[styles.map, { marginHorizontal: -margin }]}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {width > 0 && (
          <WorldMap key={width} points={points} nameOf={nameOf} onPress={openWines} width={width} height={HEIGHT}>
            <StatFigure
              title={translate('WC.VIRTUAL_WINE_STATS.COUNTRIES')}
              value={countries.length}
              tag={past && getTagValues(countries.length, past.length)}
            />
          </WorldMap>
        )}
      </View>
      <CardFrame borderRadius={16}>
        {countries.map(({ country, bottles }) => (
          <VWCListItem
            key={country}
            picture={<CountryFlag country={country} size={28} />}
            name={nameOf(country)}
            bottles={bottles}
            tag={past && getTagValues(bottles, bottlesThen(country))}
            onPress={() => openWines(country)}
            testID={`country-${country}`}
          />
        ))}
      </CardFrame>
    </PageFrame>
  );
}

/**
 * Reserves room for the map in the first render, when the width is still unknown.
 */
const styles = StyleSheet.create({ map: { minHeight: HEIGHT } });
