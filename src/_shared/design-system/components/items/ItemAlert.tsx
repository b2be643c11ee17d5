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
  trailingAction?: TrailingAction;
  onPressMoreInfo?: () => void;
}

/** An error or a warning. */
export function ItemAlert(props: ItemAlertProps) {
  const { isVisible = true, leadingIcon, title, description, feedback, trailingAction, onPressMoreInfo } = props;
  const variants = itemVariants({ componentTokens: useDesignSystem().componentTkn });
  if (!isVisible) return null;
  const { color } = variants[leadingIcon?.variant ?? 'destructive'] ?? variants.destructive;
  const isCompact = !description && !feedback && !onPressMoreInfo;
  return (
    <ItemFrame alignItems={isCompact ? 'center' : 'flex-start'}>
      <IconMonochrome name={leadingIcon?.iconMonochromeName ?? 'icon.cross.danger'} size="md" color={color} />
      <ItemCore
        title={title}
        description={description}
        feedback={{ label: feedback }}
        onPressMoreInfo={onPressMoreInfo}
      />
      {trailingAction && <ItemTrailingAction action={trailingAction} title={title} />}
    </ItemFrame>
  );
}

ItemAlert.displayName = 'Item.Alert';
ItemAlert.isItemAlertComponent = true;
ItemAlert.isDashboardBlockComponent = true;
ItemAlert.defaultProps = { isVisible: true };
