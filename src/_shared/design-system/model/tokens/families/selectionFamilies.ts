/*
 * Component tokens for the controls that pick or switch something: chips, radio buttons and
 * checkboxes, toggles, segmented controls and tabs. Each table goes to defineFamily with its
 * prefix, and its values name semantic tokens. Colour keys combine the selection with the
 * interaction state, so a component can choose one by both.
 */
import { defineFamily } from '../defineFamily';

/**
 * With an icon the horizontal padding is uneven, 4 on the left and 8 on the right, and the
 * vertical one is 4. Without an icon it's 8 on both sides and 6 vertically.
 */
export const componentChips = defineFamily('kuv_comp_chip_', {
  cornerRadius: 'border_radius_round',
  gap: 'spacing_xxs',
  iconTrue_paddingLeft: 'spacing_xxs',
  iconTrue_paddingRight: 'spacing_sm',
  iconTrue_innerY: 'spacing_xxs',
  iconFalse_innerY: 'spacing_xs',
  iconFalse_innerX: 'spacing_sm',
  background_selected_enabled: 'color_indicator_tertiary',
  background_selected_pressedStateLayer: 'color_stateLayer_indicator',
  background_selected_disabled: 'color_onSurface_muted',
  background_unselected_enabled: 'color_surface_high',
  background_unselected_pressedStateLayer: 'color_stateLayer_dark',
  background_unselected_disabled: 'color_state_disabledContainer',
});

/**
 * The sizes nest: a target of 48 holds a state layer of 40, whose padding of 8 on each side leaves
 * 24 for the control itself.
 */
export const componentRadioCheckbox = defineFamily('kuv_comp_radioCheckbox_', {
  gap: 'spacing_sm',
  target: 'size_48',
  stateLayer_size: 'size_40',
  stateLayer_padding: 'spacing_sm',
  stateLayer_selected: 'color_stateLayer_indicator',
  stateLayer_unselected: 'color_stateLayer_neutral',
  stateLayer_error: 'color_stateLayer_danger',
  color_selected_enabled: 'color_indicator_primary',
  color_selected_disabled: 'color_indicator_secondary',
  color_unselected_enabled: 'color_onSurface_primary',
  color_unselected_disabled: 'color_state_disabled',
  color_error_enabled: 'color_state_error',
  color_error_disabled: 'color_state_disabled',
});

/**
 * The measures fit together: a width of 40 less the thumb of 20 and 2 on either side leaves 16 for
 * the thumb to travel. BaseSwitch reads thumb_dafault under exactly this spelling, so the key can
 * only be renamed in both places.
 */
export const componentToggle = defineFamily('kuv_comp_toggle_', {
  width: 'size_40',
  height: 'size_24',
  innerX: 'spacing_xxxs',
  thumb_size: 'size_20',
  thumb_dafault: 'color_surface_containerLow',
  thumb_pressedOn: 'color_indicator_secondary',
  thumb_pressedOff: 'color_surface_low',
  target_size: 'size_48',
  stateLayer_padding: 'spacing_xs',
  stateLayer_off: 'color_stateLayer_neutral',
  stateLayer_on: 'color_stateLayer_indicator',
  track_enabledOn: 'color_indicator_primary',
  track_disabledOn: 'color_indicator_tertiary',
  track_enabledOff: 'color_state_disabled',
  track_disabledOff: 'color_onSurface_muted',
});

export const componentSegmentedControlBar = defineFamily('kuv_comp_segmentedControl_', {
  padding: 'spacing_xxxs',
  cornerRadius: 'border_radius_md',
  minWidth: 'size_304',
  separator_height: 'size_20',
  separator_color: 'color_stroke_divider_primary',
  segment_cornerRadius: 'border_radius_sm',
  segment_height: 'size_32',
  segment_innerX: 'spacing_lg',
});

/**
 * The indicator's height comes from the border weights, not from the sizes, which have no step as
 * small as 2.
 */
export const componentTabs = defineFamily('kuv_comp_tabs_', {
  scrollablePaddingLeft: 'spacing_xl',
  item_innerY: 'spacing_xl',
  item_innerX: 'spacing_sm',
  item_color_foreground_selected: 'color_indicator_primary',
  item_color_foreground_unselected: 'color_state_onDisabledContainer',
  item_stateLayer_selected: 'color_stateLayer_indicator',
  item_stateLayer_unselected: 'color_stateLayer_dark',
  item_indicator_height: 'border_weight_2',
  item_indicator_cornerRadius: 'border_radius_round',
});
