/**
 * Sets separate limits for pinned appliances and pinned widgets, four each.
 */
export const MAX_PINNED_APPLIANCES = 4;
export const MAX_PINNED_WIDGETS = 4;
