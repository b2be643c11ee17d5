import { useEffect, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { likeWine } from '../changeWine';
import { useFailedChange } from '../components/useFailedChange';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { getBottleStored } from '../state/wineSelectors';

type Wishes = Readonly<Record<string, boolean | undefined>>;

const REFRESH_MS = 1000;
const noWishes: Wishes = {};

/** The active cellar's wishlist. Changes are shown immediately, and until the request has been answered. */
export function useWishlist() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const wines = useAppSelector(getBottleStored);
  const [given, setGiven] = useState({ wines, wishes: noWishes });
  const { wishes } = given;
  // While the service still works on a wish, a reloaded list doesn't have it yet.
  const isChanging = useAppSelector(wineCellarSlice.selectors.getIsChanging);
  if (given.wines !== wines && !isChanging) setGiven({ wines, wishes: noWishes });
  useFailedChange(() => setGiven({ wines, wishes: noWishes }));

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), [macAddress]);

  const isOnWishlist = ({ id, favourite }: WineBottle) => wishes[id] ?? favourite;

  function toggle(wine: WineBottle) {
    const favourite = isOnWishlist(wine);
    if (!dispatch(likeWine({ ...wine, favourite }))) return;
    setGiven({ wines, wishes: { ...wishes, [wine.id]: !favourite } });
    clearTimeout(timer.current);
    timer.current = setTimeout(() => dispatch(wineCellarSlice.actions.retrieveAllWines(macAddress)), REFRESH_MS);
  }
  return { isOnWishlist, toggle };
}
