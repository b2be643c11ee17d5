/*
 * Component tokens for panels and page sections, such as tables, info boxes and the coil map,
 * declared through defineFamily. Values are mostly names of semantic tokens, so a change in the
 * semantic tables needs no edit here. The coil map is the exception, with colours of its own.
 */
import { defineFamily } from '../defineFamily';

/**
 * The three column widths halve from one to the next: 16, 8 and 4.
 */
export const componentDatavizPanel = defineFamily('kuv_comp_datavizPanel_', {
  minWidth: 'size_328',
  padding: 'spacing_lg',
  gap: 'spacing_lg',
  cornerRadius: 'border_radius_md',
  background: 'color_surface_containerLow',
  filters_chipsGap: 'spacing_sm',
  chartArea_barChart_columnWidth: 'size_16',
  chartArea_barChart_columnWidthThree: 'size_8',
  chartArea_barChart_columnWidthMini: 'size_4',
});

export const componentTimeSlotsPanel = defineFamily('kuv_comp_timeSlotsPanel_', {
  padding: 'spacing_lg',
  item_background: 'color_surface_containerHigh',
  item_gap: 'spacing_sm',
  minWidth: 'size_328',
  slot_padding: 'spacing_xxs',
  slot_cornerRadius: 'border_radius_xs',
  emptyState_background: 'color_statistics_general_emptyState',
  positive_background: 'color_sentiment_positive',
  neutralPositive_background: 'color_sentiment_neutralPositive',
  neutralNegative_background: 'color_sentiment_neutralNegative',
  negative_background: 'color_sentiment_negative',
});

export const componentTable = defineFamily('kuv_comp_table_', {
  padding: 'spacing_lg',
  minWidth: 'size_328',
  maxHeight: 'size_20',
  gap: 'spacing_sm',
  cornerRadius: 'border_radius_md',
});

export const componentInfoBox = defineFamily('kuv_comp_infoBox_', {
  padding: 'spacing_lg',
  gap: 'spacing_lg',
  cornerRadius: 'border_radius_md',
  minWidth: 'size_328',
  favicon_size: 'size_24',
  favicon_cornerRadius: 'border_radius_sm',
});

/**
 * These four colours are literal hex values, so they don't follow the semantic colours. The
 * overlay has eight digits, the last two being its alpha: 4D is 77 of 255, about 30% opaque.
 */
export const componentCoilsMap = defineFamily('kuv_comp_coilMap_', {
  base: '#313131',
  unselected: '#FFFFFF',
  selectedOverlay: '#0A648B4D',
  selectedStroke: '#A7D4ED',
  height: 'size_222',
  coilSpacing: 'spacing_sm',
  coilMapPadding: 'spacing_xl',
});

export const componentTemplate = defineFamily('kuv_comp_template_', {
  backgroundColor: 'color_surface_low',
  padding: 'spacing_xl',
  gap: 'spacing_xxxl',
});

/**
 * The prefix names no component here, so each key carries that part itself, as in
 * kuv_comp_programDetails_gap and kuv_comp_pageHeader_titleGap. A new key has to do the same.
 */
export const componentProgramDetails = defineFamily('kuv_comp_', {
  programDetails_gap: 'spacing_xxl',
  pageHeader_showMoreGap: 'spacing_xxl',
  pageHeader_titleGap: 'spacing_xxl',
});

export const componentEmptyState = defineFamily('kuv_comp_emptyState_', {
  cornerRadius: 'border_radius_md',
  pageBackgroundColor: 'color_surface_low',
  sectionBackgroundColor: 'color_surface_containerLow',
  padding: 'spacing_xl',
  gap: 'spacing_lg',
});
