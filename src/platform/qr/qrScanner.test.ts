/*
 * Checks which text the phone's scanner passes on, without a camera: the fake `CameraView` records
 * its props, and the test calls the recorded handler itself.
 */
import { createElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test, vi } from 'vitest';
import { QrScanner } from './QrScanner.tsx';

interface Props {
  onBarcodeScanned: (code: { data: string; raw?: string }) => void;
}

/**
 * Hoisted, since `vi.mock` is moved above the imports and needs it there.
 */
const { CameraView } = vi.hoisted(() => ({ CameraView: vi.fn<(props: Props) => null>(() => null) }));
vi.mock('expo-camera', () => ({ CameraView }));

const code = 'WIFI:T:WPA;S:My Network;P:my password;;';

test.each([
  ['an iPhone', { data: code }],
  ['Android, which also has a text for people', { data: 'My Network my password', raw: code }],
])('%s reads the code of a Wi-Fi', (_, scanned) => {
  const onRead = vi.fn<(text: string) => void>();
  renderToStaticMarkup(createElement(QrScanner, { onRead, onFailure() {} }));
  // Without `raw` the handler falls back to `data`; with it, `data` is ignored.
  CameraView.mock.lastCall![0].onBarcodeScanned(scanned);
  expect(onRead.mock.calls).toEqual([[code]]);
});
