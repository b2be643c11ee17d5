import { StyleSheet, View, type AccessibilityValue } from 'react-native';
import { translate } from '@/app/core/translate';
import type { SettingState } from '../../model/SettingState';
import { LinkButton } from '../button/LinkButton';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';
import { FailedChange } from './FailedChange';

interface ItemCoreProps {
  title?: string;
  description?: string;
  /** A text about the current state. */
  feedback?: { label?: string };
  /** A failed change is shown below the texts. */
  state?: SettingState;
  isDisabled?: boolean;
  /** On the blue of a chosen or running card, where the usual grey would be too pale. */
  isOnTint?: boolean;
  onPressMoreInfo?: () => void;
  accessibilityLabel?: string;
  accessibilityValue?: AccessibilityValue;
}

/** The texts of a row or card, one under the other. */
export function ItemCore(props: ItemCoreProps) {
  const { title, description, feedback, onPressMoreInfo, accessibilityLabel, accessibilityValue } = props;
  const { semanticTkn, componentTkn } = useDesignSystem();
  const secondaryColor = props.isOnTint
    ? semanticTkn.colors.kuv_sem_color_onIndicator_tertiary
    : componentTkn.item.kuv_comp_itemCore_secondaryColor;
  return (
    <View
      role={accessibilityLabel ? 'group' : undefined}
      accessibilityLabel={accessibilityLabel}
      accessibilityValue={accessibilityValue}
      style={styles.texts}
    >
      {!!title && (
        <Typography variant="body_md_bold" color={props.isDisabled ? secondaryColor : undefined}>
          {title}
        </Typography>
      )}
      {!!description && (
        <Typography variant="body_sm_regular" color={secondaryColor}>
          {description}
        </Typography>
      )}
      {!!feedback?.label && <Typography variant="body_sm_regular">{feedback.label}</Typography>}
      {props.state === 'failed' && <FailedChange />}
      {onPressMoreInfo && (
        <View style={styles.link}>
          <LinkButton label={translate('DS.GENERAL.MORE_INFO')} onPress={onPressMoreInfo} />
        </View>
      )}
    </View>
  );
}

ItemCore.displayName = 'ItemCore';

const styles = StyleSheet.create({
  texts: { flexGrow: 1, flexShrink: 1, gap: 2 },
  link: { alignItems: 'flex-start', paddingTop: 6 },
});
