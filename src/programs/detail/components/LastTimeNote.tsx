/*
 * Picks the rows that the draft lists in setLastTime and joins their labels and values into one
 * info box, or renders nothing if none is left.
 */
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { translate } from '@/app/core/translate';
import type { ProgramDraft } from '../../engine/model/draft/ProgramDraft';
import { rowsOf, rowText } from '../../engine/model/draft/readDraft';
import { PAGE_CLUSTERS } from '../../engine/model/options/optionRows';
import type { RunningSettingsProps } from './RunningSettings';
import { detailText } from '../model/detailText';

interface Props extends Pick<RunningSettingsProps, 'textOf'> {
  draft: ProgramDraft;
}

/** Names the settings of the last run that the list didn't show, until they are changed. */
export function LastTimeNote({ draft, textOf = rowText }: Props) {
  // A setting drops out once its value differs from the original and returns when it is set back:
  // 40 changed to 60 hides it, 40 again shows it. Without setLastTime no row passes.
  const rows = PAGE_CLUSTERS.flatMap((cluster) => rowsOf(draft, cluster)).filter(
    ({ key, value, originalValue }) => draft.setLastTime?.includes(key) && value === originalValue,
  );
  if (rows.length === 0) return null;
  const settings = rows.map((row) => `${translate(row.label)} ${textOf(row)}`).join(', ');
  return <InfoBoxStandalone description={detailText('AS_LAST_TIME', { settings })} />;
}
