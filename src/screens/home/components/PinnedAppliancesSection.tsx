/*
 * Shows the pinned appliances as cards, or the rows that the caller supplies for editing. Cards
 * stand two in a row, or one in a row with large text. Passing editedRows switches the heading
 * from the edit link to the counter.
 */
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { HomeCard } from '../cards/HomeCard';
import { MAX_PINNED_APPLIANCES } from '../model/pins';
import { NothingPinned } from './NothingPinned';
import { PinHeading } from './PinHeading';

interface PinnedAppliancesSectionProps {
  /** MAC addresses, shown as cards. */
  pinned?: readonly string[];
  /** Replaces the cards in edit mode. */
  editedRows?: readonly ReactNode[];
}

/**
 * Each even index starts a pair: a, b, c becomes {a, b} and {c, undefined}. An empty box then
 * fills the missing right half.
 */
const inPairs = (macAddresses: readonly string[]) =>
  macAddresses.flatMap((left, index) => (index % 2 === 0 ? [{ left, right: macAddresses[index + 1] }] : []));

export function PinnedAppliancesSection({ pinned, editedRows }: PinnedAppliancesSectionProps) {
  const isLargeText = useIsLargeText();
  const cards = isLargeText
    ? pinned?.map((id) => <HomeCard key={id} id={id} />)
    : inPairs(pinned ?? []).map(({ left, right }) => (
        <Box key={left} flexDirection="row" gap={8}>
          <HomeCard id={left} isPinned />
          {right ? <HomeCard id={right} isPinned /> : <Box flex={1} />}
        </Box>
      ));
  // An empty editedRows still means edit mode: the counter starts at 0, the link is hidden and
  // NothingPinned appears.
  const rows = editedRows ?? cards ?? [];
  const edit = {
    label: translate('GLOBALS.GENERAL.EDIT'),
    onPress: () => NavigationService.navigate('HubApplianceList'),
  };
  return (
    <Box testID="pinned-appliances">
      <PinHeading
        title={translate('HUBS.APPLIANCES.PINNED_APPLIANCES')}
        counter={editedRows && [editedRows.length, MAX_PINNED_APPLIANCES]}
        link={editedRows ? undefined : edit}
      />
      {rows.length > 0 ? <Box gap={8}>{rows}</Box> : <NothingPinned of="appliances" />}
    </Box>
  );
}
