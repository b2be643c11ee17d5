/*
 * Lets the user type a food and add it to the snapped ingredients. Each render passes the typed
 * text and the stored catalogue to offersFor, which returns the rows to show and the food that
 * submitting the field stands for. A tap on a row and a submit both end in add, which compares ids
 * with the list already snapped before it dispatches.
 */
import { useEffect, useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { SearchBar } from '@/_shared/design-system/components/input/SearchBar';
import { ItemAction } from '@/_shared/design-system/components/items/ItemAction';
import { ListItem } from '@/_shared/design-system/components/items/ListItem';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';
import { hobsSlice } from '../state/hobsSlice';
import { snapAndCookSlice } from '../state/snapAndCookSlice';
import { ingredientName } from './model/ingredientName';
import { offersFor } from './model/offersFor';

/**
 * The typed text is matched against the stored catalogue, not sent as a query, so a small page
 * would hide foods from the search.
 */
const WHOLE_CATALOGUE = { offset: 0, limit: 1000 };

/** Adds an ingredient that the camera has missed, from the catalogue or typed in. */
export function AddIngredient() {
  const dispatch = useAppDispatch();
  const catalogue = useAppSelector(hobsSlice.selectors.getIngredients);
  const listed = useAppSelector(snapAndCookSlice.selectors.getIngredients);
  const [typed, setTyped] = useState('');
  // The void makes the effect return undefined; React would take a returned value for a cleanup
  // function.
  useEffect(() => void dispatch(hobsSlice.actions.retrieveIngredients(WHOLE_CATALOGUE)), [dispatch]);

  const { offers, meant } = offersFor(catalogue, typed);

  function add(offer: typeof meant) {
    // A blank field has no meant offer, so submitting it stores nothing. Typing Salt twice gives
    // the id typed/Salt both times, and the second one is skipped. The empty uri makes the row
    // show an icon instead of a photo.
    if (offer && !listed.some(({ id }) => id === offer.id))
      dispatch(snapAndCookSlice.actions.storeIngredient({ ...offer, uri: '' }));
    // Also runs when the food was already listed, so the offers close either way.
    setTyped('');
  }

  return (
    <Box gap={8}>
      <SearchBar
        value={typed}
        onChange={setTyped}
        onSubmit={() => add(meant)}
        blurOnSubmit={false}
        placeholder={translate('SNAP_AND_COOK.ADD_INGREDIENT')}
        testID="add-ingredient"
      />
      {offers.length > 0 && (
        <ListItem>
          {offers.map((offer) => (
            <ItemAction
              key={offer.id}
              title={ingredientName(offer)}
              iconMonochromeName={GlyphMap['add-circle']}
              onPress={() => add(offer)}
            />
          ))}
        </ListItem>
      )}
    </Box>
  );
}
