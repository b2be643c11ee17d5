import { memo } from 'react';
import { isSP } from '@/appliances/model/ApplianceType';
import { ApplianceScope } from '@/appliances/components/ApplianceScope';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { AddApplianceTile } from './AddApplianceTile';
import { AirConditionersCard } from './AirConditionersCard';
import { ApplianceCard } from './ApplianceCard';
import { ADD_APPLIANCE, ALL_PROBES } from './model/cardIdsOf';
import { ALL_AIR_CONDITIONERS } from './model/groupAirConditioner';
import { ProbesCard } from './ProbesCard';
import { SPItemCard } from './SPItemCard';

interface HomeCardProps {
  /** A MAC address, or another id from `useCardIds`. */
  id: string;
  /** The upright form, of which two stand in a row. */
  isPinned?: boolean;
}

/** One card on the home screen. It subscribes to its appliance, and opens it when pressed. */
export const HomeCard = memo(function HomeCard({ id, isPinned }: HomeCardProps) {
  const type = useFromAppliance((appliance) => appliance?.applianceTypeName, id);
  if (id === ADD_APPLIANCE) return <AddApplianceTile />;
  if (id === ALL_AIR_CONDITIONERS) return <AirConditionersCard />;
  if (id === ALL_PROBES) return <ProbesCard />;
  const Card = isSP(type) ? SPItemCard : ApplianceCard;
  const card = <Card macAddress={id} isPinned={isPinned} />;
  // A hood's card also tells whether it follows its hob.
  return type === 'HO' ? card : <ApplianceScope macAddress={id}>{card}</ApplianceScope>;
});
