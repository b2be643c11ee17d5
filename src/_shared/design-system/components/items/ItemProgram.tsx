/*
 * Shows a program's title and one-line description, with extras that depend on its type. A
 * highlight gets an illustration in front and may have an icon button at the end; a promotion may
 * have a text button instead. Another type shows the texts alone. It builds its own Box instead of
 * using ItemFrame, so the row as a whole can't be pressed and has no background of its own.
 */
import type { ButtonRecord } from '../../model/ButtonRecord';
import { ItemProgramType } from '../../model/ItemProgramType';
import { Box } from '../Box';
import { ActionButton } from '../button/ActionButton';
import { useDesignSystem } from '../DesignSystemProvider';
import { Illustration } from '../icon/Illustration';
import { Typography } from '../Typography';
import { ItemTrailingAction, type TrailingAction } from './ItemTrailingAction';

export interface ItemProgramProps {
  title?: string;
  description?: string;
  /**
   * Also filters the two actions: an action that doesn't fit the type is ignored. With HIGHLIGHT,
   * for example, action is never drawn even if it's set.
   */
  type: ItemProgramType;
  /** The button of a promoted program. */
  action?: ButtonRecord;
  /** The icon button of a highlighted program. */
  trailingAction?: TrailingAction;
}

export function ItemProgram({ title, description, type, action, trailingAction }: ItemProgramProps) {
  const { item } = useDesignSystem().componentTkn;
  const isHighlight = type === ItemProgramType.HIGHLIGHT;
  // The variant follows the spread action, so the button is "primaryNeutral" whatever the record
  // says. This is the reverse of ItemPromo, where the record may choose.
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      padding={item.kuv_comp_item_padding}
      gap={item.kuv_comp_item_gap}
      minWidth={item.kuv_comp_itemProgram_minWidth}
    >
      {isHighlight && (
        <Box
          borderRadius={item.kuv_comp_itemProgram_highlightsCornerRadius}
          padding={item.kuv_comp_itemProgram_highlightsPadding}
          backgroundColor={item.kuv_comp_itemProgram_highlightsBackgroundColor}
        >
          <Illustration name="TENNIS_BALL" size="sm" />
        </Box>
      )}
      <Box flex={1}>
        <Typography variant="body_md_bold">{title}</Typography>
        {!!description && (
          <Typography variant="body_sm_regular" numberOfLines={1} color={item.kuv_comp_itemCore_secondaryColor}>
            {description}
          </Typography>
        )}
      </Box>
      {type === ItemProgramType.PROMOTION && action && <ActionButton {...action} variant="primaryNeutral" />}
      {isHighlight && trailingAction && <ItemTrailingAction action={trailingAction} title={title} />}
    </Box>
  );
}

ItemProgram.displayName = 'Item.Program';
