import type { ChoiceCardsProps } from '../choices/ChoiceCards';
import { OneChoice } from '../choices/OneChoice';
import { OptionDrawer, type DrawerProps } from './OptionDrawer';

interface ChoiceDrawerProps<Value> extends DrawerProps<Value>, Pick<ChoiceCardsProps<Value>, 'choices' | 'layout'> {
  value: Value | undefined;
}

/** A drawer to select one of several choices. A value that isn't among them can't be confirmed. */
export function ChoiceDrawer<Value>({ choices, layout, value, ...drawer }: ChoiceDrawerProps<Value>) {
  return (
    <OptionDrawer {...drawer} value={choices.find((choice) => choice.value === value)?.value}>
      {(tried, onChange) => (
        <OneChoice
          choices={choices}
          layout={layout}
          value={tried}
          onChange={onChange}
          accessibilityLabel={drawer.title}
        />
      )}
    </OptionDrawer>
  );
}
