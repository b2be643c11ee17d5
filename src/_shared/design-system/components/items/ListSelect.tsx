import type { ReactNode } from 'react';
import { useDesignSystem } from '../DesignSystemProvider';
import { DSScrollView } from '../DSScrollView';
import { checkComponentChildrenType } from '../layout/checkComponentChildrenType';
import { hasMarker } from '../layout/hasMarker';
import { visibleRows } from './visibleRows';

/** Space for the buttons that overlap the bottom of the page. */
const FOOT = 80;

/** A list of options, of which one can be selected. */
export function ListSelect({ children }: { children?: ReactNode }) {
  const { list } = useDesignSystem().componentTkn;
  checkComponentChildrenType({
    parentComponentLabel: 'List.Select',
    childrenComponentLabel: 'Item.Select',
    children,
    isValidChildElement: (child) => hasMarker(child, 'isItemSelectComponent'),
  });
  return (
    <DSScrollView
      role="radiogroup"
      contentContainerStyle={{ gap: list.kuv_comp_listSelect_itemsGap, paddingBottom: FOOT }}
    >
      {visibleRows(children, false)}
    </DSScrollView>
  );
}

ListSelect.displayName = 'List.Select';
ListSelect.isListSelect = true;
