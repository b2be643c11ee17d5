import { ProgramCard, type ProgramCardProps } from '@/_shared/blocks/program-cards/ProgramCard';
import { programCells, type ProgramDescription } from './programCells';

export interface FavoriteCardProps extends ProgramDescription, Pick<ProgramCardProps, 'button' | 'testID'> {
  /** The light style for the running program. */
  reversed?: boolean;
  onDetailPress: () => void;
}

export const toProgramCard = (card: FavoriteCardProps): ProgramCardProps => ({
  title: card.title,
  description: card.textContent,
  facts: programCells(card),
  isFavourite: !!card.isFavorite,
  isHighlighted: card.reversed,
  onPress: card.onDetailPress,
  button: card.button,
  testID: card.testID,
});

/** The card of a laundry or dishwasher program. `describeProgram` creates its props from any command. */
export const FavoriteCard = (card: FavoriteCardProps) => <ProgramCard {...toProgramCard(card)} />;
