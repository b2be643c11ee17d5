/*
 * Draws a small bar whose size, rounding and colour all come from the tokens. It handles no
 * gestures itself, so dragging is up to the sheet around it.
 */
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';

/** The grip at the top of a sheet. */
export function BottomSheetDragHandle() {
  const { bottomSheet } = useDesignSystem().componentTkn;
  return (
    <Box
      testID="bottomSheet-select-header-dragHandle"
      width={bottomSheet.kuv_comp_bottomSheet_header_dragHandle_width}
      height={bottomSheet.kuv_comp_bottomSheet_header_dragHandle_height}
      borderRadius={bottomSheet.kuv_comp_bottomSheet_header_dragHandle_borderRadius}
      backgroundColor={bottomSheet.kuv_comp_bottomSheet_header_dragHandle_color}
    />
  );
}
