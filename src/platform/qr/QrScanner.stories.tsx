/*
 * Shows the scanner with a fake camera permission that stays pending until the story answers it.
 * Leaving the scanner removes it first, and only then does the permission arrive, so the story can
 * check what becomes of a stream that comes too late.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { Text } from 'react-native';
import { expect, fn, userEvent, waitFor } from 'storybook/test';
import { QrScanner } from './QrScanner';

/**
 * Set anew before each story. Calling it grants the permission.
 */
let allow: (stream: MediaStream) => void;

const meta = {
  component: QrScanner,
  args: { onRead: fn(), onFailure: fn() },
  beforeEach() {
    const asked = new Promise<MediaStream>((resolve) => (allow = resolve));
    const { mediaDevices } = navigator;
    const { getUserMedia } = mediaDevices;
    mediaDevices.getUserMedia = () => asked;
    // Puts the browser's own function back, so that other stories don't get the fake.
    return () => void (mediaDevices.getUserMedia = getUserMedia);
  },
} satisfies Meta<typeof QrScanner>;

export default meta;

/** Whoever leaves while the browser still asks for the permission, and then gives it, isn't filmed. */
export const LeftTooEarly: StoryObj<typeof meta> = {
  render: function Scanner(props) {
    const [isOpen, setIsOpen] = useState(true);
    return isOpen ? (
      <>
        <Text onPress={() => setIsOpen(false)}>Leave</Text>
        <QrScanner {...props} />
      </>
    ) : (
      <Text>Left</Text>
    );
  },
  async play({ canvas, args }) {
    await userEvent.click(canvas.getByText('Leave'));
    await canvas.findByText('Left');
    // A canvas gives a real stream without a camera, and its track is "live" until something stops
    // it.
    const stream = document.createElement('canvas').captureStream();
    allow(stream);
    await waitFor(() => expect(stream.getTracks().map(({ readyState }) => readyState)).toEqual(['ended']));
    await expect(args.onFailure).not.toHaveBeenCalled();
  },
};
