/*
 * Shows a titled switch on a white card, with room for more content below. The card keeps no
 * state: the parent owns the value and has to pass the new one back.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Item } from '@/_shared/design-system/components/items/Item';
import { colors } from '@/_shared/design-system/model/legacyColors';

interface SwitchCardProps {
  cardText: string;
  switchValue: boolean;
  /**
   * Gets the wanted value, the opposite of `switchValue`.
   */
  onValueChange: (isOn: boolean) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Rendered below the switch. */
  children?: ReactNode;
}

/**
 * Children written as JSX are new on each render of the parent, so a card that has them renders
 * again despite `memo`.
 */
export const SwitchCard = memo(function SwitchCard(props: SwitchCardProps) {
  const { cardText, switchValue, onValueChange, disabled, style, children } = props;
  return (
    <View style={[styles.card, style]}>
      <Item.Semantic
        title={cardText}
        interactionType="toggle"
        isSelected={switchValue}
        isEnabledByChildren={!disabled}
        onPress={() => onValueChange(!switchValue)}
      />
      {!!children && <View style={styles.below}>{children}</View>}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 16, backgroundColor: colors.solidWhite },
  below: { padding: 16, paddingTop: 0 },
});
