import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { Chips } from '@/_shared/design-system/components/input/Chips';
import type { Choice } from '../choices/model/Choice';

interface ChipRowProps<Value> {
  choices: readonly Pick<Choice<Value>, 'value' | 'label' | 'icon'>[];
  value?: Value;
  /** Instead of one value: several, which a page of filters can choose. */
  values?: readonly Value[];
  onChange: (value: Value) => void;
}

/** A scrolling line of chips above a list, of which one is selected. It extends to both edges of the page. */
export function ChipRow<Value>({ choices, value, values, onChange }: ChipRowProps<Value>) {
  const margin = useDesignSystem().semanticTkn.grid.kuv_sem_grid_columns_margin;
  return (
    <DSScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0, flexShrink: 0, marginHorizontal: -margin }}
      contentContainerStyle={{ gap: 8, paddingHorizontal: margin, paddingVertical: 4 }}
    >
      {choices.map((choice) => (
        <Chips
          key={String(choice.value)}
          label={choice.label}
          iconMonochromeName={choice.icon}
          isSelected={values ? values.includes(choice.value) : choice.value === value}
          onPress={() => onChange(choice.value)}
        />
      ))}
    </DSScrollView>
  );
}
