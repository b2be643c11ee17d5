import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import type { Appliance } from '@/appliances/model/Appliance';
import { ActivityLine } from './ActivityLine';
import type { Activity } from './model/Activity';
import type { CardLineProps } from './model/cardLines';

interface RuleLineProps extends CardLineProps {
  rule: (appliance: Appliance, online: boolean) => Activity;
}

/** A card's line whose text is computed by a rule. It re-renders only when the text changes. */
export function RuleLine({ macAddress, online, rule }: RuleLineProps) {
  const activity = useFromAppliance((appliance) => appliance && rule(appliance, online), macAddress);
  return activity && <ActivityLine {...activity} />;
}
