import { ChoiceCards, type ChoiceCardsProps } from './ChoiceCards';
import { toggled } from './model/Choice';

interface SeveralChoicesProps<Value> extends ChoiceCardsProps<Value> {
  /** In the order in which they were chosen. */
  values: readonly Value[] | undefined;
  onChange: (values: Value[]) => void;
}

/** Cards of which any number can be selected. */
export function SeveralChoices<Value>({ values, onChange, ...cards }: SeveralChoicesProps<Value>) {
  const chosen = values ?? [];
  return (
    <ChoiceCards {...cards} role="checkbox" chosen={chosen} onPress={(value) => onChange(toggled(chosen, value))} />
  );
}
