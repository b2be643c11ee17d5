/*
 * Lays out five remote keys on a round pad: four arrow keys at the edges, drawn from one table,
 * and a separate OK key in the middle. A press reports its PadCommand through the single
 * onDPadPress callback, so the caller decides how it is sent. The obstacle text goes to the keys
 * and also dims them, while the ring itself keeps its full opacity.
 */
import { StyleSheet, View } from 'react-native';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { PadCommand } from '@/appliances/model/tvKeys';
import { RemoteKey } from './RemoteKey';

interface TvDirectionPadProps {
  onDPadPress: (command: PadCommand) => void;
  obstacle?: string;
  isSmallScreen: boolean;
}

/**
 * Each name is used four times: as the member of PadCommand, the end of the translation key, the
 * name of the style that places the key, and the test ID. A renamed direction therefore needs a
 * matching entry in the styles. OK is excluded because it shows text instead of an icon and
 * doesn't repeat.
 */
const directions: readonly [name: Exclude<keyof typeof PadCommand, 'OK'>, icon: AnyIcon][] = [
  ['UP', 'icon.common.chevron-up'],
  ['LEFT', 'icon.common.chevron-left'],
  ['RIGHT', 'icon.common.chevron-right'],
  ['DOWN', 'icon.common.chevron-down'],
];

/** Not mirrored for right-to-left languages. */
const inEveryLanguage = { direction: 'ltr' } as const;

/** A ring with four directions around the OK button. */
export function TvDirectionPad({ onDPadPress, obstacle, isSmallScreen }: TvDirectionPadProps) {
  // An empty obstacle counts as none, so the keys keep their full opacity.
  const off = !!obstacle && styles.off;
  return (
    <View style={[styles.ring, isSmallScreen && styles.small, inEveryLanguage]}>
      {directions.map(([name, icon]) => (
        <RemoteKey
          key={name}
          icon={icon}
          label={translate(`TV.KEY.${name}`)}
          onPress={() => onDPadPress(PadCommand[name])}
          obstacle={obstacle}
          repeats
          style={[styles.side, styles[name], off]}
          testID={`tv-${name}`}
        />
      ))}
      <RemoteKey
        text="OK"
        label={translate('TV.KEY.OK')}
        onPress={() => onDPadPress(PadCommand.OK)}
        obstacle={obstacle}
        style={[styles.ok, off]}
        testID="tv-OK"
      />
    </View>
  );
}

/**
 * The keys are placed in percent, so they shrink with the ring. At 160 the upper key is 48 high
 * and OK starts at 49.6, which leaves a narrow gap. The small ring keeps the radius of 80, which
 * is more than half of 140, so it stays a circle.
 */
const styles = StyleSheet.create({
  ring: { width: 160, height: 160, borderRadius: 80, backgroundColor: colors.pampas },
  small: { width: 140, height: 140 },
  side: { position: 'absolute', borderRadius: 24 },
  UP: { top: 0, left: '25%', right: '25%', height: '30%' },
  DOWN: { bottom: 0, left: '25%', right: '25%', height: '30%' },
  LEFT: { left: 0, top: '25%', bottom: '25%', width: '30%' },
  RIGHT: { right: 0, top: '25%', bottom: '25%', width: '30%' },
  ok: {
    position: 'absolute',
    top: '31%',
    left: '31%',
    width: '38%',
    height: '38%',
    borderRadius: 32,
    backgroundColor: colors.solidWhite,
  },
  off: { opacity: 0.6 },
});
