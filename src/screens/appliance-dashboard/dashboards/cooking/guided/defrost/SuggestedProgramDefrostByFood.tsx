/*
 * Shows the last page of defrosting by food: the proposed program for the category and weight in
 * the route. The page looks up the food and its row of times, and shows a way back if either is
 * missing. Otherwise IfStartable receives the values of the cycle and wraps the proposal, which
 * opens a cooking draft, derives the start button from it and lists the draft's settings.
 */
import { shallowEqual } from 'react-redux';
import { ListItem } from '@/_shared/design-system/components/items/ListItem';
import { hoursAndMinutes } from '@/app/core/durations';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { getTranslatedText, translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { UnitSymbol } from '@/app/frame/utils/model/unitsOfMeasure';
import type { DefrostFood } from '@/services/model/records/guidedCooking';
import { convertSecondsToMinutesAndSeconds } from '../../../ovens/model/cookDurations';
import { getRightDefrostCategoryTitle } from '../../../ovens/model/programNames';
import { valueFor } from '../../../ovens/options/model/cookingSettings';
import { ParameterInfoCard } from '../../../ovens/options/ParameterInfoCard';
import { settingIcons } from '../../../ovens/options/settingIcons';
import { useCookingDraft } from '../../../ovens/programs/detail/useCookingDraft';
import { dishIcon } from '../dishIcon';
import { Advice } from '../proposal/Advice';
import { IfStartable } from '../proposal/IfStartable';
import { NoResult } from '../proposal/NoResult';
import { useProposalStart } from '../proposal/useProposalStart';
import { GuidedPage } from '../step/GuidedPage';
import { defrostFlow, foodOf } from './defrostFlow';

/**
 * Stands in for the power when the draft has none, and is the power given to IfStartable.
 */
const USUAL_WATTS = 150;
/**
 * Counted from 0, so 2 is the last of the three steps.
 */
const progress = { steps: 3, current: 2 };

interface ProposalProps {
  food: DefrostFood;
  time: DefrostFood['times'][number];
  series: string | undefined;
}

function Proposal({ food: { category, programName, standing = 0 }, time, series }: ProposalProps) {
  // Parameters of a command are text, so the numbers of the table are converted.
  const parameters = { weight: String(time.weight), prTime: String(time.seconds) };
  const { draft } = useCookingDraft({ command: { programName, parameters } });
  const button = useProposalStart(draft);
  // The draft's values go before the table's, so the page shows what would be started. Only a
  // missing value is replaced, not a 0.
  const watts = valueFor('POWER', draft.command.parameters) ?? USUAL_WATTS;
  const seconds = valueFor('DURATION', draft.command.parameters) ?? time.seconds;
  const rows = [
    ['MW.DISCOVER.FOOD', category, dishIcon(category)],
    ['PET.EDIT_PET.WEIGHT', `${time.weight}\u00A0${UnitSymbol.g}`, settingIcons.WEIGHT],
    ['ADD_RECIPE_IH_OV.RECIPE_DETAIL.POWER', `${watts}${UnitSymbol.w}`, settingIcons.POWER],
    ['OV.PROGRAM_DETAIL.PROGRAM_DURATION', convertSecondsToMinutesAndSeconds(seconds), settingIcons.DURATION],
  ] as const;
  // The seconds are rounded up to whole minutes before the standing time is added: 330 seconds and
  // 5 minutes of standing make 6 + 5 = 11 minutes.
  const total = hoursAndMinutes(Math.ceil(seconds / 60) + standing);

  // Food without a standing time gets just the first advice, because the second would speak of 0
  // minutes.
  return (
    <GuidedPage flow={defrostFlow} progress={progress} title={translate('GUIDED.PROPOSAL')} button={button}>
      <ListItem>
        {rows.map(([title, subtitle, icon]) => (
          <ParameterInfoCard
            key={title}
            title={translate(title)}
            subtitle={getTranslatedText(getRightDefrostCategoryTitle(subtitle, series))}
            svgComponent={icon}
            disabled
            onPress={() => {}}
          />
        ))}
      </ListItem>
      <Advice
        parts={[
          { title: translate('IH.SPECIAL_PROGRAMS.COOKING_SUGGESTION'), text: translate('GUIDED.DEFROST_TIP') },
          {
            title: translate('GUIDED.STANDING_TITLE'),
            text: translate('GUIDED.STANDING', { standing: hoursAndMinutes(standing), total }),
          },
        ].slice(0, standing ? 2 : 1)}
      />
    </GuidedPage>
  );
}

export function SuggestedProgramDefrostByFood() {
  const { category, weight } = useKuvRoute<'SuggestedProgramDefrostByFood'>().params;
  const facts = useAppSelector(defrostFlow.select, shallowEqual);
  const food = foodOf(facts, category);
  // The weight must equal one of the table's rows, as nothing is interpolated between them.
  const time = food?.times.find((row) => row.weight === weight);
  // Reached when the category or weight of the route isn't in the table now in use, for example
  // with a weight of 0.
  if (!food || !time) {
    return (
      <GuidedPage flow={defrostFlow} progress={progress}>
        <NoResult chooseAgain={() => NavigationService.navigate('FoodCategorySelectionDefrostByFoodMW')} />
      </GuidedPage>
    );
  }
  // The cycle takes minutes where the table has seconds. The key makes React mount a new proposal
  // when the time changes, so no state of the previous one is kept.
  return (
    <IfStartable
      flow={defrostFlow}
      progress={progress}
      cycle={{
        prName: food.programName,
        power: USUAL_WATTS,
        programTime: time.seconds / 60,
        suggestions: { suggestion: 'GUIDED.DEFROST_TIP' },
      }}
      food="FROZEN"
    >
      <Proposal key={time.seconds} food={food} time={time} series={facts.series} />
    </IfStartable>
  );
}
