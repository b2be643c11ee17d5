/*
 * Shows one row for each group of care symbols and a single drawer that is shared by all rows.
 * Pressing a row sets the drawer's group, and confirming a choice passes a new list of symbols to
 * the owner. The symbols themselves aren't kept here, so the rows change only when the owner
 * passes the new list back.
 */
import { useState } from 'react';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { translate } from '@/app/core/translate';
import { groups, symbolGroups, symbolOf, withSymbol, type CareSymbol, type SymbolGroup } from '../model/careSymbols';
import { symbolIcons } from './symbolIcons';

/**
 * Stands for a group without a symbol, so that this can be a choice in the drawer. It is turned
 * into undefined before it reaches the list.
 */
const NONE = 'NONE';

interface SymbolEditorProps {
  symbols: readonly string[];
  /**
   * Gets the whole list, rebuilt in the order of the groups. Setting TUMBLE_LOW in NO_IRON,
   * WASH_40, WASH_60 gives WASH_40, TUMBLE_LOW, NO_IRON: the second washing symbol is dropped, as
   * unknown names would be.
   */
  onChange: (symbols: string[]) => void;
}

/** A row for each group of care symbols, in which the symbol can be corrected. */
export function SymbolEditor({ symbols, onChange }: SymbolEditorProps) {
  // Keeps the group while the drawer slides out.
  const [{ group: edited, isOpen }, setDrawer] = useState<{ group: SymbolGroup; isOpen?: true }>({ group: 'WASHING' });
  return (
    <>
      <List.Item>
        {groups.map((group) => {
          // Undefined if the group has no symbol. The row then shows the text for NONE and the
          // icon of the group.
          const symbol = symbolOf(symbols, group);
          return (
            <Item.Semantic
              key={group}
              title={translate(`WARDROBE.GROUP.${group}`)}
              description={translate(`WARDROBE.SYMBOL.${symbol ?? NONE}`)}
              leadingIcon={{ iconMonochromeName: symbolIcons[symbol ?? group] }}
              interactionType="navigation"
              onPress={() => setDrawer({ group, isOpen: true })}
              testID={`symbol-${group}`}
            />
          );
        })}
      </List.Item>
      <ChoiceDrawer<CareSymbol | typeof NONE>
        isVisible={!!isOpen}
        title={translate(`WARDROBE.GROUP.${edited}`)}
        layout="tiles"
        choices={([...symbolGroups[edited], NONE] as const).map((value) => ({
          value,
          label: translate(`WARDROBE.SYMBOL.${value}`),
          icon: value === NONE ? 'icon.common.remove' : symbolIcons[value],
        }))}
        value={symbolOf(symbols, edited) ?? NONE}
        onConfirm={(symbol) => onChange(withSymbol(symbols, edited, symbol === NONE ? undefined : symbol))}
        onClose={() => setDrawer({ group: edited })}
      />
    </>
  );
}
