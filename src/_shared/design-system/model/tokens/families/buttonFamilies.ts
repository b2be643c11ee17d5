/*
 * Describes the button components as tables from token name to source. Each table goes through
 * `defineFamily`, which returns a factory; nothing is looked up until that factory gets the
 * semantic tokens. The export names matter: `createComponentTokens` cuts off "component" to get
 * the family's name, so renaming an export renames the family.
 */
import { defineFamily } from '../defineFamily';

/**
 * The prefix is put before each key, so `sm_gap` is read as `kuv_comp_actionButton_sm_gap`. Only
 * the variants with an icon have separate left and right paddings.
 */
export const componentActionButton = defineFamily('kuv_comp_actionButton_', {
  sm_cornerRadius: 'border_radius_md',
  sm_gap: 'spacing_xxs',
  sm_loading_innerY: 'spacing_xxs',
  sm_loading_innerX: 'spacing_lg',
  sm_iconFalse_innerY: 'spacing_xxs',
  sm_iconFalse_innerX: 'spacing_lg',
  sm_iconTrue_innerY: 'spacing_xxs',
  sm_iconTrue_paddingLeft: 'spacing_sm',
  sm_iconTrue_paddingRight: 'spacing_lg',
  md_cornerRadius: 'border_radius_lg',
  md_gap: 'spacing_sm',
  md_loading_innerY: 'spacing_md',
  md_loading_innerX: 'spacing_xxl',
  md_iconFalse_innerY: 'spacing_md',
  md_iconFalse_innerX: 'spacing_xxl',
  md_iconTrue_innerY: 'spacing_md',
  md_iconTrue_paddingLeft: 'spacing_xxl',
  md_iconTrue_paddingRight: 'spacing_xl',
});

/**
 * The family is `floatingActionButton`, but its keys start with `kuv_comp_fab_`.
 */
export const componentFloatingActionButton = defineFamily('kuv_comp_fab_', {
  icon: 'size_32',
  padding: 'spacing_lg',
  cornerRadius: 'border_radius_round',
});

export const componentIconButton = defineFamily('kuv_comp_iconButton_', {
  sm_cornerRadius: 'border_radius_round',
  sm_stroke: 'border_weight_1',
  sm_padding: 'spacing_xxs',
  md_cornerRadius: 'border_radius_round',
  md_stroke: 'border_weight_1',
  md_padding: 'spacing_md',
});

/**
 * Holds colours only, so all of its values are typed as strings.
 */
export const componentLinkButton = defineFamily('kuv_comp_linkButton_', {
  enabled: 'color_indicator_primary',
  pressedStateLayer: 'color_stateLayer_light',
  disabled: 'color_state_onDisabledContainer',
});

export const componentPowerButton = defineFamily('kuv_comp_powerButton_', {
  size: 'size_128',
  icon: 'size_56',
  cornerRadius: 'border_radius_round',
});

export const componentButtonGroup = defineFamily('kuv_comp_buttonGroup_', { gap: 'spacing_sm' });
