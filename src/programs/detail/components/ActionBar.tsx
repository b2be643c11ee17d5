import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { LinearGradientBox } from '@/_shared/design-system/components/layout/LinearGradientBox';
import { useAppSelector } from '@/app/core/hooks';
import { SmartGridAC } from '@/generated/icons/airConditioner';
import { GlyphMap } from '@/generated/icons/glyphs';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { OpenProgram } from '../../engine/useProgramDraft';
import { SaveChangesLink } from '../favourite/SaveChangesLink';
import { useProgramActions } from '../hooks/useProgramActions';

const FADE = 16;

/** The foot of the two older details. The content fades into it. */
export function ActionBar({ open, toldDuration }: { open: OpenProgram; toldDuration?: string }) {
  const { colors } = useDesignSystem().semanticTkn;
  const { bottom } = useSafeAreaInsets();
  const { startButton, scheduleButton } = useProgramActions(
    open,
    open.cycle.isTresk ? 'treskDetail' : 'cycleDetail',
    toldDuration,
  );
  const hasProvider = useAppSelector((state) => Number(configSlice.selectors.getSmartSolar(state)?.count) > 0);
  return (
    <View style={[styles.bar, { paddingBottom: 16 + bottom }]}>
      <View style={styles.fade}>
        <LinearGradientBox
          colors={['rgba(244, 243, 239, 0.1)', colors.kuv_sem_color_surface_low]}
          orientation="vertical"
          height={FADE}
        />
      </View>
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
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignSelf: 'center', width: '100%', maxWidth: 640, paddingHorizontal: 16, paddingTop: 8 },
  fade: { position: 'absolute', top: -FADE, left: 0, right: 0, pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  start: { flex: 1 },
});
