import type { ReactNode } from 'react';
import { ExpandableCard } from './ExpandableCard';

interface AccordionTipProps {
  title: string;
  description?: string;
  icon?: ReactNode;
  isVisible?: boolean;
  children?: ReactNode;
}

/** A tip that opens to be read. */
export const AccordionTip = ({ isVisible = true, ...card }: AccordionTipProps) =>
  isVisible ? <ExpandableCard {...card} /> : null;

AccordionTip.displayName = 'Accordion.Tip';
AccordionTip.isAccordionTipComponent = true;
// For containers that skip children without `isVisible`.
AccordionTip.defaultProps = { isVisible: true };
