import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { likeWine } from '../changeWine';
import { useFailedChange } from '../components/useFailedChange';
import { useReloadSoon } from '../components/useReloadSoon';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { getBottleStored } from '../state/wineSelectors';

type Wishes = Readonly<Record<string, boolean | undefined>>;

const noWishes: Wishes = {};

/** The active cellar's wishlist. Changes are shown immediately, and until the request has been answered. */
export function useWishlist() {
  const dispatch = useAppDispatch();
  const reloadSoon = useReloadSoon();
  const wines = useAppSelector(getBottleStored);
  const [given, setGiven] = useState({ wines, wishes: noWishes });
  const { wishes } = given;
  // While the service still works on a wish, a reloaded list doesn't have it yet.
  const isChanging = useAppSelector(wineCellarSlice.selectors.getIsChanging);
  if (given.wines !== wines && !isChanging) setGiven({ wines, wishes: noWishes });
  useFailedChange(() => setGiven({ wines, wishes: noWishes }));

  const isOnWishlist = ({ id, favourite }: WineBottle) => wishes[id] ?? favourite;

  function toggle(wine: WineBottle) {
    const favourite = isOnWishlist(wine);
    if (!dispatch(likeWine({ ...wine, favourite }))) return;
    setGiven({ wines, wishes: { ...wishes, [wine.id]: !favourite } });
    reloadSoon();
  }
  return { isOnWishlist, toggle };
}
