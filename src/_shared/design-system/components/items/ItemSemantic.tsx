import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnyIcon } from '../../model/AnyIcon';
import type { SettingState } from '../../model/SettingState';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { ItemCore } from '../lists/ItemCore';
import { Spinner } from '../Spinner';
import { Typography } from '../Typography';
import { useIsLargeText } from '../useIsLargeText';
import { BesideText } from './BesideText';
import { ItemBadges } from './ItemBadges';
import { ItemFrame } from './ItemFrame';
import { ToggleMark } from './ToggleMark';

export interface ItemSemanticProps {
  title: string;
  description?: string;
  /** "navigation" opens another page; "toggle" is a switch. */
  interactionType: 'navigation' | 'toggle';
  isSelected?: boolean;
  /** Without it the row is no control, but a value to read. */
  onPress?: () => void;
  /** False while something that the row depends on is missing: it then ignores presses. */
  isEnabledByChildren?: boolean;
  /** Shown when it's pressed while disabled. */
  disabledReason?: string;
  /** The state of the last change, until the appliance has confirmed it. */
  state?: SettingState;
  leadingIcon?: { iconMonochromeName: AnyIcon };
  /** The current value. */
  feedback?: { label?: string; badges?: readonly ReactNode[] };
  /** False for a read-only value, which opens nothing. */
  hasArrow?: boolean;
  isVisible?: boolean;
  testID?: string;
  accessibilityLabel?: string;
}

/** A setting. */
export function ItemSemantic(props: ItemSemanticProps) {
  const { title, description, interactionType, isSelected = false, onPress, isEnabledByChildren = true } = props;
  const { leadingIcon, feedback, state, disabledReason, isVisible = true, testID, accessibilityLabel } = props;
  const { item } = useDesignSystem().componentTkn;
  const isLargeText = useIsLargeText();
  if (!isVisible) return null;
  const isToggle = interactionType === 'toggle';
  const color = isEnabledByChildren ? undefined : item.kuv_comp_itemVariant_disabled_foreground;
  return (
    <ItemFrame
      onPress={onPress}
      isDisabled={!isEnabledByChildren}
      disabledReason={disabledReason}
      accessibilityRole={isToggle ? 'switch' : 'button'}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ checked: isToggle ? isSelected : undefined, busy: state === 'waiting' }}
      testID={testID}
    >
      {leadingIcon && <IconMonochrome name={leadingIcon.iconMonochromeName} size="sm" color={color} />}
      <BesideText
        text={<ItemCore title={title} description={description} state={state} isDisabled={!isEnabledByChildren} />}
        style={styles.texts}
      >
        {state === 'waiting' && <Spinner size={18} color={item.kuv_comp_item_secondaryColor} />}
        {feedback && (
          <View style={[styles.value, !isLargeText && styles.half]}>
            {!!feedback.label && (
              <Typography
                variant="body_md_regular"
                textAlign="right"
                color={color ?? item.kuv_comp_item_secondaryColor}
              >
                {feedback.label}
              </Typography>
            )}
            <ItemBadges badges={feedback.badges} />
          </View>
        )}
      </BesideText>
      {isToggle ? (
        <ToggleMark isOn={isSelected} isDisabled={!isEnabledByChildren} />
      ) : (
        onPress &&
        props.hasArrow !== false && <IconMonochrome name="icon.common.chevron-right" size="sm" color={color} />
      )}
    </ItemFrame>
  );
}

ItemSemantic.displayName = 'Item.Semantic';
ItemSemantic.defaultProps = { isVisible: true };

const styles = StyleSheet.create({
  // On a narrow phone the value breaks into lines, so that the title has room for a word.
  texts: { flex: 1, minWidth: 72 },
  half: { maxWidth: '50%' },
  value: { flexShrink: 1, alignItems: 'flex-end', gap: 4 },
});
