import type { AnyIcon } from '../../model/AnyIcon';
import { IconButton, type IconButtonProps } from '../button/IconButton';

/** The icon button at the end of a row, as props of the row. */
export interface TrailingAction extends Omit<Partial<IconButtonProps>, 'ref'> {
  iconMonochromeName: AnyIcon;
  onPress: () => void;
}

interface ItemTrailingActionProps {
  action: TrailingAction;
  /** The row's title, used as the accessibility label when the action has none. */
  title?: string;
}

export const ItemTrailingAction = ({ action, title = '' }: ItemTrailingActionProps) => (
  <IconButton accessibilityLabel={title} {...action} size="sm" variant="ghost" />
);
