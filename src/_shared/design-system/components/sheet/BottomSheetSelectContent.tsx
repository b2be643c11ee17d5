/*
 * Shows options as a menu in a bottom sheet. The selection belongs to the parent: the row whose id
 * equals selectedId is marked, none if no id matches, and nothing here changes selectedId or
 * isVisible after a choice.
 */
import type { BottomSheetSelectProps } from '../../model/SheetProps';
import { Box } from '../Box';
import { OptionRow } from '../input/OptionRow';
import { SheetHeader } from './SheetHeader';
import { SheetSurface } from './SheetSurface';

export function BottomSheetSelectContent(props: BottomSheetSelectProps) {
  const { title, options, selectedId, onSelect, isVisible, onClose } = props;
  return (
    <SheetSurface
      isVisible={isVisible}
      onClose={onClose}
      accessibilityLabel={title}
      header={<SheetHeader title={title} onClose={onClose} />}
    >
      <Box accessibilityRole="menu" borderRadius={8} overflow="hidden">
        {options.map((option) => (
          <OptionRow key={option.id} option={option} isSelected={option.id === selectedId} onSelect={onSelect} />
        ))}
      </Box>
    </SheetSurface>
  );
}
