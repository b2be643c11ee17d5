/*
 * Switches between two contents under one tab bar, with the selected id as the only state.
 */
import { useState } from 'react';
import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { InspireMe } from './components/InspireMe';
import { TasteProfileTab } from './components/TasteProfileTab';

/**
 * The titles are translation keys, translated on each render. The ids also form the type of the
 * selected state.
 */
const tabs = [
  { id: 'taste', title: 'WC.STATISTICS.MY_TASTE', Content: TasteProfileTab },
  { id: 'inspire', title: 'WC.INSPIRE_ME.TITLE', Content: InspireMe },
] as const;

/** The person's taste, and wines for a dish. */
export function WineProfile() {
  const [selected, setSelected] = useState<(typeof tabs)[number]['id']>('taste');
  // Only the selected content is mounted, so changing tabs discards the local state of the other,
  // such as a dish opened in InspireMe.
  return (
    <PageFrame>
      <TabBar
        tabs={tabs.map(({ id, title }) => ({ id, label: translate(title), testID: `tab-${id}` }))}
        selected={selected}
        onSelect={setSelected}
      />
      {tabs.map(({ id, Content }) => id === selected && <Content key={id} />)}
    </PageFrame>
  );
}
