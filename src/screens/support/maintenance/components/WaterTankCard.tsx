/*
 * Shows the level of a dryer's water tank with a button for help. The level combines the tank
 * status that the appliance reports with the phase of the active appliance, so the prop has to be
 * that same appliance.
 */
import { Remark } from '@/_shared/design-system/components/Remark';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useParameter } from '@/appliances/hooks/useParameter';
import { activeApplianceStatus } from '@/appliances/state/activeAppliance';
import { CareWater } from '@/generated/icons/care';
import { TutorialParamsApplianceHelp } from '@/notifications/model/TutorialParamsApplianceHelp';
import { helpFor } from '../helpFor';
import { waterTankLevel } from '../model/HealthyLevelStateEnum';
import { CardActions } from './CardActions';
import { HealthyLevel } from './HealthyLevel';
import { HelpButton } from './HelpButton';
import { IconTitleWithContent } from './IconTitleWithContent';
import { SectionCard } from './SectionCard';

/** Only for a dryer that reports on its tank. */
export function WaterTankCard({ appliance }: { appliance: ApplianceRecord }) {
  // The unit name, if there is one, is put before the parameter: a unit "TD" reads
  // "TDwaterTankStatus", and no unit reads "waterTankStatus".
  const status = useParameter(`${appliance.unitName ?? ''}waterTankStatus`);
  const phase = useAppSelector(activeApplianceStatus);
  // Stays below the hooks, because React needs the same hooks in the same order at each render.
  if (status === undefined) return null;
  // A status of '1' and the phase ERROR_FULL_TANK weigh the same for the level, so either is
  // enough. The phase NOTCONNECTED adds a remark below the level.
  return (
    <SectionCard testID="water-tank">
      <IconTitleWithContent svgName={<CareWater />} title={translate('MAINTENANCE.WATER_TANK.TITLE')}>
        <HealthyLevel level={waterTankLevel(status === '1' || phase === 'ERROR_FULL_TANK', phase === 'END_MODE')} />
        {phase === 'NOTCONNECTED' && <Remark>{translate('MAINTENANCE.WATER_TANK.OLD')}</Remark>}
      </IconTitleWithContent>
      <CardActions>
        <HelpButton onPress={helpFor(appliance, { tutorial: TutorialParamsApplianceHelp.WATER_TANK })} />
      </CardActions>
    </SectionCard>
  );
}
