/*
 * Lists the last programs and recipes as cards, followed by a fixed card for guided cooking.
 * Without any cards, `NoCards` tells apart a history that is still loading, one that failed to
 * arrive and one that is known to be empty. Presses go to the handlers that the dashboard got from
 * `useCardActions`, and a retry goes back to the dashboard's own loading function.
 */
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { troubleHint } from '@/services/state/troubleHint';
import { DifficultyHobsProgramSvg } from '@/generated/icons/hob';
import { getHobProgramIcon } from '../hobIcons';
import { programText, programTitle } from '../hobTexts';
import { keyOf } from '../model/hobCards';
import { cooksWithProbe, isRecipeProgram } from '../model/HobProgram';
import { getLastCards } from '../state/cardLists';
import { useHob } from '../state/useHob';
import { HobProgramCard } from './HobProgramCard';
import type { useCardActions } from './useCardActions';

/**
 * Derived from the hook's result, so the dashboard can spread its handlers here and a change to
 * them shows up as a type error. `pressCoil` comes along but isn't needed for cards.
 */
interface LastCardsProps extends ReturnType<typeof useCardActions> {
  onRetry: () => void;
}

function NoCards({ onRetry }: Pick<LastCardsProps, 'onRetry'>) {
  const { macAddress } = useHob();
  // Asks whether there is a stored history, not whether it has entries: an empty array also counts
  // as known.
  const isKnown = useAppSelector((state) => !!appliancesSlice.selectors.getLastCommandsOf(state, macAddress));
  const isLoading = useLoader('lastCommands');
  const hint = useAppSelector(troubleHint);
  // The placeholder is only for a first load. If the history is known, a reload leaves the message
  // in place; if it's unknown and nothing loads, the error with its retry button follows.
  if (!isKnown && isLoading) return <SkeletonBlock height={124} borderRadiusKey="kuv_sem_border_radius_lg" />;
  const toPrograms = {
    label: translate('IH.LAST.TO_PROGRAMS'),
    // Passes no coil, unlike a press on an idle coil in the drawing, so the programs page opens
    // without a chosen zone.
    onPress: () => NavigationService.navigate(Screen.HobPrograms),
  };
  return (
    <EmptyState
      variant="section"
      illustrationName={isKnown ? 'NO_DISHES' : 'ERROR'}
      title={translate(isKnown ? 'IH.LAST.EMPTY_TITLE' : 'IH.LAST.FAILED_TITLE')}
      description={translate(isKnown ? 'IH.LAST.EMPTY' : hint)}
      button={isKnown ? toPrograms : { label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: onRetry }}
    />
  );
}

/** The last programs and recipes, which can be repeated, and a link to guided cooking. */
export function LastCards({ pressAction, pressBody, onRetry }: LastCardsProps) {
  const cards = useAppSelector(getLastCards);
  return (
    <>
      {cards.length === 0 && <NoCards onRetry={onRetry} />}
      {cards.map((card) => {
        const { command, recipe, ownRecipe } = card;
        // Pressing a recipe's button opens its page instead of the start drawer, so it's labelled
        // "Details". For other programs the label stays undefined and the card falls back to
        // "Start".
        const isRecipe = isRecipeProgram(command);
        // A person's own recipe shows its step count in place of the program's text. If its title
        // is missing, the program's title steps in; if its data is missing, the count is undefined
        // and the card leaves out that line.
        return (
          <HobProgramCard
            key={keyOf(card)}
            title={ownRecipe?.title ?? programTitle(command, recipe?.title)}
            icon={isRecipe ? DifficultyHobsProgramSvg : getHobProgramIcon(command.programName)}
            customDescription={ownRecipe ? undefined : programText(command)}
            totalStep={ownRecipe?.data?.steps.length}
            uCreateWithProbe={cooksWithProbe(command)}
            buttonTitle={isRecipe ? translate('IH.BUTTONS.DETAILS') : undefined}
            bottomButton
            onPress={() => pressAction(card)}
            onPressBody={() => pressBody(card)}
            testID="last-card"
          />
        );
      })}
      <HobProgramCard
        isSpecialRecipe
        title={translate('IH.LAST.GUIDED_TITLE')}
        icon={DifficultyHobsProgramSvg}
        customDescription={translate('IH.LAST.GUIDED')}
        testID="guided-cooking"
      />
    </>
  );
}
