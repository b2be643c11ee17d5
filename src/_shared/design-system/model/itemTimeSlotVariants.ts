/*
 * Gives each rating of a time slot its background colour from the tokens of the time slots panel.
 */
import type { ComponentTokens } from './tokens/createComponentTokens';

/**
 * Four ratings from good to bad, and `emptyState` for a slot without one.
 */
export type TimeSlotVariant = 'emptyState' | 'positive' | 'neutralPositive' | 'neutralNegative' | 'negative';

/**
 * Asks for the panel's tokens alone, so a caller can pass a small object.
 */
interface Tokens {
  componentTokens: Pick<ComponentTokens, 'timeSlotsPanel'>;
}

/** The colours of the hours of a day. */
export function itemTimeSlotVariants({
  componentTokens: { timeSlotsPanel: panel },
}: Tokens): Readonly<Record<TimeSlotVariant, { backgroundColor: string }>> {
  // Contains backgrounds only; a text on a slot has to get its colour elsewhere. The two neutral
  // ratings have separate tokens and can be told apart.
  return {
    emptyState: { backgroundColor: panel.kuv_comp_timeSlotsPanel_emptyState_background },
    positive: { backgroundColor: panel.kuv_comp_timeSlotsPanel_positive_background },
    neutralPositive: { backgroundColor: panel.kuv_comp_timeSlotsPanel_neutralPositive_background },
    neutralNegative: { backgroundColor: panel.kuv_comp_timeSlotsPanel_neutralNegative_background },
    negative: { backgroundColor: panel.kuv_comp_timeSlotsPanel_negative_background },
  };
}
