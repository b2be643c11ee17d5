import type { Appliance } from '@/appliances/model/Appliance';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { measured } from '@/screens/home/cards/model/measured';
import { PhaseLine } from '@/screens/home/cards/PhaseLine';

const waterOf = (heater: Appliance) => measured(heater, 'water', 'temp');

export const ActivityInfoHW = (card: CardLineProps) => <PhaseLine {...card} detailOf={waterOf} />;
