/*
 * Shows the dashboard of an air fryer. The phase decides what's below the hero: with a program
 * just the card of the running recipe, otherwise the recent and favourite programs and a row that
 * leads to all of them. `MoreRows` follows in both cases. The record and the phase are read
 * without an address, while `macAddress` goes to the parts that ask for it.
 */
import { ProgramCard } from '@/_shared/blocks/program-cards/ProgramCard';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppSelector } from '@/app/core/hooks';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { rowTo } from '@/app/frame/navigation/rowTo';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { activeApplianceStatus } from '@/appliances/state/activeAppliance';
import { MoreRows } from '../../../components/MoreRows';
import { StatusPanel } from '../../../components/StatusPanel';
import { useReach } from '../../../components/useReach';
import type { DashboardBodyProps } from '../../../model/dashboardBodies';
import { canDrive } from '../../../model/reach';
import { CookingFrame } from '../../ovens/dashboard/CookingFrame';
import { cookingFacts } from '../../ovens/dashboard/model/cookingFacts';
import { hasProgram } from '../../ovens/dashboard/model/runningCommand';
import { openRecipe } from '../../ovens/dashboard/openCooking';
import { useRunningStart } from '../../ovens/dashboard/useRunningStart';
import { SmallAppliancePrograms } from './SmallAppliancePrograms';

/** A recipe uses the program of its cooking mode, but is shown with its own title. */
function RunningRecipe() {
  const { recipeId, attributes, parameters } = useRunningStart() ?? {};
  // A program that was started without a recipe gets no card, nor does one whose start isn't
  // known.
  if (!recipeId) return null;
  return (
    <ProgramCard
      title={attributes?.prStr ?? translate(`RECIPE.${recipeId}.TITLE`)}
      facts={cookingFacts('AF', parameters)}
      isRunning
      onPress={() => openRecipe(recipeId)}
      testID="running-recipe"
    />
  );
}

/**
 * The address is also the key of the frame, so React builds it anew for another appliance and no
 * local state is carried over.
 */
export function AirFryerDashboard({ macAddress }: DashboardBodyProps) {
  const fryer = useApplianceRecord();
  const phase = useAppSelector(activeApplianceStatus);
  const isOutOfReach = !canDrive(useReach());
  // Stands after the hooks, since React needs the same ones in each render.
  if (!fryer) return null;
  return (
    <CookingFrame
      key={macAddress}
      macAddress={macAddress}
      hero={<StatusPanel appliance={fryer} phase={phase} isOutOfReach={isOutOfReach} />}
    >
      {hasProgram(phase) ? (
        <RunningRecipe />
      ) : (
        <>
          <SmallAppliancePrograms macAddress={macAddress} type="AF" />
          <List.Item>
            <Item.Semantic
              {...rowTo('APPLIANCE_DASHBOARD.PROGRAMS', 'icon.cross.settings', Screen.KsdaProgramList)}
              testID="all-programs"
            />
          </List.Item>
        </>
      )}
      <MoreRows appliance={fryer} hasPrograms />
    </CookingFrame>
  );
}
