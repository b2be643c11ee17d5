/*
 * Shows one choice with a radio mark at its end. The whole row is the control, through ItemFrame,
 * and the mark is only a drawing of isSelected. No selection is kept here: a press calls onPress,
 * and the parent must pass the new isSelected to each row of the group.
 */
import type { AnyIcon } from '../../model/AnyIcon';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { ItemCore } from '../lists/ItemCore';
import { ItemFrame } from './ItemFrame';

export interface ItemSelectProps {
  title: string;
  description?: string;
  interactionType?: 'radio';
  isSelected?: boolean;
  onPress: () => void;
  /**
   * Passed to the frame, which handles the press, and also to the icon, texts and radio mark, so
   * that they all look disabled together.
   */
  isDisabled?: boolean;
  /** Shown when it's pressed while disabled. */
  disabledReason?: string;
  leadingIcon?: { iconMonochromeName: AnyIcon };
  backgroundColor?: string;
  isVisible?: boolean;
  accessibilityLabel?: string;
}

/** One of several choices. */
export function ItemSelect(props: ItemSelectProps) {
  const { title, description, isSelected = false, onPress, isDisabled, leadingIcon, backgroundColor } = props;
  const { radioCheckbox } = useDesignSystem().componentTkn;
  // Forms part of a token's name. A selected, disabled row reads
  // kuv_comp_radioCheckbox_color_selected_disabled, so the tokens must exist for all four
  // combinations.
  const state = isSelected ? 'selected' : 'unselected';
  // The role and the checked state belong together: screen readers announce the row as a radio
  // button and say whether it's chosen. The icon gets a colour key only when disabled and
  // otherwise keeps its default.
  return (
    <ItemFrame
      onPress={onPress}
      isDisabled={isDisabled}
      disabledReason={props.disabledReason}
      backgroundColor={backgroundColor}
      accessibilityRole="radio"
      accessibilityLabel={props.accessibilityLabel}
      accessibilityState={{ checked: isSelected }}
    >
      {leadingIcon && (
        <IconMonochrome
          name={leadingIcon.iconMonochromeName}
          size="sm"
          colorKey={isDisabled ? 'kuv_sem_color_state_disabled' : undefined}
        />
      )}
      <ItemCore title={title} description={description} isDisabled={isDisabled} />
      <IconMonochrome
        name={isSelected ? 'icon.common.icon-radio-filled' : 'icon.common.icon-radio-blank'}
        size="sm"
        color={radioCheckbox[`kuv_comp_radioCheckbox_color_${state}_${isDisabled ? 'disabled' : 'enabled'}`]}
      />
    </ItemFrame>
  );
}

ItemSelect.displayName = 'Item.Select';
ItemSelect.isItemSelectComponent = true;
ItemSelect.defaultProps = { isVisible: true };
