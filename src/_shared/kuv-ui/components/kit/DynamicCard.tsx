import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { BaseSwitch } from '../BaseSwitch';
import { ForwardSign } from '../visuals/ForwardSign';
import { cardRowStyles } from './cardRowStyles';

interface DynamicCardProps {
  title?: string;
  /** The same. */
  label?: string;
  description?: string;
  /** Stands before the texts. */
  icon?: ReactNode;
  /** Makes the card a row that leads somewhere. */
  onNavigationHandler?: () => void;
  /** Gives it a switch. */
  onSwitchHandler?: (isOn: boolean) => void;
  switchDefaultValue?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Further content, under the texts. */
  children?: ReactNode;
}

/** A card with a title that leads somewhere, turns something on, or only says it. */
export function DynamicCard(props: DynamicCardProps) {
  const { label, title = label, description, icon, onNavigationHandler, onSwitchHandler, disabled = false } = props;
  const { switchDefaultValue = false, style, children } = props;
  const [isOn, setIsOn] = useState(switchDefaultValue);
  const [known, setKnown] = useState(switchDefaultValue);
  // A new value from the appliance overwrites the local state.
  if (known !== switchDefaultValue) {
    setKnown(switchDefaultValue);
    setIsOn(switchDefaultValue);
  }
  const flip = (next: boolean) => {
    setIsOn(next);
    onSwitchHandler?.(next);
  };
  const row = (
    <View style={[cardRowStyles.row, disabled && styles.disabled]}>
      {icon}
      <ItemCore title={title} description={description} />
      {onSwitchHandler && (
        <BaseSwitch value={isOn} onValueChange={flip} disabled={disabled} accessibilityLabel={title} />
      )}
      {onNavigationHandler && <ForwardSign />}
    </View>
  );
  return (
    <View style={[cardRowStyles.card, style]}>
      {onNavigationHandler ? (
        <CustomPressable isDisabled={disabled} onPress={onNavigationHandler} pressableStyle={cardRowStyles.pressed}>
          {row}
        </CustomPressable>
      ) : (
        row
      )}
      {!!children && <View style={cardRowStyles.content}>{children}</View>}
    </View>
  );
}

DynamicCard.displayName = 'DynamicCard';

const styles = StyleSheet.create({ disabled: { opacity: 0.6 } });
