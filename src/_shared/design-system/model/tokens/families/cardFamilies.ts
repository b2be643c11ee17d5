/*
 * Tables of the tokens for cards and for the small elements such as badges, tags and avatars. Most
 * entries name a semantic token without its "kuv_sem_" prefix and so follow changes to that layer.
 * A few are fixed numbers or hex colours, which pass through unchanged. A misspelt name would pass
 * through in the same way at run time, so the type check and the token test have to catch it.
 */
import { defineFamily } from '../defineFamily';

export const componentEditorialCard = defineFamily('kuv_comp_editorialCard_', {
  cornerRadius: 'border_radius_md',
  textContainer_padding: 'spacing_lg',
  textContainer_gap: 'spacing_xxs',
});

export const componentFeatureCard = defineFamily('kuv_comp_featureCard_', {
  padding: 'spacing_lg',
  gapButton: 'spacing_lg',
  gapText: 'spacing_xxs',
  gapIcon: 'spacing_sm',
  cornerRadius: 'border_radius_lg',
});

export const componentHighlightCard = defineFamily('kuv_comp_highlightCard_', {
  minWidth: 'size_285',
  padding: 'spacing_lg',
  cornerRadius: 'border_radius_md',
  gap: 'spacing_sm',
});

/**
 * The capital M in the prefix is part of the keys that callers use, unlike in the other families
 * here.
 */
export const componentMaintenanceCard = defineFamily('kuv_comp_MaintenanceCard_', {
  minWidth: 'size_285',
  padding: 'spacing_lg',
  cornerRadius: 'border_radius_md',
  gap: 'spacing_sm',
});

export const componentModeSummaryCard = defineFamily('kuv_comp_modeSummaryCard_', {
  minWidth: 'size_156',
  fullWidth: 'size_328',
  minHeight: 'size_120',
  padding: 'spacing_lg',
  cornerRadius: 'border_radius_md',
  gap: 'spacing_sm',
});

/**
 * Mixes lengths and a colour: sources that begin with "color_" are typed as strings, the others as
 * numbers.
 */
export const componentProgramCard = defineFamily('kuv_comp_programCard_', {
  minWidth: 'size_312',
  padding: 'spacing_lg',
  cornerRadius: 'border_radius_md',
  gap: 'spacing_lg',
  separator_height: 'size_16',
  separator_color: 'color_onSurface_secondary',
});

/**
 * Apart from the one height, these are literal colours, so they are the same in every colour mode.
 * A text colour placed on them must not come from a token that changes with the mode.
 */
export const componentApplianceStatus = defineFamily('kuv_comp_applianceStatus_', {
  minHeight: 204,
  text_primary: '#313131',
  text_muted: '#B0B0B0',
  color_base: '#EDECE8',
  color_washer: '#B3D3EB',
  color_heatPump: '#FCC8B2',
  color_tumbleDryer: '#F1DBC2',
  color_dishwasher: '#CEDFF8',
  color_cabinet: '#C9DFE7',
  color_oven: '#F3D498',
  color_hood: '#C8D7E8',
  color_blender: '#D0D2E2',
  color_kettle: '#F5D9A3',
  color_acCool: '#ABDBEF',
  color_acHeat: '#FADED1',
});

export const componentBadge = defineFamily('kuv_comp_badge_', {
  cornerRadius: 'border_radius_round',
  background: 'color_accent_primary',
  dot_size: 'size_8',
  label_innerX: 'spacing_sm',
  label_innerY: 'spacing_xxxs',
  label_gap: 'spacing_xxs',
});

export const componentTag = defineFamily('kuv_comp_tag_', {
  cornerRadius: 'border_radius_round',
  height: 'size_24',
  innerX: 'spacing_sm',
});

/**
 * The keys are bare size names, so `sm` is read as `kuv_comp_avatar_sm`.
 */
export const componentAvatar = defineFamily('kuv_comp_avatar_', {
  sm: 'size_36',
  md: 'size_44',
  lg: 'size_88',
  xl: 'size_160',
});

export const componentSemanticIcon = defineFamily('kuv_comp_semanticIcon_', {
  iconSize: 'icon_md',
  padding: 'spacing_md',
  cornerRadius: 'border_radius_md',
});
