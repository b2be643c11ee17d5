/*
 * Shows the choices of a step as one radio group, in rows or as a grid, with the same card for
 * both. The selection belongs to the caller.
 */
import { useWindowDimensions } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import type { GuidedChoice } from '../model/choices';
import { ChoiceCard } from './ChoiceCard';

const WIDEST_PAGE = 640;
const GAP = 10;

interface ChoicesProps {
  choices: readonly GuidedChoice[];
  /**
   * Compared with ===, so the answer false marks its own card, and undefined doesn't mark that
   * one.
   */
  selected: unknown;
  onChoose: (value: GuidedChoice['value']) => void;
  isGrid: boolean;
}

/** In a grid there are two cards a row, and the last of an odd number stays in the first column. */
export function Choices({ choices, selected, onChoose, isGrid }: ChoicesProps) {
  const width = Math.floor(Math.min(useWindowDimensions().width, WIDEST_PAGE) / 2.4);
  // Two cards and one gap fill the width exactly, so a third card wraps: 360 gives 2 * 150 + 10 =
  // 310.
  const grid = { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'center', width: 2 * width + GAP } as const;
  return (
    <Box {...(isGrid && grid)} gap={GAP} accessibilityRole="radiogroup">
      {choices.map((choice) => (
        <ChoiceCard
          key={String(choice.value)}
          choice={choice}
          tile={isGrid ? { width, minHeight: 0.72 * width } : undefined}
          isSelected={choice.value === selected}
          onPress={() => onChoose(choice.value)}
        />
      ))}
    </Box>
  );
}
