/*
 * Answers true straight away, without asking the device.
 */
import type { HasCamera } from './types';

export const hasCamera: HasCamera = async () => true;
