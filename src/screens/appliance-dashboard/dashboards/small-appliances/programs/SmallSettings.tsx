/*
 * Lists a program's settings and gives each a drawer for changing it. The name of the open drawer
 * is the only state here. The values belong to the caller: a confirmed number goes out through
 * onChange and comes back in new settings.
 */
import { useState } from 'react';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { NumberDrawer } from '@/_shared/blocks/option-drawer/NumberDrawer';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import type { ProgramSetting } from './model/smallSettings';

interface SmallSettingsProps {
  settings: readonly ProgramSetting[];
  onChange: (name: string, value: number) => void;
}

/** A program's settings. Each opens a drawer. */
export function SmallSettings({ settings, onChange }: SmallSettingsProps) {
  // A single name for all drawers keeps two from being open together, as long as the settings'
  // names are unique. Undefined means that all are closed.
  const [openName, setOpenName] = useState<string>();
  return (
    <>
      <List.Item>
        {settings.map(({ name, title, icon, text }) => (
          <Item.Semantic
            key={name}
            title={title}
            leadingIcon={{ iconMonochromeName: icon }}
            feedback={{ label: text }}
            interactionType="navigation"
            onPress={() => setOpenName(name)}
            testID={`setting-${name}`}
          />
        ))}
      </List.Item>
      {settings.map(({ name, title, value, choices, range, unit }) => {
        const drawer = {
          title,
          value,
          isVisible: name === openName,
          onClose: () => setOpenName(undefined),
          onConfirm: (chosen: number) => onChange(name, chosen),
        };
        // A setting with a range, such as 40 to 100 in steps of 5, gets the number drawer; one
        // without gets its choices as a list.
        return range ? (
          <NumberDrawer key={name} {...drawer} range={range} unit={unit} />
        ) : (
          <ChoiceDrawer key={name} {...drawer} choices={choices} />
        );
      })}
    </>
  );
}
