/*
 * Lists the rows that apply to the current values and mounts a drawer for each of them. Pressing a
 * switch changes its value at once, while pressing another row only opens its drawer, which
 * reports a value on confirming. Both ways end in the same change function, and the parent owns
 * the values. The only state here is which drawer is open.
 */
import { useState } from 'react';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { translate } from '@/app/core/translate';
import type { DraftRow, SettingSection, SettingValues } from './model/DraftRow';
import { SettingDrawer } from './SettingDrawer';
import { SettingItem } from './SettingItem';

interface SettingSectionsProps<Name extends string> {
  sections: readonly SettingSection<Name>[];
  values: SettingValues<Name>;
  onChange: (changed: Partial<SettingValues<Name>>) => void;
}

/** Settings in their groups, each with the drawer that changes it. */
export function SettingSections<Name extends string>({ sections, values, onChange }: SettingSectionsProps<Name>) {
  // A single name rather than a flag per row, so no two drawers are open together.
  const [open, setOpen] = useState<Name>();
  // `also` sees the values from before the change. The row's own value is spread last, so `also`
  // can't override it: a start of "13:07" whose `also` clears the end gives { end: '', start:
  // '13:07' }.
  const change = (row: DraftRow<Name>, value: string) =>
    onChange({ ...row.also?.(value, values), [row.name]: value } as Partial<SettingValues<Name>>);
  // A row without `isShown` counts as shown. Sections left without rows are dropped, so no title
  // stands alone and the first row's name can serve as the section's key.
  const shown = sections
    .map((section) => ({ ...section, rows: section.rows.filter((row) => row.isShown?.(values) ?? true) }))
    .filter(({ rows }) => rows.length > 0);
  return (
    <>
      {shown.map(({ title, rows }) => (
        <PageSection key={rows[0]?.name} title={title && translate(title)}>
          <List.Item>
            {rows.map((row) => (
              <SettingItem
                key={row.name}
                row={row}
                value={values[row.name]}
                onPress={() =>
                  row.kind === 'switch' ? change(row, values[row.name] === '1' ? '0' : '1') : setOpen(row.name)
                }
              />
            ))}
          </List.Item>
        </PageSection>
      ))}
      {shown
        .flatMap(({ rows }) => rows)
        .map((row) => (
          <SettingDrawer
            key={row.name}
            row={row}
            values={values}
            isVisible={open === row.name}
            onConfirm={(value) => change(row, value)}
            onClose={() => setOpen(undefined)}
          />
        ))}
    </>
  );
}
