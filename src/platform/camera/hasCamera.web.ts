/*
 * Looks for a video input among the browser's media devices; a browser without that interface
 * counts as having no camera.
 */
import type { HasCamera } from './types';

export const hasCamera: HasCamera = async () => {
  const devices = (await navigator.mediaDevices?.enumerateDevices()) ?? [];
  return devices.some(({ kind }) => kind === 'videoinput');
};
