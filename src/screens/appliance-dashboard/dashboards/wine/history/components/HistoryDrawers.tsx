/*
 * Shows the drawer that an errand asks for, which is either the rating or the menu of a wine. Both
 * work on the wine's present state in the store, and `onClose` lets the parent drop the errand. A
 * choice in the menu is first counted for analytics, then closes the drawer and runs.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { editWine } from '../../changeWine';
import { RateWine } from '../../components/RateWine';
import { purchaseLink } from '../../model/purchaseLink';
import { getBottleStored, getIsVirtualWC, getWine } from '../../state/wineSelectors';
import type { useWishlist } from '../useWishlist';
import { getWineRecordOption, historyMenuAction, type HistoryOption } from './historyMenu';
import { CardMenu } from './CardMenu';
import type { HistoryErrand } from './EventCard';

interface HistoryDrawersProps {
  errand: HistoryErrand;
  wishlist: ReturnType<typeof useWishlist>;
  onClose: () => void;
}

/** The drawers for the actions on a history's cards. */
export function HistoryDrawers({ errand: { wine: opened, drawer }, wishlist, onClose }: HistoryDrawersProps) {
  // All hooks stand above the early return for the rating, because React needs the same hooks in
  // each render, even if `drawer` changes.
  const dispatch = useAppDispatch();
  // An earlier change may be stored while the drawer is open.
  const wine = useAppSelector((state) => getWine(state, opened.id)) ?? opened;
  // If the wine is removed while its menu is open, `opened` still provides the title, but the
  // options become empty because its id isn't among these wines.
  const wines = useAppSelector(getBottleStored);
  const isVirtual = useAppSelector(getIsVirtualWC);

  if (drawer === 'rating')
    return (
      <RateWine
        isVisible
        value={wine.userRating}
        onConfirm={(userRating) => dispatch(editWine(wine, { userRating }))}
        onClose={onClose}
      />
    );

  function choose(option: HistoryOption) {
    if (option.isFavoriteDrawerMenuPress) mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.SAVE_FAVORITE });
    if (option.isBuyMoreBottle) mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.BUY_MORE_BOTTLE });
    onClose();
    historyMenuAction(option, purchaseLink(wine.link, isVirtual), wine, () => wishlist.toggle(wine));
  }
  const { id, vivinoWineId } = wine;
  // `favourite` is taken from the wishlist and not from the wine, so that the menu offers to
  // remove exactly the wines that have a heart on their card.
  const record = {
    id,
    wineId: id,
    favourite: wishlist.isOnWishlist(wine),
    vivinoWineId: vivinoWineId ?? undefined,
  };
  return (
    <CardMenu title={wine.name} options={getWineRecordOption(record, wines)} onChoose={choose} onClose={onClose} />
  );
}
