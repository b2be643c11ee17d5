import { useEffect } from 'react';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ActivityLine } from '@/screens/home/cards/ActivityLine';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { PhaseLine } from '@/screens/home/cards/PhaseLine';
import { wineCellarSlice } from './state/wineCellarSlice';

const { retrieveAllWines } = wineCellarSlice.actions;

/** The number of bottles. It's hidden until it's loaded, so that the cellar isn't shown as empty. */
export function ActivityInfoWC(card: CardLineProps) {
  const { macAddress } = card;
  const dispatch = useAppDispatch();
  const count = useAppSelector((state) => wineCellarSlice.selectors.getCellarWinesCount(state)(macAddress));
  // The first number comes with the home. Later ones may have been changed by other phones.
  useKeptFresh(() => count !== undefined && dispatch(retrieveAllWines(macAddress)), macAddress);
  const isLacking = useAppSelector(appliancesSlice.selectors.isHomeInitialised) && count === undefined;
  useEffect(() => {
    if (isLacking) dispatch(retrieveAllWines(macAddress));
  }, [dispatch, isLacking, macAddress]);
  const isOff = useAppSelector((state) => appliancesSlice.selectors.getStatusOf(state, macAddress)) === 'OFF';
  if (count === undefined) return <PhaseLine {...card} />;
  return (
    <ActivityLine
      text={translate('WC.GENERAL.BOTTLES', { count })}
      detail={card.online && isOff ? translate('WC.DASHBOARD.STATUS_OFF') : undefined}
    />
  );
}
