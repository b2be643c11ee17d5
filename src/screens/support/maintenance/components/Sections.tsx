/*
 * Draws the maintenance sections in their given order, followed by one card of tips for the care
 * tasks that have no counter. The kind of a section decides its component. Counters are read from
 * the active appliance's state, so a task moves from the tips to a card of its own once its
 * counter is known.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { useAppSelector } from '@/app/core/hooks';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { counterOf } from '@/appliances/maintenance/model/ApplianceMaintenance';
import { activeApplianceMaintenance } from '@/appliances/maintenance/state/activeApplianceMaintenance';
import type { Care, MaintenanceSection } from '../model/MaintenanceSection';
import { CareCard } from './CareCard';
import { CareTips } from './CareTips';
import { CheckUpCard } from './CheckUpCard';
import { OvenCleaningPrograms } from './OvenCleaningPrograms';
import { TabsCard } from './TabsCard';
import { WaterTankCard } from './WaterTankCard';

interface Props {
  appliance: ApplianceRecord;
  sections: readonly MaintenanceSection[];
}

/**
 * Holds the kinds whose component needs nothing but the appliance. Other kinds need their own
 * branch in draw.
 */
const plainSections = { tabs: TabsCard, waterTank: WaterTankCard, ovenPrograms: OvenCleaningPrograms };

/** Tasks without a counter in the cloud are shown as a tip, without a number. */
export function Sections({ appliance, sections }: Props) {
  const maintenance = useAppSelector(activeApplianceMaintenance);
  // The type guard narrows the result to Care, which CareTips needs.
  const uncounted = sections.filter(
    (section): section is Care => section.kind === 'care' && !counterOf(maintenance, section.counter),
  );

  function draw(section: MaintenanceSection) {
    if (section.kind === 'care') {
      const counter = counterOf(maintenance, section.counter);
      // Without a counter this draws nothing, and the task appears among the tips instead. The
      // counter's name is the key because several care tasks can share one kind.
      return counter && <CareCard key={section.counter} appliance={appliance} care={section} counter={counter} />;
    }
    if (section.kind === 'checkUp')
      return <CheckUpCard key={section.kind} appliance={appliance} cycle={section.cycle} />;
    const Section = plainSections[section.kind];
    // The kind is the key, so a list may hold one section of such a kind at most.
    return <Section key={section.kind} appliance={appliance} />;
  }

  return (
    <Box gap={12}>
      {sections.map(draw)}
      {uncounted.length > 0 && <CareTips appliance={appliance} cares={uncounted} />}
    </Box>
  );
}
