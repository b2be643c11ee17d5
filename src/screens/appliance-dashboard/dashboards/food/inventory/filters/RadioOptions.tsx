/*
 * Shows one option of a group and answers a press with a new set of filters in which only this
 * option of the group is selected.
 */
import { memo } from 'react';
import { ItemSelect } from '@/_shared/design-system/components/items/ItemSelect';
import { translate } from '@/app/core/translate';
import type { OptionProps } from './OptionProps';

/** A radio button for a group with a single choice. */
export const RadioOptions = memo(function RadioOptions(props: OptionProps) {
  const { item, index, currentFilterId, allFilters, setAllFilters } = props;
  // Selection goes by place: index 1 of three options gives false, true, false. The options passed
  // in stay unchanged.
  const onlyThis = allFilters[currentFilterId].map((option, place) => ({ ...option, selected: place === index }));
  return (
    <ItemSelect
      title={translate(item.name)}
      isSelected={item.selected}
      onPress={() => setAllFilters({ ...allFilters, [currentFilterId]: onlyThis })}
    />
  );
});
