/*
 * Shows the program that is running or scheduled as a card, with its dishes below if there are
 * several. The command on the card is worked out from what the appliance reports, its programs and
 * the last known start. Whether it can be changed depends on a general obstacle and on the program
 * itself.
 */
import { ProgramCard } from '@/_shared/blocks/program-cards/ProgramCard';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import type { Phase } from '@/appliances/model/phases/Phase';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { textId } from '../../cooking/model/textId';
import { dishesIn, type Dish } from '../../cooking/multilevel/model/dishes';
import { getChangeObstacle } from '../programs/state/cookingObstacles';
import { cookingFacts, cookingTitle, recipeOf } from './model/cookingFacts';
import { canBeChanged, isHeating, reportedProgram, runningCommand } from './model/runningCommand';
import { openOwnRecipe, openProgram, openRecipe } from './openCooking';
import { useRunningStart } from './useRunningStart';

/**
 * Loaded on demand, as only a start with several dishes draws this row.
 */
const DishesRow = lazyPart<{ dishes: readonly Dish[] }>(
  'DishesRow',
  async () => (await import('../../cooking/multilevel/DishesRow')).DishesRow,
);

/** The running or scheduled program, with a button for changing it. */
export function RunningProgram({ oven, phase }: { oven: ApplianceRecord; phase: Phase | undefined }) {
  const { applianceTypeName: type } = oven;
  const programs = useAppSelector(getStartProgram);
  const lastCommand = useRunningStart();
  const changeObstacle = useAppSelector(getChangeObstacle);
  const command = runningCommand(useFromAppliance(reportedProgram), programs, lastCommand);

  const recipe = recipeOf(type, command);
  // Own recipes and several dishes are looked up in the last start, not in the command worked out
  // above. Without a last start both are undefined, and the card is that of a plain program.
  const { uCreateId, multiLevelRecipes } = lastCommand?.ancillaryParameters ?? {};
  const ownId = textId(uCreateId);
  const openOwn = ownId ? () => openOwnRecipe(ownId) : undefined;
  const isOurs = canBeChanged(type, programs?.[command.programName ?? '']);
  // A general obstacle is named first. Only without one does the card say that this program has to
  // be changed at the oven.
  const obstacle = changeObstacle ?? (isOurs ? undefined : translate('OVEN_DASHBOARD.CHANGE_AT_OVEN'));
  // An own recipe or several dishes fix the time, and the program page is told so when it opens
  // for a change.
  const isTimeFixed = !!(uCreateId || multiLevelRecipes);
  const change = () =>
    openProgram(type, { selectedProgram: { command }, editWhenCooking: true, hiddenFav: true, isTimeFixed });

  // A press opens the recipe if the command has one, otherwise the own recipe, and does nothing if
  // there is neither. A scheduled program gets no button for changing it.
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
      {!!multiLevelRecipes && <DishesRow dishes={dishesIn(multiLevelRecipes)} />}
    </>
  );
}
