/*
 * Turns the saved taste into a list of wines, each of which opens its details as a wine that can
 * be added. useTaste supplies the profile and the page status, suggestedWines picks the wines, and
 * the country names come from a separate hook. An existing profile without any match gets the
 * empty state, whose button leads to the survey.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { NewWine } from '@/services/model/records/wineRecords';
import { CountryFlag } from '../components/CountryFlag';
import { useWineCountries } from '../components/useWineCountries';
import { WineBottleImage } from '../components/WineBottleImage';
import { getVirtualWineTypeColor } from '../model/wineColors';
import { getCountryName, getWinePrice, WineTypesText } from '../model/wineTexts';
import { completionOf, suggestedWines } from './model/suggestedWines';
import { useTaste } from './useTaste';

/** The fields that only the wine's owner sets. */
const untried = { userRating: 0, favourite: false, tags: [] };

/**
 * One row of the list. Pressing it passes the wine on with the blank owner fields added, because
 * the details page is given a whole item and a suggestion has no rating, favourite mark or tags
 * yet.
 */
function SuggestedWine({ wine, countryName }: { wine: NewWine; countryName: string | undefined }) {
  const { type, name, grapes, country, price, image } = wine;
  // Shared by the small texts of the row; as const keeps the literal types that the props of
  // Typography need.
  const small = { variant: 'body_sm_regular', color: colors.doveGrey, numberOfLines: 1 } as const;
  // The hook inside the name's props is allowed because it runs on each render. Large text lifts
  // the limit of two lines. Wrapping and flattening the grapes accepts a single name as well as a
  // list: Merlot stays Merlot, and Merlot with Syrah becomes "Merlot, Syrah".
  return (
    <CustomPressable
      accessibilityLabel={name}
      onPress={() =>
        NavigationService.navigate('WineDetails', { item: { ...wine, ...untried }, isAddWine: true, byVivino: true })
      }
      style={styles.row}
      testID={`suggested-${name}`}
    >
      <WineBottleImage image={image} type={type} height={96} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <View style={[styles.dot, { backgroundColor: getVirtualWineTypeColor(type) }]} />
          <Typography {...small}>{translate(WineTypesText[type])}</Typography>
        </View>
        <Typography variant="title_sm" lineHeight={24} numberOfLines={useIsLargeText() ? undefined : 2}>
          {name}
        </Typography>
        <View style={styles.line}>
          <Typography {...small} style={styles.grape}>
            {[grapes].flat().join(', ')}
          </Typography>
          <CountryFlag country={country} />
          <Typography {...small} style={styles.country}>
            {countryName}
          </Typography>
          <Typography {...small}>{getWinePrice(price)}</Typography>
        </View>
      </View>
    </CustomPressable>
  );
}

/** Wines that match the person's taste. */
export function SuggestedWines() {
  const { profile, page } = useTaste();
  const countries = useWineCountries();
  // A profile at 0 has no answers to match, so it gives an empty list without asking for
  // suggestions.
  const wines = profile && completionOf(profile) > 0 ? suggestedWines(profile) : [];
  // Empty is reported only once there is a profile. Without one the list is empty too, but then
  // the status of useTaste has to show instead. The key joins name, wine yard and year, so two
  // suggestions must differ in at least one of them.
  return (
    <PageFrame
      title={translate('WC.TASTE.SUGGESTED')}
      status={profile && wines.length === 0 ? 'empty' : page.status}
      onRetry={page.onRetry}
      emptyState={{
        illustrationName: 'EMPTY_SEARCH',
        title: translate('WC.TASTE.NO_SUGGESTIONS'),
        description: translate('WC.TASTE.NO_SUGGESTIONS_DESCRIPTION'),
        button: { label: translate('WC.TASTE.START'), onPress: () => NavigationService.navigate('MyTaste') },
      }}
    >
      <View style={styles.list}>
        {wines.map((wine) => (
          <SuggestedWine
            key={[wine.name, wine.wineYard, wine.year].join()}
            wine={wine}
            countryName={getCountryName(countries, wine.country)}
          />
        ))}
      </View>
    </PageFrame>
  );
}

/**
 * The grapes take a fixed share of the line and the country takes the rest, which puts the price
 * at the end.
 */
const styles = StyleSheet.create({
  list: { gap: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: colors.solidWhite,
  },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 12, height: 12, borderRadius: 6 },
  grape: { width: '40%' },
  country: { flex: 1 },
});
