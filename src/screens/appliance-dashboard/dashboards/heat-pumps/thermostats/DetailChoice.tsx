/*
 * Shows one setting as a row with its current choice, and opens a drawer for picking another. The
 * row and the drawer share the same options, and a confirmed code goes to the appliance through
 * useSetting.
 */
import { useState } from 'react';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { Item } from '@/_shared/design-system/components/items/Item';
import { translate } from '@/app/core/translate';
import { useSetting } from '@/appliances/hooks/useSetting';
import type { DetailRow } from './model/details';

/** A setting of the heat pump, with a drawer for changing it. */
export function DetailChoice({ name, title, choices }: DetailRow) {
  const { value = '', state, choose } = useSetting(name);
  const [isOpen, setIsOpen] = useState(false);
  // JavaScript lists integer-like keys in ascending order, so codes such as '0' and '1' appear
  // that way however choices is written. A value that is none of the codes leaves the row without
  // a description.
  const options = Object.entries(choices).map(([code, end]) => ({
    value: code,
    label: translate(`ATW.THERMOSTAT_DETAILS.${end}`),
  }));
  return (
    <>
      <Item.Semantic
        interactionType="navigation"
        title={translate(title)}
        description={options.find((option) => option.value === value)?.label}
        state={state}
        onPress={() => setIsOpen(true)}
        testID={`detail-${name}`}
      />
      <ChoiceDrawer
        isVisible={isOpen}
        title={translate(title)}
        value={value}
        choices={options}
        onConfirm={(code) => choose(code)}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
