/*
 * Puts the start button, an optional schedule button and the link for saving a favourite's changes
 * into the fading foot. One call of useProgramActions yields the props of both buttons, so what a
 * press does is decided there and this component adds the layout and icons.
 */
import { Box } from '@/_shared/design-system/components/Box';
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
  // A missing count becomes NaN, and NaN > 0 is false, so the icon changes for a count of 1 but
  // not for 0 or none. The icon is spread after scheduleButton so that it replaces the one from
  // there.
  const hasProvider = useAppSelector((state) => Number(configSlice.selectors.getSmartSolar(state)?.count) > 0);
  return (
    <FadingFoot>
      <Box flexDirection="row" alignItems="center" gap={12}>
        {scheduleButton && (
          <IconButton
            {...scheduleButton}
            {...(hasProvider && { iconMonochromeName: SmartGridAC })}
            variant="secondary"
          />
        )}
        <Box flex={1}>
          <ActionButton {...startButton} iconMonochromeName={GlyphMap.play} isFullWidth />
        </Box>
      </Box>
      <SaveChangesLink open={open} />
    </FadingFoot>
  );
}
