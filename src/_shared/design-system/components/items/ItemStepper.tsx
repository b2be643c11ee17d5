/*
 * Shows a number between a minus and a plus button, beside or below its texts. The number is owned
 * by the parent: a press computes the next value and hands it to onChange, and the display changes
 * only when a new value prop arrives. The scale made from the props sets where the buttons stop,
 * and the state adds a spinner while a change is waiting. Changes of the description and of the
 * number are passed to the speech helpers for screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { SpokenChange } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { useSpokenChange } from '@/app/core/useSpoken';
import type { AnyIcon } from '../../model/AnyIcon';
import type { SettingState } from '../../model/SettingState';
import { sliderScale, steppedValue } from '../../model/sliderScale';
import { stepperStyle, type StepperSize } from '../../model/stepperStyle';
import { IconButton } from '../button/IconButton';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { ItemCore } from '../lists/ItemCore';
import { Spinner } from '../Spinner';
import { RepeatedTaps } from '../taps/RepeatedTaps';
import { Typography } from '../Typography';
import { BesideText } from './BesideText';
import { ItemFrame } from './ItemFrame';

export interface ItemStepperProps {
  title: string;
  description?: string;
  leadingIcon?: { iconMonochromeName: AnyIcon };
  /** Shown as it is, even outside the scale: only the next press moves it to a valid step. */
  value: number | undefined;
  min?: number;
  /**
   * These limits default to 0 and 99 when they're left out.
   */
  max?: number;
  step?: number;
  /** The unit of the value, such as "°C". */
  unit?: string;
  onChange: (value: number) => void;
  /** "md" is placed below the texts, at full width. */
  size?: StepperSize;
  isDisabled?: boolean;
  /** Shown when it's pressed while disabled. */
  disabledReason?: string;
  /** The state of the last change, until the appliance has confirmed it. */
  state?: SettingState;
  isVisible?: boolean;
}

/** A number that is changed step by step. */
export function ItemStepper(props: ItemStepperProps) {
  const { title, description, unit = '', onChange, size = 'sm', isDisabled = false, isVisible = true } = props;
  // An undefined value becomes NaN, which keeps the arithmetic and comparisons below on numbers.
  // NaN is neither above nor below a limit, so both buttons stay enabled.
  const { value = NaN, leadingIcon, state, disabledReason } = props;
  const { stepper, item } = useDesignSystem().componentTkn;
  const text = withUnit(value, unit, 2);
  // Must stay above the early return, since a hook that is skipped while the row is hidden would
  // break React's hook order.
  useSpokenChange(description);
  if (!isVisible) return null;
  const { textVariant, gap } = stepperStyle(stepper).size[size];
  // The props come last, so the caller's limits replace the defaults.
  const scale = sliderScale({ min: 0, max: 99, ...props });

  // Builds either button: 1 increases, -1 decreases. Each stops at its own limit: at 99 on the
  // default scale plus is disabled and minus still works, and at 120 the same holds, so the value
  // can only move back towards the scale. With no value yet, a press on either button sends
  // scale.min. The reason is passed only if the whole row is disabled, not when a limit is
  // reached. The title in the label tells apart the buttons of several steppers.
  const button = (direction: 1 | -1) => (
    <IconButton
      iconMonochromeName={direction > 0 ? 'icon.commmon.plus' : 'icon.commmon.minus'}
      accessibilityLabel={translate(direction > 0 ? 'DS.ACCESSIBILITY.INCREASE' : 'DS.ACCESSIBILITY.DECREASE', {
        name: title,
      })}
      variant="secondary"
      size={size}
      isDisabled={isDisabled || (direction > 0 ? value >= scale.max : value <= scale.min)}
      disabledReason={isDisabled ? disabledReason : undefined}
      onPress={() => onChange(Number.isFinite(value) ? steppedValue(scale, value, direction) : scale.min)}
    />
  );
  // For "sm" the style is false, which React Native ignores, so the frame stays a row.
  // RepeatedTaps encloses both buttons and the number as one group.
  return (
    <ItemFrame style={size === 'md' && styles.column}>
      <BesideText
        text={
          <>
            {leadingIcon && <IconMonochrome name={leadingIcon.iconMonochromeName} />}
            <ItemCore title={title} description={description} state={state} isDisabled={isDisabled} />
            {state === 'waiting' && <Spinner size={18} color={item.kuv_comp_item_secondaryColor} />}
          </>
        }
        style={[styles.texts, { gap: item.kuv_comp_item_gap }]}
      >
        <View style={[styles.stepper, { gap }]}>
          <RepeatedTaps>
            {button(-1)}
            <SpokenChange text={text} aria-busy={state === 'waiting'}>
              <Typography variant={textVariant} textAlign="center" style={styles.value}>
                {text}
              </Typography>
            </SpokenChange>
            {button(1)}
          </RepeatedTaps>
        </View>
      </BesideText>
    </ItemFrame>
  );
}

ItemStepper.displayName = 'Item.Stepper';
ItemStepper.defaultProps = { isVisible: true };

/**
 * Stretching in the column gives the "md" stepper the full width. In a row, the texts grow to push
 * the stepper to the end and shrink when space is short.
 */
const styles = StyleSheet.create({
  column: { flexDirection: 'column', alignItems: 'stretch' },
  texts: { flexDirection: 'row', alignItems: 'center', flexGrow: 1, flexShrink: 1 },
  stepper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // A minimum width, so that the buttons don't move when the number becomes longer.
  value: { minWidth: 32 },
});
