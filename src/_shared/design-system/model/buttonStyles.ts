/*
 * Picks the measures of the labelled button and of the icon button out of the component tokens,
 * arranged by size. The token names are long and flat; the result is nested, so a component can go
 * from its size to the padding of its current situation without building token names. Both
 * functions are pure and have to be called again when the tokens change.
 */
import type { ComponentTokens } from './tokens/createComponentTokens';

/**
 * Matches the top-level keys of both style tables, so a size can be used as an index into either.
 */
export type ButtonSize = 'sm' | 'md';

/**
 * Fills the sides that aren't given with 0, so each padding has the same four keys. The given
 * sides come last in order to override the zeros. With an icon, `left` and `right` carry the
 * values and `horizontal` stays 0; without one or while loading it's the other way round, so a
 * component has to take both into account.
 */
const padding = (sides: { vertical?: number; horizontal?: number; left?: number; right?: number }) => ({
  vertical: 0,
  horizontal: 0,
  left: 0,
  right: 0,
  ...sides,
});

/** Border radius, gap and padding of the labelled button: with an icon, without one, and while loading. */
export const actionButtonStyle = ({ actionButton: t }: ComponentTokens) => ({
  sm: {
    radius: t.kuv_comp_actionButton_sm_cornerRadius,
    gap: t.kuv_comp_actionButton_sm_gap,
    padding: {
      icon: padding({
        vertical: t.kuv_comp_actionButton_sm_iconTrue_innerY,
        left: t.kuv_comp_actionButton_sm_iconTrue_paddingLeft,
        right: t.kuv_comp_actionButton_sm_iconTrue_paddingRight,
      }),
      noIcon: padding({
        vertical: t.kuv_comp_actionButton_sm_iconFalse_innerY,
        horizontal: t.kuv_comp_actionButton_sm_iconFalse_innerX,
      }),
      loading: padding({
        vertical: t.kuv_comp_actionButton_sm_loading_innerY,
        horizontal: t.kuv_comp_actionButton_sm_loading_innerX,
      }),
    },
  },
  md: {
    radius: t.kuv_comp_actionButton_md_cornerRadius,
    gap: t.kuv_comp_actionButton_md_gap,
    padding: {
      icon: padding({
        vertical: t.kuv_comp_actionButton_md_iconTrue_innerY,
        left: t.kuv_comp_actionButton_md_iconTrue_paddingLeft,
        right: t.kuv_comp_actionButton_md_iconTrue_paddingRight,
      }),
      noIcon: padding({
        vertical: t.kuv_comp_actionButton_md_iconFalse_innerY,
        horizontal: t.kuv_comp_actionButton_md_iconFalse_innerX,
      }),
      loading: padding({
        vertical: t.kuv_comp_actionButton_md_loading_innerY,
        horizontal: t.kuv_comp_actionButton_md_loading_innerX,
      }),
    },
  },
});

/**
 * Simpler than the labelled button: one padding for all sides, whatever the button shows, and a
 * `stroke` instead of a gap.
 */
export const iconButtonStyle = ({ iconButton: t }: ComponentTokens) => ({
  sm: {
    radius: t.kuv_comp_iconButton_sm_cornerRadius,
    padding: t.kuv_comp_iconButton_sm_padding,
    stroke: t.kuv_comp_iconButton_sm_stroke,
  },
  md: {
    radius: t.kuv_comp_iconButton_md_cornerRadius,
    padding: t.kuv_comp_iconButton_md_padding,
    stroke: t.kuv_comp_iconButton_md_stroke,
  },
});
