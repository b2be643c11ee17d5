/*
 * Shows when the last check-up took place, warns if another is due, and offers to start it. The
 * dates and counters come from the store's active appliance, while the appliance prop goes only to
 * the start button, so both must be the same appliance.
 */
import { Remark } from '@/_shared/design-system/components/Remark';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { counterOf } from '@/appliances/maintenance/model/ApplianceMaintenance';
import { activeApplianceMaintenance } from '@/appliances/maintenance/state/activeApplianceMaintenance';
import { CareCheckUp } from '@/generated/icons/care';
import { lastCheckText } from '../lastCheckText';
import type { CareCycle } from '../model/MaintenanceSection';
import { CardActions } from './CardActions';
import { CycleButton } from './CycleButton';
import { IconTitleWithContent } from './IconTitleWithContent';
import { SectionCard } from './SectionCard';

export function CheckUpCard({ appliance, cycle }: { appliance: ApplianceRecord; cycle: CareCycle }) {
  const today = useToday();
  const maintenance = useAppSelector(activeApplianceMaintenance);
  // Before the maintenance data are loaded both are undefined: no warning is shown, and
  // lastCheckText is called without a date.
  const { lastCheckup, checkupRequired } = maintenance ?? {};
  // Either reason is enough: with 3 programs left, a set flag still warns. A missing counter
  // doesn't, as undefined isn't equal to 0.
  const isDue = checkupRequired || counterOf(maintenance, 'checkUpCounter')?.remaining === 0;
  return (
    <SectionCard testID="check-up">
      <IconTitleWithContent
        svgName={<CareCheckUp />}
        title={translate('MAINTENANCE.CHECK_UP.TITLE')}
        subtitle={lastCheckText(lastCheckup, today)}
      >
        {isDue && (
          <InfoBox.Standalone variant="outlined" type="warning" title={translate('MAINTENANCE.CHECK_UP.REQUIRED')} />
        )}
        <Remark>{translate('MAINTENANCE.CHECK_UP.HOW')}</Remark>
      </IconTitleWithContent>
      <CardActions>
        <CycleButton appliance={appliance} cycle={cycle} label={translate('MAINTENANCE.CHECK_UP.START')} />
      </CardActions>
    </SectionCard>
  );
}
