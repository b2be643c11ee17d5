/*
 * Lays out quick buttons for amounts of water in a wrapping grid. Each button's text is put
 * together from its sign, quantity and unit, and a press goes straight to the entry's own
 * `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import { RepeatedTaps } from '@/_shared/design-system/components/taps/RepeatedTaps';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { numberText } from '@/app/core/units';
import type { Sign } from '../model/quantities';
import { IconTextButton } from './IconTextButton';

export interface QuickAmount {
  icon: AnyIcon;
  /**
   * An empty sign also leaves out the unit: `+` with 200 gives "+200 ml", an empty sign just
   * "200".
   */
  sign: Sign;
  /** In the displayed unit. */
  quantity: number;
  onPress: () => void;
}

interface ButtonGridProps {
  /**
   * Quantities must differ from each other, as they serve as React keys.
   */
  buttons: readonly QuickAmount[];
  unit: string;
  isDisabled?: boolean;
}

/** Buttons for common amounts. Quick repeated taps count separately. */
export const ButtonGrid = ({ buttons, unit, isDisabled }: ButtonGridProps) => (
  <View style={styles.grid}>
    <RepeatedTaps>
      {buttons.map(({ icon, sign, quantity, onPress }) => (
        <IconTextButton
          key={quantity}
          icon={icon}
          text={`${sign}${numberText(quantity, 3)}${sign && ` ${unit}`}`}
          onPress={onPress}
          isDisabled={isDisabled}
          customButtonContainer={styles.button}
        />
      ))}
    </RepeatedTaps>
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  button: { flexGrow: 1 },
});
