import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { translate } from '@/app/core/translate';

export interface ParameterInfoCardProps {
  title: string;
  /** The present value. */
  subtitle?: string;
  svgComponent?: AnyIcon;
  /** The whole row is pressed, also where it has a switch. */
  onPress: () => void;
  /** Without one it has an arrow. */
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
