import type { AnyIcon } from '../../model/AnyIcon';
import { IconButton, type IconButtonProps } from '../button/IconButton';

/** The icon button at the end of a row, as its caller tells of it. */
export interface TrailingAction extends Omit<Partial<IconButtonProps>, 'ref'> {
  iconMonochromeName: AnyIcon;
  onPress: () => void;
}

interface ItemTrailingActionProps {
  action: TrailingAction;
  /** Of the row; read out where the action has no name of its own. */
  title?: string;
}

export const ItemTrailingAction = ({ action, title = '' }: ItemTrailingActionProps) => (
  <IconButton accessibilityLabel={title} {...action} size="sm" variant="ghost" />
);
