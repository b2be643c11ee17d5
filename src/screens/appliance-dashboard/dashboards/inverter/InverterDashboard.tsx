/*
 * Shows an inverter's energy flow, the share of its own energy and the day's totals, followed by
 * an explanation of the flow. The readings come from `useInverter`, along with flags that say
 * which of them can be used. Values that can't be used are left out instead of being shown as
 * zero. A fault, a silent inverter and an app with stale data are told apart.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { DataVisualizationDataCounter } from '@/_shared/design-system/components/charts/DataVisualizationDataCounter';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { MoreRows } from '../../components/MoreRows';
import { Note } from '../../components/Note';
import { ReachNotes } from '../../components/ReachNotes';
import { useReach } from '../../components/useReach';
import { DashboardContainer } from '../../frame/components/DashboardContainer';
import type { DashboardBodyProps } from '../../model/dashboardBodies';
import { InverterGroup } from './flow/InverterGroup';
import { energyNow, energyStory, ownShare } from './model/energyNow';
import { places } from './model/flowMap';
import { nodeLooks, type OuterNode } from './model/nodes';
import { useInverter } from './useInverter';

/** Explains the four ends of the energy flow. */
function Explanation() {
  const [isOpen, setIsOpen] = useState(false);
  // Used for both the row and the sheet that it opens.
  const title = translate('INVERTER.FLOW.EXPLANATION');
  // The sheet has one entry for each key of `places`, in that order, so a node added there also
  // needs an icon and translations. The cast is needed because `Object.keys` returns plain
  // strings.
  return (
    <>
      <List.Item>
        <Item.Semantic
          title={title}
          leadingIcon={{ iconMonochromeName: 'icon.cross.info' }}
          interactionType="navigation"
          onPress={() => setIsOpen(true)}
          testID="explain-flow"
        />
      </List.Item>
      <BottomSheet.Standard isVisible={isOpen} onClose={() => setIsOpen(false)} title={title}>
        <List.Item>
          {(Object.keys(places) as OuterNode[]).map((node) => (
            <Item.Info
              key={node}
              title={translate(`IN.DETAIL_HEADER_TITLE.${node}`)}
              description={translate(`INVERTER.DETAIL.${node}.DESCRIPTION`)}
              leadingIcon={{ iconMonochromeName: nodeLooks[node].icon }}
            />
          ))}
        </List.Item>
      </BottomSheet.Standard>
    </>
  );
}

/**
 * Pairs the name of a reading with the key of its title. `as const` keeps the names literal, so
 * that they can index the readings.
 */
const totals = [
  ['dailyProduction', 'INVERTER.FLOW.PRODUCED'],
  ['dailyConsumption', 'INVERTER.FLOW.USED'],
] as const;

/** The energy flow of an inverter, and the day's totals. */
export function InverterDashboard({ macAddress }: DashboardBodyProps) {
  const inverter = useApplianceRecord(macAddress);
  const isLargeText = useIsLargeText();
  const { readings, hasError, isRecent, isKnown, hasToday } = useInverter(macAddress);
  const isStale = useReach(macAddress) === 'STALE';
  // Must stay below the hooks, as React needs the same hooks to run at each render.
  if (!inverter) return null;

  // An empty object makes the figures undefined if the readings aren't known.
  const now = isKnown ? energyNow(readings) : {};
  // The totals have a condition of their own, so they can be missing while the current flow is
  // shown, and the other way round.
  const today = hasToday ? readings : {};
  const share = ownShare(now);
  // A fault wins even if the last readings aren't recent.
  const state = hasError ? 'faulty' : isRecent ? 'working' : 'offline';
  // The key gives another inverter a fresh dashboard, without state left over from the previous
  // one. `ReachNotes` is told only about stale data, since a silent inverter has its own note
  // here. A fault also replaces the energy story in the status text. The share is compared with
  // undefined, so 0 % is still shown.
  return (
    <DashboardContainer key={macAddress}>
      <ReachNotes macAddress={macAddress} reach={isStale ? 'STALE' : 'REACHABLE'} />
      {/* Only shown if the app is online, as otherwise the missing values aren't the inverter's fault. */}
      {!isStale && !isRecent && (
        <Note title="INVERTER.FLOW.SILENT_TITLE" description="INVERTER.FLOW.SILENT_DESCRIPTION" />
      )}
      <ApplianceHero
        type="IN"
        state={state}
        status={translate(`INVERTER.FLOW.${hasError ? 'FAULT' : energyStory(now)}`)}
        figure={share === undefined ? undefined : withUnit(share, '%')}
        caption={translate('INVERTER.FLOW.OWN_SHARE')}
        isStale={isStale}
        drawing={<InverterGroup macAddress={macAddress} />}
      />
      <PageSection title={translate('GLOBALS.GENERAL.TODAY')}>
        <Box flexDirection={isLargeText ? 'column' : 'row'} gap={8}>
          {totals.map(([name, text]) => (
            <Box key={name} flex={1}>
              <DataVisualizationDataCounter data={withUnit(today[name], 'kWh')} title={translate(text)} />
            </Box>
          ))}
        </Box>
      </PageSection>
      <Explanation />
      <MoreRows appliance={inverter} hasPrograms={false} />
    </DashboardContainer>
  );
}
