import { ChoiceCards, type ChoiceCardsProps } from './ChoiceCards';

interface OneChoiceProps<Value> extends ChoiceCardsProps<Value> {
  value: Value | undefined;
  onChange: (value: Value) => void;
}

/** Cards of which exactly one can be selected. */
export function OneChoice<Value>({ value, onChange, ...cards }: OneChoiceProps<Value>) {
  return <ChoiceCards {...cards} role="radio" chosen={[value]} onPress={onChange} />;
}
