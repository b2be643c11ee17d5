import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';

interface Row {
  isVisible?: boolean;
}

/** The rows of a list that it shall show. A row says so itself, else its kind does; `otherwise` is for when neither does. */
export function visibleRows(children: ReactNode, otherwise: boolean): ReactElement[] {
  return Children.toArray(children).filter((child): child is ReactElement => {
    if (!isValidElement<Row>(child)) return false;
    const { defaultProps } = child.type as { defaultProps?: Row };
    return child.props.isVisible ?? defaultProps?.isVisible ?? otherwise;
  });
}
