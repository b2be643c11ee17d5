/*
 * Shows a wine's main values beside its bottle and reports each press to the parent, without
 * changing anything itself. The year, price and position are buttons that call the matching
 * callback, and the quantity has a plus and a minus. New values arrive through `wine` after the
 * parent has changed it. The only thing requested here is the list of countries, by
 * `useWineCountries`.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { QuantitySelector } from '@/_shared/kuv-ui/components/inputs/QuantitySelector';
import { translate } from '@/app/core/translate';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { getTypeAndCountryText, getWinePosition, getWinePrice } from '../model/wineTexts';
import { CountryFlag } from './CountryFlag';
import { useWineCountries } from './useWineCountries';
import { WineHead } from './WineHead';

/**
 * The value is the visible text. The label is only read out, as in "label: value", because the
 * value alone doesn't say what it stands for.
 */
interface PillProps {
  label: string;
  value: string;
  onPress: () => void;
  testID: string;
}

const Pill = ({ label, value, onPress, testID }: PillProps) => (
  <CustomPressable accessibilityLabel={`${label}: ${value}`} onPress={onPress} style={styles.pill} testID={testID}>
    <Typography variant="body_sm_bold" numberOfLines={1}>
      {value}
    </Typography>
  </CustomPressable>
);

interface WineSummaryProps {
  /**
   * An empty country hides the line with the flag. A missing year is replaced by a text, so that
   * its button never becomes blank and can still be pressed to enter one.
   */
  wine: WineBottle;
  onPressPlus: () => void;
  /**
   * The minus is disabled below 1. With a quantity of 1 it still works, so the last bottle can be
   * taken out and the wine stays on the page with 0.
   */
  onPressMinus: () => void;
  onChangeVintage: () => void;
  onChangePrice: () => void;
  onChangePosition: () => void;
}

/** A stored wine with its picture, and the values that are changed most often. */
export function WineSummary({ wine, onPressPlus, onPressMinus, ...change }: WineSummaryProps) {
  // Undefined until the static data is in the store. The texts are computed again when it arrives.
  const countries = useWineCountries();
  const { countryText, typeText } = getTypeAndCountryText(countries, wine.country, wine.type);
  // A text key, as it goes through `translate` below. If it's empty, the button asks for a
  // position instead.
  const position = getWinePosition(wine.position);
  return (
    <WineHead wine={wine}>
      <View style={styles.title}>
        <Typography variant="title_sm" headingLevel={1} numberOfLines={3}>
          {wine.name}
        </Typography>
        <Typography variant="body_sm_regular" numberOfLines={2}>
          {wine.wineYard}
        </Typography>
        <Typography variant="body_sm_regular">{typeText}</Typography>
        {wine.country !== '' && (
          <View style={styles.row}>
            <CountryFlag country={wine.country} />
            <Typography variant="body_sm_regular" style={styles.shrinks}>
              {countryText}
            </Typography>
          </View>
        )}
      </View>
      <View style={styles.pills}>
        <Pill
          label={translate('WC.EDIT_BOTTLE_TAB_WINE_TRAITS.VINTAGE')}
          value={wine.year?.toString() ?? translate('WC.VIRTUAL_WINE_DETAILS.NO_YEAR')}
          onPress={change.onChangeVintage}
          testID="wine-year"
        />
        <Pill
          label={translate('WC.VIRTUAL_WINE_DETAILS.PRICE')}
          value={getWinePrice(wine.price)}
          onPress={change.onChangePrice}
          testID="wine-price"
        />
      </View>
      <QuantitySelector
        quantity={wine.quantity}
        accessibilityLabel={translate('WC.VIRTUAL_WINE_DETAILS.BOTTLES')}
        isMinusDisabled={wine.quantity < 1}
        onPressMinus={onPressMinus}
        onPressPlus={onPressPlus}
        style={styles.quantity}
      />
      <CustomPressable onPress={change.onChangePosition} testID="wine-position">
        <Typography variant="body_sm_bold" color={colors.veniceBlu}>
          {translate(position || 'WC.VIRTUAL_WINE_DETAILS.CHOOSE_POSITION')}
        </Typography>
      </CustomPressable>
    </WineHead>
  );
}

/**
 * The title's minimum height keeps the buttons below in the same place for short and long names.
 * Both pills have `flex: 1` and so share the width equally, whatever their values are. Their
 * radius is half their height, which makes the ends round.
 */
const styles = StyleSheet.create({
  title: { gap: 4, minHeight: 120 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinks: { flexShrink: 1 },
  pills: { flexDirection: 'row', gap: 16 },
  pill: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 40,
    paddingHorizontal: 8,
    borderRadius: 20,
    backgroundColor: colors.jaggedIce,
  },
  quantity: { alignSelf: 'flex-start', borderRadius: 22, backgroundColor: colors.solidWhite },
});
