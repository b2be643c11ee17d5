/*
 * Draws a message with a coloured icon, its texts and at most one action. The icon name of
 * `trailingAction` decides who handles the press, the frame or a separate `ItemTrailingAction`, so
 * the two never compete.
 */
import type { AnyIcon } from '../../model/AnyIcon';
import { itemVariants, type ItemVariant } from '../../model/itemVariants';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { ItemCore } from '../lists/ItemCore';
import { ItemFrame } from './ItemFrame';
import { ItemTrailingAction, type TrailingAction } from './ItemTrailingAction';

export interface ItemAlertProps {
  isVisible?: boolean;
  leadingIcon?: { iconMonochromeName?: AnyIcon; variant?: ItemVariant };
  title?: string;
  description?: string;
  feedback?: string;
  /** With the icon "icon.common.chevron-right" the whole row triggers the action. */
  trailingAction?: TrailingAction;
  onPressMoreInfo?: () => void;
}

/** An error or a warning. */
export function ItemAlert(props: ItemAlertProps) {
  const { isVisible = true, leadingIcon, title, description, feedback, trailingAction, onPressMoreInfo } = props;
  const variants = itemVariants({ componentTokens: useDesignSystem().componentTkn });
  // Stands after the hook, as React needs the same hooks to run in each render, whether the row is
  // visible or not.
  if (!isVisible) return null;
  // The destructive colour applies both when no variant is given and when the given one has no
  // entry. Only the leading icon takes it.
  const { color } = variants[leadingIcon?.variant ?? 'destructive'] ?? variants.destructive;
  // If true, the chevron is drawn as a plain icon and the frame gets `onPress`; if false, the
  // frame gets none.
  const leads = trailingAction?.iconMonochromeName === 'icon.common.chevron-right';
  // A lone title is centred against the icon. With more below it, such as a title plus feedback,
  // the parts align at the top, so the icon stays level with the start of the text.
  const isCompact = !description && !feedback && !onPressMoreInfo;
  return (
    <ItemFrame onPress={leads ? trailingAction.onPress : undefined} alignItems={isCompact ? 'center' : 'flex-start'}>
      <IconMonochrome name={leadingIcon?.iconMonochromeName ?? 'icon.cross.danger'} size="md" color={color} />
      <ItemCore
        title={title}
        description={description}
        feedback={{ label: feedback }}
        onPressMoreInfo={onPressMoreInfo}
      />
      {leads && <IconMonochrome name="icon.common.chevron-right" size="sm" />}
      {trailingAction && !leads && <ItemTrailingAction action={trailingAction} title={title} />}
    </ItemFrame>
  );
}

ItemAlert.displayName = 'Item.Alert';
ItemAlert.isItemAlertComponent = true;
ItemAlert.isDashboardBlockComponent = true;
ItemAlert.defaultProps = { isVisible: true };
