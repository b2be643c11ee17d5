/*
 * Puts the volume rocker, the direction pad and the channel rocker side by side. Both rockers come
 * from one local function that turns their two ends into the steps INCREASE and DECREASE, while
 * the pad's commands go through unchanged. The obstacle and the screen size are collected in look
 * and passed to all three, so they are dimmed and resized together.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { translate } from '@/app/core/translate';
import type { PadCommand, TvStep } from '@/appliances/model/tvKeys';
import { TvDirectionPad } from './TvDirectionPad';
import { TvUpDownButton } from './TvUpDownButton';

interface TvMainCommandsProps {
  /** The reason why they are disabled. */
  obstacle?: string;
  isSmallScreen: boolean;
  onVolumePress: (step: TvStep) => void;
  onChannelPress: (step: TvStep) => void;
  onDPadPress: (command: PadCommand) => void;
}

/** The buttons for volume, channel and direction. */
export function TvMainCommands({ onVolumePress, onChannelPress, onDPadPress, ...look }: TvMainCommandsProps) {
  // The name selects the three texts and the test ID: VOLUME leads to TV.KEY.VOLUME,
  // TV.KEY.VOLUME_UP, TV.KEY.VOLUME_DOWN and tv-VOLUME.
  const rocker = (name: 'VOLUME' | 'CHANNEL', press: (step: TvStep) => void) => (
    <TvUpDownButton
      {...look}
      text={translate(`TV.KEY.${name}`)}
      upLabel={translate(`TV.KEY.${name}_UP`)}
      downLabel={translate(`TV.KEY.${name}_DOWN`)}
      onUpPress={() => press('INCREASE')}
      onDownPress={() => press('DECREASE')}
      testID={`tv-${name}`}
    />
  );
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" alignSelf="stretch">
      {rocker('VOLUME', onVolumePress)}
      <TvDirectionPad {...look} onDPadPress={onDPadPress} />
      {rocker('CHANNEL', onChannelPress)}
    </Box>
  );
}
