/*
 * Draws a row with a minus button, free content and a plus button, and the temperature figure that
 * can stand in the middle. The controls hold no value: they report each step and ask the caller
 * whether a direction is blocked. The figure turns a raw value into text, which is both drawn and
 * passed on to be spoken.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Pulse } from '@/_shared/design-system/components/layout/Pulse';
import { RepeatedTaps } from '@/_shared/design-system/components/taps/RepeatedTaps';
import { Typography } from '@/_shared/design-system/components/Typography';
import { ButtonCircle } from '@/_shared/kuv-ui/components/round-buttons/ButtonCircle';
import { SpokenChange } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { NO_VALUE, numberOf, numberText } from '@/app/core/units';
import { MinusSvg, PlusSvg } from '@/generated/icons/airConditioner';
import { TemperatureChange } from '../model/acStates';

interface TemperatureControlsProps {
  /**
   * Receives the direction, not a new temperature, so step size and limits are up to the caller.
   */
  onStep: (change: TemperatureChange) => void;
  /** Why a button is disabled. */
  obstacleTo: (change: TemperatureChange) => string | undefined;
  /** What a disabled button does instead of telling its reason. */
  wayAround?: (change: TemperatureChange) => (() => void) | undefined;
  /** Makes both buttons look disabled although they work. */
  isPale?: boolean;
  /** The unit hasn't taken the latest choice. */
  hasFailed?: boolean;
  children: ReactNode;
}

/**
 * Indexed by the direction, so the keys must match the values of TemperatureChange.
 */
const keys = {
  minus: { icon: MinusSvg, label: 'AC.DASHBOARD.MINUS' },
  plus: { icon: PlusSvg, label: 'AC.DASHBOARD.PLUS' },
};

/** A temperature between minus and plus buttons, for a unit or a group. */
export function TemperatureControls(props: TemperatureControlsProps) {
  const { onStep, obstacleTo, wayAround, isPale, hasFailed, children } = props;
  const { colors } = useDesignSystem().semanticTkn;

  // A plain function that returns an element, called once for each direction. It must not use
  // hooks of its own.
  function key(change: TemperatureChange) {
    // A reason is what disables the button, and undefined or an empty string leaves it working. At
    // an upper limit, for example, a caller can return a text for plus and nothing for minus.
    const obstacle = obstacleTo(change);
    // Being pale affects only the colour, while an obstacle also disables the button.
    const color = obstacle || isPale ? colors.kuv_sem_color_state_disabled : colors.kuv_sem_color_accent_primary;
    return (
      <ButtonCircle
        withShadow
        style={styles.key}
        accessibilityLabel={translate(keys[change].label)}
        disabled={!!obstacle}
        disabledReason={obstacle}
        onDisablePress={wayAround?.(change)}
        onPress={() => onStep(change)}
        testID={`temperature-${change}`}
      >
        <IconMonochrome name={keys[change].icon} size="md" color={color} />
      </ButtonCircle>
    );
  }

  // The middle has a minimum width of 104, so the buttons stay in place when narrower content,
  // such as a 64 wide disc, replaces the figure.
  return (
    <>
      <RepeatedTaps>
        <View style={styles.row}>
          {key(TemperatureChange.MINUS)}
          <View style={styles.centre}>{children}</View>
          {key(TemperatureChange.PLUS)}
        </View>
      </RepeatedTaps>
      {hasFailed && (
        <Typography variant="body_sm_bold" color={colors.kuv_sem_color_state_onErrorContainer}>
          {translate('DS.SETTING.FAILED')}
        </Typography>
      )}
    </>
  );
}

/** The target temperature. It's grey if it has no effect, and pulses until the unit has confirmed it. */
export function SetTemperature({
  value,
  isWaiting,
  isFaint,
}: {
  value?: string;
  isWaiting?: boolean;
  isFaint?: boolean;
}) {
  // A value that isn't a number gives the placeholder without a degree sign, whereas '22' gives
  // 22°.
  const text = numberOf(value) === undefined ? NO_VALUE : `${numberText(value)}°`;
  // A waiting value is grey as well, so grey alone doesn't mean that the temperature has no
  // effect.
  const figure = (
    <Typography
      variant="title_lg"
      textAlign="center"
      colorKey={isWaiting || isFaint ? 'kuv_sem_color_onSurface_secondary' : undefined}
      testID="selectedTemp"
    >
      {text}
    </Typography>
  );
  // The text is the same with and without the pulse, so confirming a value doesn't alter what is
  // passed on to be spoken.
  return <SpokenChange text={text}>{isWaiting ? <Pulse>{figure}</Pulse> : figure}</SpokenChange>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  key: { width: 56, height: 56, marginVertical: 0 },
  centre: { minWidth: 104, alignItems: 'center' },
});
