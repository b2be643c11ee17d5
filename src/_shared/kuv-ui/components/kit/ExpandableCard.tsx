/*
 * Shows a row with a title and a chevron, and under it content that a press on the row opens or
 * closes. One boolean drives the chevron, the `expanded` state for screen readers and `Unfolding`,
 * which animates the content and unmounts it after closing.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { IconChar } from '../visuals/IconChar';
import { cardRowStyles } from './cardRowStyles';
import { Unfolding } from './Unfolding';

interface ExpandableCardProps {
  title: string;
  description?: string;
  /** Stands before the title. */
  icon?: ReactNode;
  /**
   * Read on the first render only; a later change doesn't open or close the card.
   */
  isOpenAtFirst?: boolean;
  /**
   * State inside the content is lost when the card closes, because the content is unmounted.
   */
  children?: ReactNode;
}

/** A card whose content opens under its title. */
export function ExpandableCard({ title, description, icon, isOpenAtFirst = false, children }: ExpandableCardProps) {
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  return (
    <View style={cardRowStyles.card}>
      <CustomPressable
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
        style={cardRowStyles.row}
        pressableStyle={cardRowStyles.pressed}
      >
        {icon}
        <ItemCore title={title} description={description} />
        <IconChar iconName={isOpen ? 'chevron-up' : 'chevron-down'} />
      </CustomPressable>
      <Unfolding isOpen={isOpen}>
        <View style={cardRowStyles.content}>{children}</View>
      </Unfolding>
    </View>
  );
}

ExpandableCard.displayName = 'ExpandableCard';
