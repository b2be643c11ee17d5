import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import type { Appliance } from '@/appliances/model/Appliance';
import { ActivityLine } from './ActivityLine';
import type { Activity } from './model/Activity';
import type { CardLineProps } from './model/cardLines';

interface RuleLineProps extends CardLineProps {
  rule: (appliance: Appliance, online: boolean) => Activity;
}

/** The line that a rule makes of an appliance. It's drawn anew only when its words change. */
export function RuleLine({ macAddress, online, rule }: RuleLineProps) {
  const activity = useFromAppliance((appliance) => appliance && rule(appliance, online), macAddress);
  return activity && <ActivityLine {...activity} />;
}
