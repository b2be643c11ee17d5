/*
 * Maps the two stepper sizes to a text variant and a gap; the gaps come from the component tokens
 * passed in, while the variants are fixed here.
 */
import type { FontVariant } from './fontVariants';
import type { ComponentTokens } from './tokens/createComponentTokens';

export type StepperSize = 'sm' | 'md';

export const stepperStyle = (
  stepper: ComponentTokens['stepper'],
): { size: Readonly<Record<StepperSize, { textVariant: FontVariant; gap: number }>> } => ({
  size: {
    sm: { textVariant: 'body_md_bold', gap: stepper.kuv_comp_stepper_sm_gap },
    md: { textVariant: 'body_lg_bold', gap: stepper.kuv_comp_stepper_md_gap },
  },
});
