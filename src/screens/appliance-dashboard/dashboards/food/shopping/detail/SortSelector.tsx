/*
 * Lets a person pick the sort order of a shopping list from a section that expands in place. The
 * chosen order belongs to the parent and comes back through value, while only the open state is
 * kept here. Picking an order reports it and collapses the section.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Item } from '@/_shared/design-system/components/items/Item';
import { Separator } from '@/_shared/design-system/components/items/Separator';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { SortOption } from '../model/entryFilters';

/**
 * Pairs each order with its icon, in the order of display. The const assertion keeps the literal
 * types, which lets the options pass as SortOption and the icons as icon names. An order added to
 * SortOption has to be added here too, or it won't be offered.
 */
const options = [
  ['AS_ADDED', 'icon.cross.time'],
  ['TO_BUY_FIRST', 'icon.cool.cart'],
  ['BY_NAME', 'icon.common.sorting-az'],
  ['BY_CATEGORY', 'icon.cool.inventory'],
] as const;

/**
 * The option is part of the translation key: BY_NAME reads REF.SHOPPING_LIST.SORT.BY_NAME.
 * Renaming an option therefore needs a matching key.
 */
const labelOf = (option: SortOption) => translate(`REF.SHOPPING_LIST.SORT.${option}`);

/** Shows the current order, and expands to a list of all. */
export function SortSelector({ value, onChange }: { value: SortOption; onChange: (option: SortOption) => void }) {
  const [isOpen, setIsOpen] = useState(false);
  const title = translate('WASHING_CMD&CTRL.DRAWER_PROGRAM_FILTERS_SORT.PREVIEW');
  // Reports the option even if it is already the current one, so tapping the selected row simply
  // closes the section.
  const choose = (option: SortOption) => {
    onChange(option);
    setIsOpen(false);
  };
  return (
    <View>
      <CustomPressable
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.header}
      >
        <View style={styles.texts}>
          <Typography variant="body_md_bold">{title}</Typography>
          <Typography variant="body_sm_regular">{labelOf(value)}</Typography>
        </View>
        <IconMonochrome name={isOpen ? 'icon.common.chevron-up' : 'icon.common.chevron-down'} />
      </CustomPressable>
      {isOpen &&
        options.map(([option, iconMonochromeName]) => (
          <Item.Select
            key={option}
            title={labelOf(option)}
            leadingIcon={{ iconMonochromeName }}
            isSelected={option === value}
            onPress={() => choose(option)}
          />
        ))}
      <Separator />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, paddingVertical: 12 },
  texts: { flex: 1, gap: 2 },
});
