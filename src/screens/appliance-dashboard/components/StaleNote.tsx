import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { translate } from '@/app/core/translate';
import { Note } from './Note';

/** A message that the values shown may be outdated. */
export function StaleNote() {
  const texts = ['APPLIANCE_DASHBOARD.STALE_DESCRIPTION', ...(useIsOffline() ? ['DS.PAGE.OFFLINE_DESCRIPTION'] : [])];
  return <Note title="APPLIANCE_DASHBOARD.STALE_TITLE" description={texts.map((key) => translate(key)).join(' ')} />;
}
