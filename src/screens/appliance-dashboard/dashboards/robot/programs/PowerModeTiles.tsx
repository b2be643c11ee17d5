/*
 * Draws a square radio tile for every entry of `powerModes`. The tiles hold no state: the chosen
 * one follows from `value`, and a press reports the tile's own value through `onChange`. A mode
 * that isn't in `available` is disabled rather than left out, so the number of tiles is the same
 * for every program. A waiting change puts a spinner into the chosen tile, and a failed one adds
 * an item after the tiles.
 */
import { StyleSheet, View } from 'react-native';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import type { SettingState } from '@/_shared/design-system/model/SettingState';
import { ButtonCircleGradient } from '@/_shared/kuv-ui/components/round-buttons/ButtonCircleGradient';
import { translate } from '@/app/core/translate';
import { powerModes } from '../model/powerModes';

interface PowerModeTilesProps {
  /**
   * Compared strictly with each `val`, so no tile is checked if it's undefined or unknown.
   */
  value: string | undefined;
  /** The modes that the program supports. */
  available: readonly string[];
  onChange: (value: string) => void;
  /** Shown when a disabled mode is pressed. */
  disabledReason?: string;
  /** The state of a change that the robot hasn't confirmed yet. */
  state?: SettingState;
}

const SIDE = 96;
const chosenGround = [colors.easternBlu, colors.veniceBlu];
/**
 * The same colour twice gives a flat ground, so chosen and plain tiles can share the gradient
 * button.
 */
const plainGround = [colors.solidWhite, colors.solidWhite];

/** Selects the suction power. */
export const PowerModeTiles = ({ value, available, onChange, disabledReason, state }: PowerModeTilesProps) => (
  <View role="radiogroup" accessibilityLabel={translate('RVC.MODE.POWER_MODE')} style={styles.tiles}>
    {powerModes.map(({ val, icon, text }) => {
      // The state of a change belongs to the chosen tile: with the value '3' and the state
      // 'waiting', tile '3' swaps its icon for the spinner and the others keep theirs.
      const isChosen = val === value;
      const color = isChosen ? colors.solidWhite : colors.mineShaft;
      return (
        <ButtonCircleGradient
          key={val}
          square
          width={SIDE}
          height={SIDE}
          gradientColors={isChosen ? chosenGround : plainGround}
          style={!isChosen && styles.plain}
          accessibilityRole="radio"
          accessibilityState={{ checked: isChosen }}
          accessibilityLabel={translate(text)}
          disabled={!available.includes(val)}
          disabledReason={disabledReason ?? translate('RVC.MODE.NOT_FOR_PROGRAM')}
          onPress={() => onChange(val)}
          testID={`power-${val}`}
        >
          <View style={styles.content}>
            <Typography variant="body_sm_bold" color={color} numberOfLines={1}>
              {translate(text)}
            </Typography>
            {isChosen && state === 'waiting' ? (
              <Spinner color={color} />
            ) : (
              <IconMonochrome name={icon} size="md" color={color} />
            )}
          </View>
        </ButtonCircleGradient>
      );
    })}
    {state === 'failed' && <ItemCore state={state} />}
  </View>
);

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12 },
  plain: { borderWidth: 1, borderColor: colors.lightGray },
  content: { alignItems: 'center', gap: 8 },
});
