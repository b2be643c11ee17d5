/*
 * Draws one maintenance counter in the look that the care asks for: a gauge, or a cycle card with
 * an image and a bar. Both share the same texts, numbers and foot. In the foot, a care with a
 * cycle gets a button that starts a program, and any other gets one that resets its counter.
 */
import { Remark } from '@/_shared/design-system/components/Remark';
import { translate } from '@/app/core/translate';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { percentageLeft, type CleaningCounter } from '@/appliances/maintenance/model/ApplianceMaintenance';
import { helpFor } from '../helpFor';
import { careTexts } from '../model/care';
import type { Care } from '../model/MaintenanceSection';
import { CardActions } from './CardActions';
import { CareImage } from './CareImage';
import { CycleButton } from './CycleButton';
import { GaugeCard } from './GaugeCard';
import { HelpButton } from './HelpButton';
import { SupplyBar } from './SupplyBar';
import { MaintenanceCycleCard } from './MaintenanceCycleCard';
import { ResetButton } from './ResetButton';

interface Props {
  appliance: ApplianceRecord;
  care: Care;
  counter: CleaningCounter;
}

/**
 * The limit itself counts as low: 21 percent left is OK, 20 is a warning.
 */
const LOW_PERCENTAGE = 20;

/** When a maintenance task is due, with buttons for its instructions and for resetting the counter. */
export function CareCard({ appliance, care, counter }: Props) {
  const { name, how, remainingText } = careTexts(care);
  // An overdue counter, say -2, is shown as 0. Passing remainingCycles also keeps GaugeCard from
  // falling back to the count of programs done.
  const entry = { name, remainingText, remainingCycles: Math.max(0, counter.remaining), tot: counter.tot };
  const left = percentageLeft(counter);
  const testID = `care-${care.counter}`;

  const foot = (
    <>
      <Remark>{translate(how)}</Remark>
      <CardActions>
        {care.cycle ? (
          <CycleButton appliance={appliance} cycle={care.cycle} label={translate('MAINTENANCE.START_CLEANING')} />
        ) : (
          <ResetButton appliance={appliance} counterName={care.counter} />
        )}
        <HelpButton onPress={helpFor(appliance, care)} />
      </CardActions>
    </>
  );

  // The gauge also takes the counter itself, from which it derives its arc and its warning. The
  // cycle card gets no counter, so its bar and image are worked out here.
  return care.look === 'gauge' ? (
    <GaugeCard {...entry} counter={counter} testID={testID}>
      {foot}
    </GaugeCard>
  ) : (
    <MaintenanceCycleCard
      {...entry}
      image={<CareImage icon={care.icon} isDue={counter.remaining <= 0} />}
      testID={testID}
    >
      <SupplyBar level={left > LOW_PERCENTAGE ? 'OK' : 'WARNING'} percentage={left} />
      {foot}
    </MaintenanceCycleCard>
  );
}
