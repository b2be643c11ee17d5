/*
 * Shows the camera guides in Storybook: one story sets the still ones side by side on a plain
 * background, the other lets the level of a drum be changed. The second also has a `play` function
 * that works the level by keyboard and checks the result.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState, type ReactNode } from 'react';
import { expect, userEvent } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { CameraOverlay } from './CameraOverlay';
import { CheckMark } from './CheckMark';
import { PolygonOverlay } from './PolygonOverlay';
import { PolygonOverlay_DW } from './PolygonOverlay_DW';
import { QrCodeMaskNew } from './QrCodeMaskNew';
import { QrCodeScannerMask } from './QrCodeScannerMask';
import { RecognizedItemSvg } from './RecognizedItemSvg';
import { SnapAndDryOverlay } from './SnapAndDryOverlay';
import { ViewfinderOverlay } from './ViewfinderOverlay';

/**
 * The size equals that of a default `Scene`, 170 by 255, so a guide covers its background exactly.
 */
const meta = {
  component: PolygonOverlay,
  args: { maskType: 'LABEL_SCAN', rect: { w: 170, h: 255 }, isVWC: false },
} satisfies Meta<typeof PolygonOverlay>;
export default meta;

type Story = StoryObj<typeof meta>;

/**
 * Used for the whole page and again for the small marks in the last scene.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 16 } as const;

/** What a camera would show. */
const Scene = ({ name, height = 255, children }: { name: string; height?: number; children: ReactNode }) => (
  <Box gap={4} width={170}>
    <Box height={height} backgroundColor="#7A8B7D" style={{ overflow: 'hidden' }}>
      {children}
    </Box>
    <Typography variant="body_xs_regular">{name}</Typography>
  </Box>
);

/**
 * The first four scenes take the args. The `maskType` control changes just the first one, because
 * the others set their own after the spread.
 */
export const Guides: Story = {
  render: (args) => (
    <Box {...row}>
      <Scene name="LABEL_SCAN">
        <PolygonOverlay {...args} />
      </Scene>
      <Scene name="VIVINO_SCAN">
        <PolygonOverlay {...args} maskType="VIVINO_SCAN" />
      </Scene>
      <Scene name="VWC_VIVINO_SCAN">
        <PolygonOverlay {...args} maskType="VWC_VIVINO_SCAN" isVWC />
      </Scene>
      <Scene name="DW_UPPER_BASKET">
        <PolygonOverlay_DW {...args} maskType="DW_UPPER_BASKET" />
      </Scene>
      <Scene name="SNAP_AND_WASH" height={300}>
        <CameraOverlay title="Spread your laundry inside the frame" width={170} height={290} />
      </Scene>
      <Scene name="RECEIPT_SCAN">
        <ViewfinderOverlay width={170} height={255} />
      </Scene>
      <Scene name="QR code">
        <QrCodeScannerMask size={110}>
          <Typography variant="body_sm_bold" color="#FFFFFF">
            Hold still
          </Typography>
        </QrCodeScannerMask>
      </Scene>
      <Scene name="Marks">
        <Box {...row} padding={16}>
          <QrCodeMaskNew />
          <RecognizedItemSvg />
          <CheckMark color="#FFFFFF" />
        </Box>
      </Scene>
    </Box>
  ),
};

/**
 * Shares, not pixels: with the overlay's container of 300, a radius of 0.4 makes 120. The corners
 * form a rectangle that leaves a tenth free on each side.
 */
const drum = {
  maskMesures: {
    center: { x: 0.5, y: 0.5 },
    radius: { x: 0.4 },
    verteces: [
      { x: 0.1, y: 0.1 },
      { x: 0.9, y: 0.1 },
      { x: 0.9, y: 0.9 },
      { x: 0.1, y: 0.9 },
    ],
  },
};

/**
 * The overlay doesn't store the level, so this wrapper holds it and passes it back; without that,
 * neither a drag nor a key would move it. At 50 the drum is still inactive, at 55 it is active.
 */
function Drum() {
  const [percentage, setPercentage] = useState(40);
  return (
    <Box height={480} backgroundColor="#5E6B70">
      <SnapAndDryOverlay
        isActive={percentage > 50}
        title="How full is the drum?"
        percentage={percentage}
        setPercentage={setPercentage}
        snapAndDryConfiguration={drum}
      />
    </Box>
  );
}

/**
 * Three presses of a step of 5 take the level from 40 to 55, which also crosses the limit for
 * `isActive`.
 */
export const FullnessOfADrum: Story = {
  render: () => <Drum />,
  async play({ canvas }) {
    // The query has to wait, because the slider is rendered only after the overlay has measured
    // its area. The name must equal the translated label.
    const level = await canvas.findByRole('slider', { name: 'How full the drum is' });
    // Keys go to the focused element, so the focus has to come before the presses.
    level.focus();
    await userEvent.keyboard('{ArrowUp}{ArrowUp}{ArrowUp}');
    await expect(level).toHaveAttribute('aria-valuenow', '55');
  },
};
