import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { ActivityLine } from '@/screens/home/cards/ActivityLine';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { PhaseLine } from '@/screens/home/cards/PhaseLine';
import { wineCellarSlice } from './state/wineCellarSlice';

/** The number of bottles. It's hidden until it's loaded, so that the cellar isn't shown as empty. */
export function ActivityInfoWC(card: CardLineProps) {
  const count = useAppSelector((state) => wineCellarSlice.selectors.getCellarWinesCount(state)(card.macAddress));
  if (count === undefined) return <PhaseLine {...card} />;
  return <ActivityLine text={translate('WC.GENERAL.BOTTLES', { count })} />;
}
