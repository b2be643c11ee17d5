/*
 * Tables of the tokens for components that take a value from the user: text and code fields,
 * search, sliders and the wheel picker. `defineFamily` merges colours, borders, spacing, icons and
 * sizes into one lookup before it resolves a source. An entry may therefore draw on any of these
 * groups, whatever its own key suggests.
 */
import { defineFamily } from '../defineFamily';

export const componentTextField = defineFamily('kuv_comp_textField_', {
  minWidth: 'size_136',
  minHeight: 'size_56',
  gap: 'spacing_xxs',
  cornerRadius: 'border_radius_md',
  textContainer_innerX: 'spacing_lg',
  textContainer_innerY: 'spacing_sm',
});

/**
 * The two variants of a single input differ in their minimum width, 44 against 32, but share the
 * corner radius.
 */
export const componentCodeInputField = defineFamily('kuv_comp_codeInputField_', {
  gap: 'spacing_lg',
  minWidth: 'size_328',
  inputGap: 'spacing_sm',
  singleInput_big_minWidth: 'size_44',
  singleInput_big_cornerRadius: 'border_radius_sm',
  singleInput_small_minWidth: 'size_32',
  singleInput_small_cornerRadius: 'border_radius_sm',
});

/**
 * The family is `searchBar`, while its prefix says `searchView`; the keys of the bar inside it
 * repeat `searchBar_`, as in `kuv_comp_searchView_searchBar_gap`.
 */
export const componentSearchBar = defineFamily('kuv_comp_searchView_', {
  minWidth: 'size_328',
  gap: 'spacing_lg',
  searchBar_minWidth: 'size_272',
  searchBar_gap: 'spacing_xxs',
  searchBar_padding: 'spacing_md',
  searchBar_cornerRadius: 'border_radius_md',
  searchBar_background: 'color_surface_containerLow',
  searchBar_trailingIcon_targetArea: 'size_44',
  searchBar_trailingIcon_size: 'icon_sm',
});

/**
 * `stepIndicator_width` is a plain number, not a token name, so it stays 1 whatever the semantic
 * sizes are.
 */
export const componentHorizontalSlider = defineFamily('kuv_comp_horizontalSlider_', {
  cornerRadius: 'border_radius_lg',
  minWidth: 'size_328',
  continuous_padding: 'spacing_xl',
  discrete_innerY: 'spacing_lg',
  discrete_innerX: 'spacing_none',
  progress_gap: 'spacing_xl',
  progress_unitSize: 'size_24',
  progress_fill: 'color_indicator_primary',
  stateLayer_padding: 'size_8',
  progress_height: 'size_8',
  progress_track: 'color_indicator_tertiary',
  progress_cornerRadius: 'border_radius_round',
  stepIndicator_height: 'size_8',
  stepIndicator_width: 1,
  stepIndicator_cornerRadius: 'border_radius_md',
  stepIndicator_color: 'color_stroke_outline_primary',
});

/**
 * The thumb's radii come from the spacing scale, which works because all lengths share one lookup.
 */
export const componentVerticalSlider = defineFamily('kuv_comp_verticalSlider_', {
  track_cornerRadius: 'border_radius_xxl',
  width: 'size_160',
  height: 'size_360',
  track_color: 'color_surface_mid',
  thumb_cool: 'color_temperature_coolContainer',
  thumb_cornerRadius_top: 'spacing_none',
  thumb_cornerRadius_bottom: 'spacing_xxxl',
  handle_color: 'color_surface_containerLow',
});

/**
 * A source that resolves to 0 stays 0: the lookup falls back to the source's name only for null or
 * undefined.
 */
export const componentWheelPicker = defineFamily('kuv_comp_wheelPicker_', {
  innerX: 'spacing_lg',
  innerY: 'spacing_none',
  gap: 'spacing_none',
  cornerRadius: 'border_radius_lg',
  minWidth: 'size_328',
  height: 'size_240',
  cell_fixedWidth: 'size_60',
  cell_selected: 'color_indicator_primary',
  cell_unselected: 'color_state_disabled',
  cell_label: 'color_onSurface_secondary',
  input_background: 'color_surface_mid',
  input_height: 'size_32',
  input_cornerRadius: 'border_radius_sm',
  input_width: 'size_64',
  input_target: 'size_44',
});
