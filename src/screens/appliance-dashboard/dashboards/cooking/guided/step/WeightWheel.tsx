/*
 * Shows a weight picker in a card and reports each new value as the answer `weight`.
 */
import type { ComponentProps } from 'react';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { WeightPicker } from '../../../ovens/options/WeightPicker';
import type { Answers } from '../model/choices';

interface WeightWheelProps {
  range: ComponentProps<typeof WeightPicker>['range'] | undefined;
  chosen: Answers;
  change: (answers: Answers) => void;
}

/**
 * Renders nothing until both a range and a weight are there, so the step has to supply the first
 * weight, for example through `settle`.
 */
export const WeightWheel = ({ range, chosen: { weight }, change }: WeightWheelProps) =>
  range &&
  weight !== undefined && (
    <CardFrame borderRadius={10} paddingVertical={16}>
      <WeightPicker range={range} value={weight} onChange={(grams) => change({ weight: grams })} />
    </CardFrame>
  );
