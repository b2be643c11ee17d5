/*
 * Shows a setting with several values as a row that carries the label of the current one. A tap,
 * passed through useOutsideDemo, opens either a drawer or a screen of its own, depending on the
 * row's chosenIn. The drawer hands the confirmed value to choose from useHeldSetting.
 */
import { useState } from 'react';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { Item } from '@/_shared/design-system/components/items/Item';
import { NavigationService } from '@/app/core/NavigationService';
import { NO_VALUE } from '@/app/core/units';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import { useParameter } from '@/appliances/hooks/useParameter';
import { offeredValues } from '../model/heldSettings';
import type { ChoiceRow } from '../model/HeldRow';
import { choiceOf, toldOf } from './toldOf';
import { useHeldSetting } from './useHeldSetting';

export function ChoiceItem({ row }: { row: ChoiceRow }) {
  const { value, state, choose, definition, disabledReason } = useHeldSetting(row);
  const currentTempUnit = useParameter('tempUnit');
  const outsideDemo = useOutsideDemo(row.inDemo ?? 'works');
  const [isOpen, setIsOpen] = useState(false);
  const { chosenIn } = row;
  // The values list and tiles are layouts of the drawer; anything else is the name of a route to
  // navigate to.
  const inDrawer = chosenIn === 'list' || chosenIn === 'tiles';
  // The row's label is searched among these choices, so a current value that isn't offered shows
  // as NO_VALUE.
  const choices = offeredValues(row.values, definition).map(choiceOf);
  const open = () => (inDrawer ? setIsOpen(true) : NavigationService.navigate(chosenIn, { currentTempUnit }));
  return (
    <>
      <Item.Semantic
        {...toldOf(row)}
        interactionType="navigation"
        feedback={{ label: choices.find((choice) => choice.value === value)?.label ?? NO_VALUE }}
        state={state}
        isEnabledByChildren={!disabledReason}
        disabledReason={disabledReason}
        onPress={() => outsideDemo(open)}
        testID={`held-${row.name}`}
      />
      {inDrawer && (
        <ChoiceDrawer
          {...toldOf(row)}
          isVisible={isOpen}
          layout={chosenIn}
          choices={choices}
          value={value}
          onConfirm={choose}
          onClose={() => setIsOpen(false)}
        />
      )}
    </>
  );
}
