import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { translate } from '@/app/core/translate';
import type { GlyphName } from '@/media/icons/model/glyphs';
import { rowsOf, rowText } from '../../engine/model/draft/readDraft';
import { PAGE_CLUSTERS } from '../../engine/model/options/optionRows';
import type { ParameterView } from '../../engine/model/options/ParameterView';
import { isOn } from '../../engine/model/values';
import type { OpenProgram } from '../../engine/useProgramDraft';
import { useNamedDose } from '../hooks/useNamedDose';
import { resultFigures } from '../model/resultFigures';
import { CycleResultInfo } from './CycleResultInfo';

export interface RunningSettingsProps {
  open: OpenProgram;
  /** The value's text, if it isn't the row's own. */
  textOf?: (row: ParameterView) => string | undefined;
}

/** The figures that have a row of their own in most programs. */
const rowOf: Partial<Record<GlyphName, string>> = { 'vokra317-temp-on': 'temp', 'vokra317-steam-on': 'steamLevel' };

/** What the running program was started with, to read only: its figures, the main settings, and the options that are on. */
export function RunningSettings({ open: { draft, cycle, figures }, textOf = rowText }: RunningSettingsProps) {
  const named = useNamedDose();
  const rows = PAGE_CLUSTERS.flatMap((cluster) => rowsOf(draft, cluster)).filter(
    ({ cluster, value }) => cluster === 'main' || isOn(value),
  );
  // The time left is told above.
  const others = resultFigures({ type: cycle.type, command: draft.command, figures }).filter(
    ({ icon }) => icon !== 'clock' && !rows.some(({ key }) => key === rowOf[icon]),
  );
  return (
    <>
      {others.length > 0 && <CycleResultInfo figures={others} />}
      <List.Item>
        {rows.map((row) => (
          <Item.Semantic
            key={row.key}
            title={translate(row.label)}
            leadingIcon={{ iconMonochromeName: row.icon }}
            interactionType="navigation"
            feedback={{ label: textOf(named(row)) }}
            testID={`option-${row.key}`}
          />
        ))}
      </List.Item>
    </>
  );
}
