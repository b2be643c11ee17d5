/*
 * Draws one running mode as a selectable card with a round icon above its texts. The mode picks
 * the texts, the icon and the test ID, while the look picks the colours and whether the card
 * counts as selected. It holds no state: the caller works out the look and handles the press.
 */
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { colors as legacy } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { AutoDoubleArrow, Sleep, SpeedIndicator } from '@/generated/icons/airConditioner';
import { SelectableModeCard, type SelectableModeCardProps } from '../components/SelectableModeCard';
import { runningModes, type ModeLook, type RunningMode } from '../model/runningModes';

/**
 * Indexed by mode and rendered as a component, so a new running mode needs an entry here.
 */
const icons = { auto: AutoDoubleArrow, max: SpeedIndicator, sleep: Sleep };

/** The background colours that contrast with the icon's colours. */
const paints = {
  active: { icon: legacy.veniceBlu, disc: legacy.solidWhite },
  available: { icon: legacy.solidWhite, disc: legacy.veniceBlu },
  inactive: { icon: legacy.darkGrey, disc: legacy.pampas },
};

interface RunningModeCardProps extends Pick<SelectableModeCardProps, 'disabledReason' | 'onCardPress'> {
  mode: RunningMode;
  look: ModeLook;
  /**
   * Swaps the icon for a spinner. It changes neither the colours of the disc nor the selection,
   * which follow the look alone.
   */
  isPending: boolean;
}

export function RunningModeCard({ mode, look, isPending, ...card }: RunningModeCardProps) {
  const { title, description } = runningModes[mode];
  const { icon, disc } = paints[look];
  const ModeIcon = icons[mode];
  return (
    <View style={styles.place}>
      <SelectableModeCard
        {...card}
        title={translate(title)}
        description={translate(description)}
        selected={look === 'active'}
        textAlign="center"
        cardStyle={styles.card}
        testID={`mode-${mode}`}
      >
        <View style={[styles.disc, { backgroundColor: disc }]}>
          {isPending ? <Spinner color={legacy.veniceBlu} /> : <ModeIcon width={40} height={40} color={icon} />}
        </View>
      </SelectableModeCard>
    </View>
  );
}

/**
 * The radius is half of the 60 point side, which makes the disc a circle. The flex of the outer
 * view gives cards in a row equal widths.
 */
const styles = StyleSheet.create({
  place: { flex: 1 },
  card: { flexDirection: 'column', gap: 8, paddingHorizontal: 4, paddingVertical: 12 },
  disc: { width: 60, height: 60, borderRadius: 30, alignItems: 'center', justifyContent: 'center' },
});
