/*
 * Tables of the tokens for bars, the drawer and indicators of progress or position. As elsewhere,
 * the export name decides the family and the prefix decides the keys, and the two needn't match.
 * Two families here use the bare prefix `kuv_comp_`, so their table keys have to carry the
 * component's name themselves.
 */
import { defineFamily } from '../defineFamily';

/**
 * The item keys spell out a state step by step: background, selected or not, enabled, then the
 * layer for a press. Selected and unselected items have the same set of keys, so a new state needs
 * an entry for both.
 */
export const componentNavigationBottomBar = defineFamily('kuv_comp_bottomBar_', {
  height: 'size_64',
  background: 'color_surface_containerLow',
  item_width: 'size_48',
  item_height: 'size_32',
  item_innerY: 'spacing_sm',
  item_gap: 'spacing_xxs',
  item_cornerRadius: 'border_radius_lg',
  item_label_innerX: 'spacing_xxxs',
  item_background_selected_enabled: 'color_indicator_tertiary',
  item_background_selected_enabled_pressedStateLayer: 'color_stateLayer_indicator',
  item_background_unselected_enabled: 'color_state_hidden',
  item_background_unselected_enabled_pressedStateLayer: 'color_stateLayer_neutral',
  item_foreground_selected: 'color_onIndicator_tertiary',
  item_foreground_unselected: 'color_onSurface_secondary',
  stroke_color: 'color_stroke_outline_secondary',
  stroke_weight: 'border_weight_1',
});

/**
 * Covers two components, the dropdown and the bar, hence the short prefix. A longer one would
 * change every key, such as `kuv_comp_navigationTopBar_height`.
 */
export const componentNavigationTopBar = defineFamily('kuv_comp_', {
  applianceDropdown_height: 'size_44',
  applianceDropdown_minWidth: 'size_192',
  applianceDropdown_padding: 'spacing_md',
  applianceDropdown_paddingLeft: 'spacing_xl',
  applianceDropdown_cornerRadius: 'border_radius_lg',
  applianceDropdown_backgroundColor: 'color_surface_containerLow',
  navigationTopBar_height: 'size_44',
  navigationTopBar_gap: 'spacing_xl',
  navigationTopBar_padding: 'spacing_xl',
  navigationTopBar_backgroundColor: 'color_surface_low',
  navigationTopBar_dashboard_gap: 'spacing_xxl',
  navigationTopBar_secondary_gap: 'spacing_sm',
  navigationTopBar_detail_gap: 'spacing_sm',
});

/**
 * Mixes three naming styles under one prefix; callers look up these exact strings, so keep each as
 * it is.
 */
export const componentNavigationSideDrawer = defineFamily('kuv_comp_', {
  side_drawer_content_background_color: 'color_surface_low',
  navigationSideDrawer_maxWidth: 'size_258',
  side_drawer_content_top_gap: 'size_52',
  side_drawer_content_bottom_gap: 'size_24',
  side_drawer_content_text_gap: 'spacing_xl',
  bareItem_gap: 'spacing_lg',
  bareItem_padding: 'spacing_xl',
  bareItem_background_enabled: 'color_state_hidden',
  bareItem_background_pressed: 'color_stateLayer_neutral',
});

export const componentProgressBar = defineFamily('kuv_comp_progressBar_', { height: 'size_4', width: 'size_136' });

export const componentProgressStepper = defineFamily('kuv_comp_progressStepper_', {
  height: 'size_4',
  cornerRadius: 'border_radius_round',
  gap: 'spacing_sm',
  active: 'color_indicator_primary',
  inactive: 'color_onSurface_muted',
});

/**
 * `stepperStyle` reads both gaps by their full keys, so renaming one here means changing it there,
 * too.
 */
export const componentStepper = defineFamily('kuv_comp_stepper_', { sm_gap: 'spacing_xl', md_gap: 'spacing_xxl' });

/**
 * The active mark is 16 by 8 and the inactive one has a single size of 8, so both are equally
 * high.
 */
export const componentPageControl = defineFamily('kuv_comp_pageControl_', {
  gap: 'spacing_xxs',
  active_width: 'size_16',
  active_height: 'size_8',
  inactive_size: 'size_8',
});
