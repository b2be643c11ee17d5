import { ButtonGroup, type ButtonGroupProps } from './ButtonGroup';

/** The buttons at the foot of a page. */
export const StickyBottomPanel = (props: ButtonGroupProps) => <ButtonGroup {...props} />;

StickyBottomPanel.displayName = 'StickyBottomPanel';
StickyBottomPanel.isStickyBottomPanelComponent = true;
