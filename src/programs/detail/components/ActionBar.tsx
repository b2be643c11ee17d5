import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { useAppSelector } from '@/app/core/hooks';
import { SmartGridAC } from '@/generated/icons/airConditioner';
import { GlyphMap } from '@/generated/icons/glyphs';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { OpenProgram } from '../../engine/useProgramDraft';
import { SaveChangesLink } from '../favourite/SaveChangesLink';
import { useProgramActions } from '../hooks/useProgramActions';
import { FadingFoot } from './FadingFoot';

/** The footer of the two older detail screens. */
export function ActionBar({ open, toldDuration }: { open: OpenProgram; toldDuration?: string }) {
  const { startButton, scheduleButton } = useProgramActions(
    open,
    open.cycle.isTresk ? 'treskDetail' : 'cycleDetail',
    toldDuration,
  );
  const hasProvider = useAppSelector((state) => Number(configSlice.selectors.getSmartSolar(state)?.count) > 0);
  return (
    <FadingFoot>
      <View style={styles.row}>
        {scheduleButton && (
          <IconButton
            {...scheduleButton}
            {...(hasProvider && { iconMonochromeName: SmartGridAC })}
            variant="secondary"
          />
        )}
        <View style={styles.start}>
          <ActionButton {...startButton} iconMonochromeName={GlyphMap.play} isFullWidth />
        </View>
      </View>
      <SaveChangesLink open={open} />
    </FadingFoot>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  start: { flex: 1 },
});
