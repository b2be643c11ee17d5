/*
 * Offers one manual as a row that downloads its PDF and then opens it in another app. A single
 * state value drives the description, the waiting look and what the next press does. It lives in
 * the component, so a row that is mounted anew starts with a download again.
 */
import { useState } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { logger } from '@/app/core/logger';
import { translate } from '@/app/core/translate';
import { Manual } from '@/generated/icons/support';
import type { Manuals } from '@/services/model/records/supportRecords';
import { downloadPdf, openPdfWithExternalApp } from '../manualFiles';

/**
 * The path exists just in the saved state, so the file can't be opened before a download has
 * delivered one.
 */
type Download = { is: 'none' | 'underWay' | 'failed' } | { is: 'saved'; path: string };

/**
 * Has a text key for each state of `Download`. A new state needs an entry here, or the lookup
 * below doesn't compile.
 */
const descriptions = {
  none: 'SUPPORT.MANUAL.DOWNLOAD',
  underWay: 'SUPPORT.MANUAL.DOWNLOADING',
  failed: 'SUPPORT.MANUAL.FAILED',
  saved: 'SUPPORT.MANUAL.SAVED',
} as const;

/** The first press downloads the manual, later ones open the file. */
export function ManualRow({ manual: { link, language } }: { manual: Manuals['manuals'][number] }) {
  const [download, setDownload] = useState<Download>({ is: 'none' });

  async function press() {
    // Presses during a download are ignored, so that it isn't started a second time.
    if (download.is === 'underWay') return;
    try {
      // The `await` matters: without it a rejected opening would leave the `try` block and never
      // reach the `catch`.
      if (download.is === 'saved') return await openPdfWithExternalApp(download.path);
      setDownload({ is: 'underWay' });
      const path = await downloadPdf({ filename: link, lang: language });
      // A download that ends without a path isn't treated as a failure. The row returns to its
      // first state and offers the download again.
      setDownload(path ? { is: 'saved', path } : { is: 'none' });
    } catch (error) {
      logger.warn('The manual could not be shown', error);
      // Drops the saved path too, so after a failed opening the next press downloads the file
      // afresh.
      setDownload({ is: 'failed' });
    }
  }

  return (
    <Item.Semantic
      title={translate('SUPPORT.MANUAL.TITLE')}
      description={translate(descriptions[download.is])}
      leadingIcon={{ iconMonochromeName: Manual }}
      interactionType="navigation"
      state={download.is === 'underWay' ? 'waiting' : undefined}
      onPress={() => void press()}
      testID="manual"
    />
  );
}
