import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { colors } from '@/_shared/design-system/model/legacyTheme';
import { IconChar } from '../visuals/IconChar';
import { Unfolding } from './Unfolding';

interface ExpandableCardProps {
  title: string;
  description?: string;
  /** Stands before the title. */
  icon?: ReactNode;
  isOpenAtFirst?: boolean;
  children?: ReactNode;
}

/** A card whose content opens under its title. */
export function ExpandableCard({ title, description, icon, isOpenAtFirst = false, children }: ExpandableCardProps) {
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  return (
    <View style={styles.card}>
      <CustomPressable
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.header}
        pressableStyle={styles.pressed}
      >
        {icon}
        <ItemCore title={title} description={description} />
        <IconChar iconName={isOpen ? 'chevron-up' : 'chevron-down'} />
      </CustomPressable>
      <Unfolding isOpen={isOpen}>
        <View style={styles.content}>{children}</View>
      </Unfolding>
    </View>
  );
}

ExpandableCard.displayName = 'ExpandableCard';

const styles = StyleSheet.create({
  card: { borderRadius: 10, backgroundColor: colors.solidWhite },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 10,
  },
  pressed: { borderRadius: 10, backgroundColor: colors.lightGrayAlpha2 },
  content: { paddingTop: 4, paddingHorizontal: 12, paddingBottom: 16 },
});
