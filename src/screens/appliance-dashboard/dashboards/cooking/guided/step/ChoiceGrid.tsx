/*
 * Lays the choices out as wrapping tiles and hands the value of a pressed one to onChoose.
 */
import { useWindowDimensions } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { ChoiceCard, type ChoicesProps } from './ChoiceCard';

const WIDEST_PAGE = 640;
const GAP = 10;

/** Two cards a row. The last of an odd number stays in the first column. */
export function ChoiceGrid({ choices, selected, onChoose }: ChoicesProps) {
  // A window 390 wide gives cards of 162 and a grid of 2 * 162 + 10 = 334. From 640 on, a card
  // stays at 266.
  const width = Math.floor(Math.min(useWindowDimensions().width, WIDEST_PAGE) / 2.4);
  return (
    <Box
      flexDirection="row"
      flexWrap="wrap"
      alignSelf="center"
      width={2 * width + GAP}
      gap={GAP}
      accessibilityRole="radiogroup"
    >
      {choices.map((choice) => (
        <ChoiceCard
          key={String(choice.value)}
          choice={choice}
          tile={{ width, minHeight: 0.72 * width }}
          isSelected={choice.value === selected}
          onPress={() => onChoose(choice.value)}
        />
      ))}
    </Box>
  );
}
