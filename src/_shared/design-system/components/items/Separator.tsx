import { Box } from '../Box';
import { Divider } from '../charts/Divider';
import { useDesignSystem } from '../DesignSystemProvider';

/** The line between two rows of a list, as wide as their content. */
export function Separator() {
  const { item } = useDesignSystem().componentTkn;
  return (
    <Box paddingHorizontal={item.kuv_comp_item_padding}>
      <Divider />
    </Box>
  );
}

Separator.displayName = 'Separator';
