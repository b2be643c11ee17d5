import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';

interface Row {
  isVisible?: boolean;
}

/**
 * The children to show in a list. A row's own `isVisible` decides, then the default of its component, then `otherwise`.
 */
export function visibleRows(children: ReactNode, otherwise: boolean): ReactElement[] {
  return Children.toArray(children).filter((child): child is ReactElement => {
    if (!isValidElement<Row>(child)) return false;
    const { defaultProps } = child.type as { defaultProps?: Row };
    return child.props.isVisible ?? defaultProps?.isVisible ?? otherwise;
  });
}
