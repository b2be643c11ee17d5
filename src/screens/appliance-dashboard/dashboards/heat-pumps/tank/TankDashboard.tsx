/*
 * Stacks the blocks of a tank's dashboard in one container, ending with a link to the options and
 * the tutorial. The notes and the scenario row get the address as a prop, while the hero and the
 * target temperature read the open appliance through hooks. The address therefore has to be that
 * of the active appliance.
 */
import { useIsFocused } from '@react-navigation/native';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { translate } from '@/app/core/translate';
import { ReachNotes } from '../../../components/ReachNotes';
import { DashboardContainer } from '../../../frame/components/DashboardContainer';
import type { DashboardBodyProps } from '../../../model/dashboardBodies';
import { ScenarioRow } from '../../water-heaters/dashboard/ScenarioRow';
import { DHWScheduleSection } from './DHWScheduleSection';
import { openTankModes } from './openTankModes';
import { RunningModes } from './RunningModes';
import { TankHero } from './TankHero';
import { TargetTemperature } from './TargetTemperature';
import { WtTutorial } from './WtTutorial';

/** The dashboard for hot water tanks, and for heat pumps that only heat water. */
export function TankDashboard({ macAddress }: DashboardBodyProps) {
  // The key makes React mount the dashboard anew for another address, so local state such as an
  // open question about the scenario isn't carried over to the next tank.
  return (
    <DashboardContainer key={macAddress}>
      <ReachNotes macAddress={macAddress} />
      <TankHero />
      <TargetTemperature />
      <ScenarioRow macAddress={macAddress} />
      <RunningModes />
      <DHWScheduleSection />
      <List.Item>
        <Item.Semantic
          title={translate('ATW.DHW_DETAIL.OPTIONS.TITLE')}
          description={translate('ATW.DHW_DETAIL.OPTIONS.DESCRIPTION')}
          leadingIcon={{ iconMonochromeName: 'icon.cross.settings' }}
          interactionType="navigation"
          onPress={openTankModes}
          testID="water-options"
        />
      </List.Item>
      <WtTutorial isVisible={useIsFocused()} />
    </DashboardContainer>
  );
}
