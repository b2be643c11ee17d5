/*
 * Wraps the design system's semantic item as a row that navigates, and passes the remaining props
 * straight through.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';

export interface LeadingRowProps {
  /**
   * Without an icon no `leadingIcon` object is passed at all.
   */
  icon?: AnyIcon;
  title: string;
  description?: string;
  onPress: () => void;
  testID?: string;
}

/** A row of the help that leads on. */
export const LeadingRow = ({ icon, ...row }: LeadingRowProps) => (
  <Item.Semantic {...row} interactionType="navigation" leadingIcon={icon && { iconMonochromeName: icon }} />
);
