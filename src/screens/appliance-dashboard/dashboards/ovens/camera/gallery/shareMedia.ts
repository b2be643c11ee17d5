/*
 * Hands local paths to the share sheet, with withLocalCopies fetching films before and cleaning up
 * after.
 */
import { logger } from '@/app/core/logger';
import { share } from '@/platform/share/share';
import type { MediaFile } from '../model/galleryMedia';
import { withLocalCopies } from './localCopies';

/** Resolves when the share sheet has been closed. */
export async function shareMedia(items: readonly MediaFile[]) {
  try {
    await withLocalCopies(items, (paths) => share.files(paths, { title: '' }));
  } catch (error) {
    logger.error('[shareMedia] share error:', error);
    // Passed on after logging, so the caller learns of the failure too, including a browser's
    // refusal after a slow download.
    throw error;
  }
}
