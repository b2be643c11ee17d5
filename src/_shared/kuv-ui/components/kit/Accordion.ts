/*
 * Groups the tip under a namespace, so that it's written `<Accordion.Tip>`.
 */
import { AccordionTip } from './AccordionTip';

export const Accordion = { Tip: AccordionTip };
