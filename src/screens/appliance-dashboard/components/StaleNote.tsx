import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { translate } from '@/app/core/translate';
import { Note } from './Note';

/** A message that what is shown was read earlier. */
export function StaleNote() {
  const texts = ['APPLIANCE_DASHBOARD.READ_EARLIER', ...(useIsOffline() ? ['DS.PAGE.OFFLINE_DESCRIPTION'] : [])];
  return <Note title="APPLIANCE_DASHBOARD.STALE_TITLE" description={texts.map((key) => translate(key)).join(' ')} />;
}
