/*
 * Stacks the visible rows in a container with the role of a list, each wrapped as a list item, and
 * puts a separator between neighbours.
 */
import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import { useDesignSystem } from '../DesignSystemProvider';
import { Separator } from './Separator';
import { visibleRows } from './visibleRows';

interface ListItemProps {
  /** Info and semantic rows. */
  children?: ReactNode;
  /** Replaces the line between two rows. */
  renderCustomSeparator?: () => ReactNode;
  /**
   * Takes the place of the background colour from the tokens.
   */
  backGroundColorCustom?: string;
}

/** Related rows on a common background. */
export function ListItem({ children, renderCustomSeparator, backGroundColorCustom }: ListItemProps) {
  const { list } = useDesignSystem().componentTkn;
  // Hidden rows are dropped before the index is counted, so no separator is left over for them. A
  // custom separator that returns null gets the standard line.
  return (
    <View
      role="list"
      style={{
        backgroundColor: backGroundColorCustom ?? list.kuv_comp_list_backgroundColor,
        borderRadius: list.kuv_comp_list_cornerRadius,
      }}
    >
      {visibleRows(children, true).map((row, index) => (
        <Fragment key={row.key}>
          {index > 0 && (renderCustomSeparator?.() ?? <Separator />)}
          <View role="listitem">{row}</View>
        </Fragment>
      ))}
    </View>
  );
}

ListItem.displayName = 'List.Item';
