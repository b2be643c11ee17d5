/*
 * Lays out a stored wine as rows for ratings, comment and tags, followed by its grapes and region
 * and the dishes for it. The wine comes in as a prop and isn't copied into state; the only thing
 * kept here is whether the rating dialog is open. Pressing the own rating opens that dialog, and
 * confirming it dispatches editWine with nothing but the new userRating. The comment is edited on
 * the EditBottleParameter screen, which gets the whole wine.
 */
import { useState } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { fixedText, NO_VALUE } from '@/app/core/units';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { editWine } from '../../changeWine';
import { FoodPairingList } from '../../components/FoodPairingList';
import { RateWine } from '../../components/RateWine';
import { GrapesAndRegionCard } from './GrapesAndRegionCard';

/**
 * Zero stands for not rated, so it gives NO_VALUE instead of a formatted 0; a rating of 4.5 goes
 * through fixedText.
 */
const ratingText = (rating: number) => (rating > 0 ? fixedText(rating, 1) : NO_VALUE);

/** A stored wine's details and matching dishes. */
export function WinePairingCard({ wine }: { wine: WineBottle }) {
  const dispatch = useAppDispatch();
  const [isRating, setIsRating] = useState(false);
  // A null vivinoWineId hides the row with the service's rating, and a wine without tags has no
  // tag row. The length of tags is read without a check, so it has to be an array.
  const { vivinoWineId, rating, userRating, comment, tags } = wine;
  return (
    <PageSection gap={16}>
      <List.Item>
        <Item.Semantic
          title={translate('WC.EDIT_BOTTLE_RATING.YOUR_RATING')}
          feedback={{ label: ratingText(userRating) }}
          interactionType="navigation"
          onPress={() => setIsRating(true)}
          testID="rate-wine"
        />
        <Item.Info
          isVisible={vivinoWineId !== null}
          title={translate('WC.EDIT_BOTTLE_RATING.STORE_RATING')}
          feedback={{ label: ratingText(rating) }}
        />
        <Item.Semantic
          title={translate('WC.VIRTUAL_WINE_DETAILS.COMMENT')}
          description={comment}
          interactionType="navigation"
          onPress={() => NavigationService.navigate('EditBottleParameter', { item: wine, parameter: 'COMMENT' })}
          testID="wine-comment"
        />
        <Item.Info
          isVisible={tags.length > 0}
          title={translate('WC.EDIT_BOTTLE_TAB_WINE_TRAITS.INVENTORY')}
          description={tags.join(' · ')}
        />
      </List.Item>
      <GrapesAndRegionCard {...wine} />
      <FoodPairingList foods={wine.foods} />
      <RateWine
        isVisible={isRating}
        value={userRating}
        onConfirm={(given) => dispatch(editWine(wine, { userRating: given }))}
        onClose={() => setIsRating(false)}
      />
    </PageSection>
  );
}
