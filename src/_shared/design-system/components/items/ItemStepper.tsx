import { StyleSheet, View } from 'react-native';
import { translate } from '@/app/core/translate';
import { nearestValue, sliderScale } from '../../model/sliderScale';
import { stepperStyle, type StepperSize } from '../../model/stepperStyle';
import { IconButton } from '../button/IconButton';
import { useDesignSystem } from '../DesignSystemProvider';
import { ItemCore } from '../lists/ItemCore';
import { Typography } from '../Typography';
import { ItemFrame } from './ItemFrame';

export interface ItemStepperProps {
  title: string;
  description?: string;
  value: number;
  min?: number;
  max?: number;
  step?: number;
  /** Of the value, such as "°C". */
  unit?: string;
  onChange: (value: number) => void;
  /** "md" stands below the texts, over the whole width. */
  size?: StepperSize;
  isDisabled?: boolean;
  isVisible?: boolean;
}

/** A number that is changed step by step. */
export function ItemStepper(props: ItemStepperProps) {
  const { title, description, unit = '', onChange, size = 'sm', isDisabled = false, isVisible = true } = props;
  const { stepper } = useDesignSystem().componentTkn;
  if (!isVisible) return null;
  const { textVariant, gap } = stepperStyle(stepper).size[size];
  const scale = sliderScale({ min: 0, max: 99, ...props });
  const value = nearestValue(scale, props.value);
  const text = `${value} ${unit}`.trim();

  const button = (direction: 1 | -1) => (
    <IconButton
      iconMonochromeName={direction > 0 ? 'icon.commmon.plus' : 'icon.commmon.minus'}
      accessibilityLabel={translate(direction > 0 ? 'DS.ACCESSIBILITY.INCREASE' : 'DS.ACCESSIBILITY.DECREASE', {
        name: title,
      })}
      variant="secondary"
      size={size}
      isDisabled={isDisabled || value === (direction > 0 ? scale.max : scale.min)}
      onPress={() => onChange(nearestValue(scale, value + direction * scale.step))}
    />
  );
  return (
    <ItemFrame style={size === 'md' && styles.column}>
      <ItemCore title={title} description={description} />
      <View style={[styles.stepper, { gap }]}>
        {button(-1)}
        <View aria-live="polite">
          <Typography variant={textVariant} textAlign="center" style={styles.value}>
            {text}
          </Typography>
        </View>
        {button(1)}
      </View>
    </ItemFrame>
  );
}

ItemStepper.displayName = 'Item.Stepper';
ItemStepper.defaultProps = { isVisible: true };

const styles = StyleSheet.create({
  column: { flexDirection: 'column', alignItems: 'stretch' },
  stepper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // The buttons stay in place while the number grows.
  value: { minWidth: 32 },
});
