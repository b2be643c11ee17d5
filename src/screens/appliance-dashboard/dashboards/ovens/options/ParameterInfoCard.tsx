import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { translate } from '@/app/core/translate';

export interface ParameterInfoCardProps {
  title: string;
  /** The current value. */
  subtitle?: string;
  svgComponent?: AnyIcon;
  /** Pressing anywhere in the row calls this, even if it has a switch. */
  onPress: () => void;
  /** If undefined, the row has an arrow instead of a switch. */
  switchValue?: boolean;
  hideSwitch?: boolean;
  description?: string;
  disabled?: boolean;
  disabledReason?: string;
  isTemperatureTooHighForProbe?: boolean;
  testID?: string;
}

/** A setting of a cooking program, as a row of a `List`. */
export function ParameterInfoCard(props: ParameterInfoCardProps) {
  const { title, subtitle, svgComponent, switchValue, hideSwitch = switchValue === undefined, disabled } = props;
  return (
    <ItemSemantic
      title={title}
      description={props.isTemperatureTooHighForProbe ? translate('COOKING_OPTIONS.TOO_HOT') : props.description}
      leadingIcon={svgComponent && { iconMonochromeName: svgComponent }}
      interactionType={hideSwitch ? 'navigation' : 'toggle'}
      hasArrow={!disabled}
      isSelected={switchValue}
      feedback={subtitle ? { label: subtitle } : undefined}
      isEnabledByChildren={!disabled}
      disabledReason={props.disabledReason}
      onPress={props.onPress}
      testID={props.testID}
    />
  );
}
