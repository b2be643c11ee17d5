/*
 * Tables of component tokens for popups, snackbars, menus, bottom sheets and a modal, each handed
 * to defineFamily with the prefix of its keys. A string value matches the name of a semantic token
 * without its kuv_sem_ part: 'size_328' corresponds to kuv_sem_size_328, and 'border_radius_lg' to
 * kuv_sem_border_radius_lg. The tables don't refer to each other, so one can change without the
 * rest.
 */
import { defineFamily } from '../defineFamily';

export const componentPopup = defineFamily('kuv_comp_popup_', {
  minWidth: 'size_328',
  maxHeight: 'size_780',
  cornerRadius: 'border_radius_lg',
  headerPadding: 'spacing_sm',
  content_padding: 'spacing_xl',
  textGap: 'spacing_xxs',
  contentMedia_cornerRadius: 'border_radius_xs',
  content_textGap: 'spacing_xxs',
});

export const componentSnackbar = defineFamily('kuv_comp_snackbar_', {
  cornerRadius: 'border_radius_md',
  minWidth: 'size_296',
  minHeight: 'size_44',
  gap: 'spacing_lg',
  padding: 'spacing_lg',
  background: 'color_surface_inverse',
  foreground: 'color_onSurface_inverse',
});

export const componentMenu = defineFamily('kuv_comp_menu_', {
  cornerRadius: 'border_radius_md',
  item_padding: 'spacing_lg',
  item_gap: 'spacing_sm',
});

/**
 * header_height is a list of three names, not a single one: size_44 stands for 44 and each
 * spacing_xl for 16.
 */
export const componentBottomSheetPersistent = defineFamily('kuv_comp_bottomSheetPersistent_', {
  backgroundColor: 'color_surface_containerLow',
  cornerRadius: 'border_radius_xl',
  padding: 'spacing_xl',
  gap: 'spacing_xl',
  shadowColor: 'color_onSurface_primary',
  header_padding: 'spacing_xl',
  header_height: ['size_44', 'spacing_xl', 'spacing_xl'],
  header_borderWidth: 'border_weight_1',
  header_expandedBorderColor: 'color_stroke_divider_secondary',
  header_actionWidth: 'size_40',
  persistentItem_gap: 'spacing_lg',
  persistentItem_spacer: 'spacing_lg',
});

/**
 * The radius of the drag handle is a plain number, not a token name. It's half of the handle's
 * height of 4, which makes the ends fully round.
 */
export const componentBottomSheet = defineFamily('kuv_comp_bottomSheet_', {
  header_dragHandle_width: 'size_40',
  header_dragHandle_height: 'size_4',
  header_dragHandle_color: 'color_stroke_outline_secondary',
  header_dragHandle_borderRadius: 2,
});

export const componentTroublshootingModal = defineFamily('kuv_comp_troubleshootingModal_', {
  serialNumber_gap: 'spacing_sm',
  serialNumber_backgroundColor: 'color_surface_containerLow',
  footer_borderWidth: 'border_weight_1',
  footer_borderColor: 'color_stroke_divider_primary',
});
