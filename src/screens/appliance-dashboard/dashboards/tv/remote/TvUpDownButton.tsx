/*
 * Draws a vertical rocker with a plus key at the top, a text in the middle and a minus key at the
 * bottom. The two ends share their look and behaviour and differ in icon, label, action and test
 * ID. An obstacle is passed to both ends and dims them and the text, but not the rocker's
 * background.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { TvMinus, TvPlus } from '@/generated/icons/tv';
import { RemoteKey } from './RemoteKey';

interface TvUpDownButtonProps {
  text: string;
  upLabel: string;
  downLabel: string;
  onUpPress: () => void;
  onDownPress: () => void;
  obstacle?: string;
  isSmallScreen: boolean;
  testID: string;
}

/** A long button with separate actions at its upper and lower end. */
export function TvUpDownButton(props: TvUpDownButtonProps) {
  const { text, upLabel, downLabel, onUpPress, onDownPress, obstacle, isSmallScreen, testID } = props;
  // Spread into both ends, so that they can't drift apart. Both repeat, and an empty obstacle
  // doesn't dim them.
  const end = { obstacle, repeats: true, style: [styles.end, !!obstacle && styles.offEnd] };
  return (
    <View style={[styles.rocker, isSmallScreen && styles.small]}>
      <RemoteKey {...end} icon={TvPlus} label={upLabel} onPress={onUpPress} testID={`${testID}-up`} />
      <View style={[styles.text, !!obstacle && styles.off]}>
        <Typography variant="body_xs_bold" textAlign="center">
          {text}
        </Typography>
      </View>
      <RemoteKey {...end} icon={TvMinus} label={downLabel} onPress={onDownPress} testID={`${testID}-down`} />
    </View>
  );
}

/**
 * The ends have no radius of their own: the rocker's hidden overflow cuts them to its rounded
 * shape. With flex 1 they share equally the height that the text leaves.
 */
const styles = StyleSheet.create({
  rocker: { width: 56, height: 160, borderRadius: 28, overflow: 'hidden', backgroundColor: colors.pampas },
  small: { width: 48, height: 140, borderRadius: 24 },
  end: { flex: 1 },
  offEnd: { opacity: 0.8 },
  text: { pointerEvents: 'none', paddingVertical: 2 },
  off: { opacity: 0.6 },
});
