/*
 * Collects type, country, winery, region and grapes for a wine that is entered by hand. The draft
 * belongs to the parent, and each field reports just its own change through onChange. When the
 * form opens it asks the store for the countries, grapes and regions, which fill the country
 * drawer and the suggestions once they arrive. Type and country are picked in drawers that share
 * one state.
 */
import { useEffect, useState } from 'react';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { compareNames } from '@/app/core/languageTag';
import { translate } from '@/app/core/translate';
import { Bottle } from '../../components/Bottle';
import { CountryFlag } from '../../components/CountryFlag';
import { wineTypes } from '../../model/wineEnums';
import { getCountryName, WineTypesText } from '../../model/wineTexts';
import { wineCellarSlice } from '../../state/wineCellarSlice';
import { getBottleStored } from '../../state/wineSelectors';
import type { BottleDraft } from '../model/bottleDraft';
import { AutocompleteField } from './AutocompleteField';
import { mandatory } from './mandatory';

const { actions, selectors } = wineCellarSlice;

interface BottleDetailsFormProps {
  draft: BottleDraft;
  /**
   * Receives only the fields that changed, so the parent has to merge them into the draft.
   */
  onChange: (changed: Partial<BottleDraft>) => void;
}

/** The fields that have to be filled in for a wine that the rating service doesn't know. */
export function BottleDetailsForm({ draft, onChange }: BottleDetailsFormProps) {
  const dispatch = useAppDispatch();
  // Grapes and regions fall back to empty lists until they are loaded, which just means no
  // suggestions. The country data has no fallback and may be undefined below.
  const { countryOrigin, grapes = [], regions = [] } = useAppSelector(selectors.getStaticData);
  // Names the open drawer, or is undefined when both are closed. With one state for two drawers
  // they can't be open together.
  const [choosing, setChoosing] = useState<'type' | 'country'>();
  const close = () => setChoosing(undefined);
  // Holds the country codes of the stored wines, in the same form as countryShortCode, so that the
  // sorting below can look them up.
  const ownCountries = new Set(useAppSelector(getBottleStored).map(({ country }) => country));
  // The mapping makes a new array, so sorting it in place leaves the store's list alone. If only
  // the other country is in the cellar, the difference is 1 - 0 = 1 and the other one moves ahead;
  // if both or neither are, it is 0 and the names decide. A country without a translated name
  // shows the countryName that came with the data.
  const countries = (countryOrigin?.countryList ?? [])
    .map(({ countryShortCode: value, countryName }) => ({
      value,
      label: getCountryName(countryOrigin, value) ?? countryName,
    }))
    // The countries of the cellar's wines come first.
    .sort(
      (one, other) =>
        Number(ownCountries.has(other.value)) - Number(ownCountries.has(one.value)) ||
        compareNames(one.label, other.label),
    );
  // Runs when the form opens and not at each change of the draft, as dispatch stays the same
  // between renders.
  useEffect(() => {
    dispatch(actions.retrieveAllStaticData());
    dispatch(actions.retrieveAllGrapes());
    dispatch(actions.retrieveAllRegions());
  }, [dispatch]);
  // An empty list may mean that the first request failed or is still running, so it is asked for
  // again. The drawer opens in any case, explains that there are no countries, and fills up when
  // the store gets them.
  function chooseCountry() {
    if (countries.length === 0) dispatch(actions.retrieveAllStaticData());
    setChoosing('country');
  }

  return (
    <PageSection>
      <List.Item>
        <Item.Semantic
          title={mandatory('WC.ADD_BOTTLE.WINE_TYPE')}
          feedback={{ label: translate(draft.type ? WineTypesText[draft.type] : 'WC.ADD_BOTTLE.SELECT_WINE') }}
          interactionType="navigation"
          onPress={() => setChoosing('type')}
          testID="bottle-type"
        />
        <Item.Semantic
          title={mandatory('WC.EDIT_BOTTLE_TAB_WINE_TRAITS.COUNTRY')}
          feedback={{ label: getCountryName(countryOrigin, draft.country) }}
          interactionType="navigation"
          onPress={chooseCountry}
          testID="bottle-country"
        />
      </List.Item>
      <TextField
        label={translate('WC.EDIT_BOTTLE.WINERY')}
        value={draft.wineYard}
        maxLength={80}
        onChange={(wineYard) => onChange({ wineYard })}
        testID="bottle-winery"
      />
      <AutocompleteField
        label={translate('WC.VIRTUAL_WINE_DETAILS.LABEL_REGION')}
        value={draft.region}
        known={regions}
        onChange={(region) => onChange({ region })}
      />
      <AutocompleteField
        label={translate('WC.EDIT_BOTTLE_TAB_WINE_TRAITS.GRAPES')}
        value={draft.grapes}
        known={grapes}
        onChange={(typed) => onChange({ grapes: typed })}
      />

      <ChoiceDrawer
        isVisible={choosing === 'type'}
        title={translate('WC.ADD_BOTTLE.WINE_TYPE')}
        layout="tiles"
        choices={wineTypes.map((value) => ({
          value,
          label: translate(WineTypesText[value]),
          picture: <Bottle type={value} height={56} />,
        }))}
        value={draft.type}
        onConfirm={(type) => onChange({ type })}
        onClose={close}
      />
      <ChoiceDrawer
        isVisible={choosing === 'country'}
        title={translate('WC.EDIT_BOTTLE_TAB_WINE_TRAITS.COUNTRY')}
        description={countries.length > 0 ? undefined : translate('WC.ADD_BOTTLE.NO_COUNTRIES')}
        choices={countries.map((country) => ({
          ...country,
          picture: <CountryFlag country={country.value} size={24} />,
        }))}
        value={draft.country}
        onConfirm={(country) => onChange({ country })}
        onClose={close}
      />
    </PageSection>
  );
}
