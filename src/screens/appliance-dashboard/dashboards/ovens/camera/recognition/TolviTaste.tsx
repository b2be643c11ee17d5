/*
 * Stacks the recognition's entry page: a note about the oven's reach unless it is REACHABLE, then
 * the block to start and the last recipes. Those two are rendered whatever the reach is.
 */
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { ReachNotes } from '@/screens/appliance-dashboard/components/ReachNotes';
import { useReach } from '@/screens/appliance-dashboard/components/useReach';
import { LastRecipes } from './LastRecipes';
import { StartBlock } from './StartBlock';

/** The start page of the recognition of dishes by the oven's camera. */
export function TolviTaste() {
  const macAddress = useMacAddress();
  const reach = useReach();
  return (
    <PageFrame>
      {reach !== 'REACHABLE' && <ReachNotes macAddress={macAddress} reach={reach} />}
      <StartBlock />
      <LastRecipes />
    </PageFrame>
  );
}
