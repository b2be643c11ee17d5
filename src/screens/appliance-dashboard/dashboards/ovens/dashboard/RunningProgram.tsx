import { ProgramCard } from '@/_shared/blocks/program-cards/ProgramCard';
import { Item } from '@/_shared/design-system/components/items/Item';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import type { Phase } from '@/appliances/model/phases/Phase';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { textId } from '../../cooking/model/textId';
import { getChangeObstacle } from '../programs/state/cookingObstacles';
import { cookingFacts, cookingTitle, recipeOf } from './model/cookingFacts';
import { canBeChanged, isHeating, reportedProgram, runningCommand } from './model/runningCommand';
import { openOwnRecipe, openProgram, openRecipe } from './openCooking';
import { useRunningStart } from './useRunningStart';

/** The running or scheduled program, with a button for changing it. */
export function RunningProgram({ oven, phase }: { oven: ApplianceRecord; phase: Phase | undefined }) {
  const { applianceTypeName: type } = oven;
  const programs = useAppSelector(getStartProgram);
  const lastCommand = useRunningStart();
  const changeObstacle = useAppSelector(getChangeObstacle);
  const command = runningCommand(useFromAppliance(reportedProgram), programs, lastCommand);

  const recipe = recipeOf(type, command);
  const { uCreateId, multiLevelRecipes } = lastCommand?.ancillaryParameters ?? {};
  const ownId = textId(uCreateId);
  const openOwn = ownId ? () => openOwnRecipe(ownId) : undefined;
  const isOurs = canBeChanged(type, programs?.[command.programName ?? '']);
  const obstacle = changeObstacle ?? (isOurs ? undefined : translate('OVEN_DASHBOARD.CHANGE_AT_OVEN'));
  const isTimeFixed = !!(uCreateId || multiLevelRecipes);
  const change = () =>
    openProgram(type, { selectedProgram: { command }, editWhenCooking: true, hiddenFav: true, isTimeFixed });

  return (
    <>
      <ProgramCard
        title={cookingTitle(oven, command)}
        facts={cookingFacts(type, command.parameters)}
        isRunning={isHeating(phase)}
        isHighlighted
        onPress={recipe ? () => openRecipe(recipe) : openOwn}
        button={
          phase === 'SCHEDULED'
            ? undefined
            : {
                label: translate('OVEN_DASHBOARD.CHANGE'),
                isDisabled: !!obstacle,
                disabledReason: obstacle,
                onPress: change,
                testID: 'change-program',
              }
        }
        testID="running-program"
      />
      <Item.Semantic
        isVisible={!!multiLevelRecipes}
        title={translate('MULTILEVEL.YOUR_DISHES')}
        description={translate('MULTILEVEL.YOUR_DISHES_DESCRIPTION')}
        leadingIcon={{ iconMonochromeName: 'icon.common.menu' }}
        interactionType="navigation"
        onPress={() => NavigationService.navigate('MultilevelCookingProgramsDetails')}
        testID="running-dishes"
      />
    </>
  );
}
