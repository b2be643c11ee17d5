import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { ActivityLine } from '@/screens/home/cards/ActivityLine';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { PhaseLine } from '@/screens/home/cards/PhaseLine';
import { wineCellarSlice } from './state/wineCellarSlice';

const { getBottleCounts, getCellarWinesCount } = wineCellarSlice.selectors;

/** The number of bottles. It's hidden until it's loaded, so that the cellar isn't shown as empty. */
export function ActivityInfoWC(card: CardLineProps) {
  const isCounted = useAppSelector((state) => card.macAddress in getBottleCounts(state));
  const count = useAppSelector((state) => getCellarWinesCount(state)(card.macAddress));
  return isCounted ? <ActivityLine text={translate('WC.GENERAL.BOTTLES', { count })} /> : <PhaseLine {...card} />;
}
