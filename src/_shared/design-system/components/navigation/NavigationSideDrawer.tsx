/*
 * Draws an optional title above a column of pressable rows, each with a label and perhaps an icon
 * before it. It fills the space it's given up to a maximum width; opening, placing and closing the
 * drawer are left to its owner, and a row's press handler is just the item's `onPress`.
 */
import type { AnyIcon } from '../../model/AnyIcon';
import { Box } from '../Box';
import { CustomPressable } from '../CustomPressable';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { SectionTitle } from '../SectionTitle';
import { Typography } from '../Typography';

interface SideDrawerItem {
  /**
   * The key of the row, so it must be unique in the list, whereas labels may repeat.
   */
  id: string;
  label: string;
  /**
   * Without an icon no space is kept for one, so the label moves to the start of the row.
   */
  iconMonochromeName?: AnyIcon;
  onPress: () => void;
}

interface NavigationSideDrawerProps {
  title?: string;
  items: readonly SideDrawerItem[];
}

/** The contents of a drawer at the side of the window. */
export function NavigationSideDrawer({ title, items }: NavigationSideDrawerProps) {
  // The title and the rows use the same item padding, so they are indented alike.
  const { navigationSideDrawer: drawer } = useDesignSystem().componentTkn;
  // The rows have a box of their own, so the outer gap separates the title from the list but not
  // one row from the next. An empty title is left out with its padding.
  return (
    <Box
      flex={1}
      maxWidth={drawer.kuv_comp_navigationSideDrawer_maxWidth}
      paddingTop={drawer.kuv_comp_side_drawer_content_top_gap}
      paddingBottom={drawer.kuv_comp_side_drawer_content_bottom_gap}
      gap={drawer.kuv_comp_side_drawer_content_text_gap}
      backgroundColor={drawer.kuv_comp_side_drawer_content_background_color}
    >
      {!!title && (
        <Box paddingHorizontal={drawer.kuv_comp_bareItem_padding}>
          <SectionTitle>{title}</SectionTitle>
        </Box>
      )}
      <Box>
        {items.map(({ id, label, iconMonochromeName, onPress }) => (
          <CustomPressable
            key={id}
            onPress={onPress}
            style={{
              flexDirection: 'row',
              alignItems: 'center',
              gap: drawer.kuv_comp_bareItem_gap,
              padding: drawer.kuv_comp_bareItem_padding,
              backgroundColor: drawer.kuv_comp_bareItem_background_enabled,
            }}
            pressableStyle={{ backgroundColor: drawer.kuv_comp_bareItem_background_pressed }}
          >
            {iconMonochromeName && <IconMonochrome name={iconMonochromeName} />}
            <Typography variant="body_md_regular" style={{ flexShrink: 1 }}>
              {label}
            </Typography>
          </CustomPressable>
        ))}
      </Box>
    </Box>
  );
}

NavigationSideDrawer.displayName = 'Navigation.SideDrawer';
