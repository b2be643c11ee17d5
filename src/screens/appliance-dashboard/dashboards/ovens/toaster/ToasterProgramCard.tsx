/*
 * Translates a toaster card's values into the props of the general ProgramCard. The mapping is a
 * plain function apart from the component, because the shelves need the props and the running card
 * needs the finished element.
 */
import { ProgramCard, type ProgramCardProps } from '@/_shared/blocks/program-cards/ProgramCard';
import { translate } from '@/app/core/translate';
import { startOnCard } from '../../../model/startOnCard';
import { cookingFacts } from '../dashboard/model/cookingFacts';

export interface ToasterProgramCardProps {
  /** A text key, or a program's name. */
  title: string;
  programRecipe?: string;
  shadeLevel?: string;
  tempSel?: string;
  prTime?: string;
  favoriteStatus?: boolean;
  isStarted?: boolean;
  /** A start is in progress. */
  isStarting?: boolean;
  /** The translated reason why it can't be started now. */
  obstacle?: string;
  onPress?: () => void;
}

export function asProgramCard(props: ToasterProgramCardProps): ProgramCardProps {
  const { title, programRecipe, shadeLevel, tempSel, prTime, favoriteStatus = false } = props;
  const { isStarted, isStarting, obstacle, onPress } = props;
  // A missing or empty level gives no fact on the card. The text '0' isn't empty, so it would be
  // shown.
  const shade = shadeLevel && translate('TO.DASHBOARD.SHADE', { level: shadeLevel });
  // The wrapper lets the button be pressed without effect if the card has no handler. A started
  // card loses the button but keeps the testID from here.
  const { button, testID } = startOnCard(title, { obstacle, isStarting, onPress: () => onPress?.() });
  return {
    title: translate(title),
    description: programRecipe,
    facts: [
      ...cookingFacts('TO', { tempSel, prTime }),
      ...(shade ? [{ icon: 'icon.cross.sun', text: shade } as const] : []),
    ],
    isFavourite: favoriteStatus,
    isRunning: isStarted,
    onPress,
    button: isStarted ? undefined : button,
    testID,
  };
}

export const ToasterProgramCard = (props: ToasterProgramCardProps) => <ProgramCard {...asProgramCard(props)} />;
