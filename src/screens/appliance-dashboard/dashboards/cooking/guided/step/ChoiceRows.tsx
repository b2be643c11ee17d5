/*
 * Stacks the choices as rows in one radio group and hands the value of a pressed one to onChoose.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { ChoiceCard, type ChoicesProps } from './ChoiceCard';

export const ChoiceRows = ({ choices, selected, onChoose }: ChoicesProps) => (
  <Box gap={10} accessibilityRole="radiogroup">
    {choices.map((choice) => (
      <ChoiceCard
        key={String(choice.value)}
        choice={choice}
        isSelected={choice.value === selected}
        onPress={() => onChoose(choice.value)}
      />
    ))}
  </Box>
);
