/*
 * Shows a bottle's picture next to its name, vintage, price and number of bottles. It holds no
 * state: the values come from the draft, and each change goes up as a part of it. A wine that the
 * rating service knows has its name and winery as plain text and no link for a photo. The link
 * opens another page, and the picture returns through the draft, not through this component.
 */
import { StyleSheet } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { QuantitySelector } from '@/_shared/kuv-ui/components/inputs/QuantitySelector';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { WineHead } from '../../components/WineHead';
import type { BottleDraft } from '../model/bottleDraft';
import { isVintage, validateNumberInput } from '../model/wineNumbers';
import { mandatory } from './mandatory';

interface EditBottleHeaderProps {
  /**
   * The year and the price are kept as texts, so that half-typed numbers survive, while the
   * quantity is a number.
   */
  draft: BottleDraft;
  /**
   * Gets an object with a single changed field, which the parent has to merge.
   */
  onChange: (changed: Partial<BottleDraft>) => void;
  /** The rating service knows the wine, so its name can't be edited. */
  isKnown: boolean;
  /** The minimum number of bottles. */
  fewestBottles: number;
  /** When adding a wine that is already in the list, the number of its bottles there. */
  present?: number;
}

/** A wine's picture with the most important fields. */
export function EditBottleHeader({ draft, onChange, isKnown, fewestBottles, present = 0 }: EditBottleHeaderProps) {
  // The quantity is counted up and down from this value. Minus is disabled once it reaches
  // fewestBottles, so it stops at 1 when adding and can go down to 0 when editing; plus has no
  // limit here.
  const { name, wineYard, quantity, year, price } = draft;
  // Makes the handler for one field, whose name is both the rule to check by and the key in the
  // draft. For the price, '12,50' is passed on as that text, while '12a' is dropped and the field
  // keeps what it had.
  const change = (field: 'year' | 'price') => (text: string) => {
    // This only judges whether a text may be typed. A year that passes can still be incomplete,
    // which isVintage reports below the field without blocking the typing.
    if (validateNumberInput(field, text)) onChange({ [field]: text });
  };
  // The head gets the draft instead of the stored wine, so it can follow changes that aren't saved
  // yet.
  return (
    <WineHead wine={draft}>
      {isKnown ? (
        <>
          <Typography variant="title_sm" headingLevel={1}>
            {name}
          </Typography>
          <Typography variant="body_sm_regular">{wineYard}</Typography>
        </>
      ) : (
        <TextField
          label={mandatory('WC.EDIT_BOTTLE.NAME')}
          value={name}
          maxLength={80}
          onChange={(text) => onChange({ name: text })}
          testID="bottle-name"
        />
      )}
      <TextField
        label={translate('WC.EDIT_BOTTLE_TAB_WINE_TRAITS.VINTAGE')}
        value={year}
        keyboardType="number-pad"
        errorMessage={isVintage(year) ? undefined : translate('WC.ADD_BOTTLE.YEAR_WRONG')}
        onChange={change('year')}
        testID="bottle-year"
      />
      <TextField
        label={translate('WC.EDIT_BOTTLE.PRICE')}
        value={price}
        keyboardType="decimal-pad"
        onChange={change('price')}
        testID="bottle-price"
      />
      <QuantitySelector
        quantity={translate('WC.GENERAL.BOTTLES', { count: quantity })}
        accessibilityLabel={translate('WC.VIRTUAL_WINE_DETAILS.BOTTLES')}
        isMinusDisabled={quantity <= fewestBottles}
        onPressMinus={() => onChange({ quantity: quantity - 1 })}
        onPressPlus={() => onChange({ quantity: quantity + 1 })}
        style={styles.quantity}
      />
      {present > 0 && (
        <Typography variant="body_sm_regular">
          {translate('WC.ADD_BOTTLE.IN_LIST', { bottles: translate('WC.GENERAL.BOTTLES', { count: present }) })}
        </Typography>
      )}
      {!isKnown && (
        <Box alignItems="flex-start">
          <LinkButton
            label={translate(draft.image ? 'WC.EDIT_BOTTLE.OTHER_PHOTO' : 'WC.EDIT_BOTTLE.ADD_PHOTO')}
            onPress={() => NavigationService.navigate('BottlePhotoUpload')}
          />
        </Box>
      )}
    </WineHead>
  );
}

const styles = StyleSheet.create({
  quantity: { alignSelf: 'flex-start', borderRadius: 22, backgroundColor: colors.solidWhite },
});
