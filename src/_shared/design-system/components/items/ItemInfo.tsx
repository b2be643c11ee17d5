/*
 * Shows an icon, texts, badges and one optional trailing action. The action's icon name decides
 * how it is wired: a right chevron hands its onPress to ItemFrame and makes the whole row the
 * control, while any other icon becomes a separate ItemTrailingAction at the end. Without an
 * action the row is only for reading.
 */
import type { ReactNode } from 'react';
import type { AnyIcon } from '../../model/AnyIcon';
import { fallbackBackgroundColor } from '../../model/fallbackBackgroundColor';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { ItemCore } from '../lists/ItemCore';
import { ItemBadges } from './ItemBadges';
import { ItemFrame } from './ItemFrame';
import { ItemTrailingAction, type TrailingAction } from './ItemTrailingAction';

export interface ItemInfoProps {
  title?: string;
  description?: string;
  leadingIcon?: { iconMonochromeName: AnyIcon };
  /** With the icon "icon.common.chevron-right" the whole row triggers the action. */
  trailingAction?: TrailingAction;
  feedback?: { label?: string; badges?: readonly ReactNode[] };
  isVisible?: boolean;
  backgroundColor?: string;
  /** The key of a semantic colour, used when `backgroundColor` is undefined. */
  backgroundColorKey?: string;
  testID?: string;
  accessibilityLabel?: string;
}

/** A row with information, which may open a page. */
export function ItemInfo(props: ItemInfoProps) {
  const { title, description, leadingIcon, trailingAction, feedback, isVisible = true, accessibilityLabel } = props;
  // The hook runs before the early return for hidden rows, because React needs the same hooks in
  // the same order on every render.
  const { colors: semanticColors } = useDesignSystem().semanticTkn;
  if (!isVisible) return null;
  // Decides between the two layouts. With "icon.common.chevron-right" the row takes the press and
  // the chevron is only drawn; with another icon the frame gets no onPress and stays a plain View.
  const leads = trailingAction?.iconMonochromeName === 'icon.common.chevron-right';
  // The label is set in one place at a time: on the frame when the row is the control, otherwise
  // on ItemCore, because a frame without onPress ignores it. If fallbackBackgroundColor yields
  // undefined, ItemFrame uses its token background.
  return (
    <ItemFrame
      onPress={leads ? trailingAction.onPress : undefined}
      isDisabled={trailingAction?.isDisabled}
      disabledReason={trailingAction?.disabledReason}
      accessibilityLabel={accessibilityLabel}
      testID={props.testID}
      backgroundColor={fallbackBackgroundColor({ ...props, semanticColors })}
    >
      {leadingIcon && <IconMonochrome name={leadingIcon.iconMonochromeName} size="sm" />}
      <Box flex={1} gap={4}>
        <ItemCore
          title={title}
          description={description}
          feedback={feedback}
          accessibilityLabel={leads ? undefined : accessibilityLabel}
        />
        <ItemBadges badges={feedback?.badges} />
      </Box>
      {leads && <IconMonochrome name="icon.common.chevron-right" size="sm" />}
      {trailingAction && !leads && <ItemTrailingAction action={trailingAction} title={title} />}
    </ItemFrame>
  );
}

ItemInfo.displayName = 'Item.Info';
ItemInfo.isItemInfoComponent = true;
ItemInfo.defaultProps = { isVisible: true };
