/*
 * Draws one home-screen card for several appliances, given by their MAC addresses in `members`.
 * `summaryOf` reads each known member's portrait from the store and reduces them to counts and
 * flags, `lookOf` turns those into a picture state, a colour and a detail text, and `GroupCard`
 * hands the results to the layout. Name, pin, press handler and test id pass through to
 * `CardLayout` unchanged.
 */
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { portraitOf } from '@/appliances/components/hero/model/portraitOf';
import { ApplianceGroup } from '@/appliances/model/ApplianceType';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ActivityLine } from './ActivityLine';
import { ApplianceActivityStatusFactory } from './ApplianceActivityStatusFactory';
import { CardLayout } from './CardLayout';
import { NoticeDot } from './NoticeDot';

const { getAppliance, getStatusOf } = appliancesSlice.selectors;

interface GroupCardProps {
  name: string;
  members: readonly string[];
  isPinned?: boolean;
  onPress: () => void;
  testID: string;
}

/**
 * Members that the store doesn't know are dropped: `?? []` gives an empty array, which `flatMap`
 * flattens away. They still count in the number on the card, which is `members.length`.
 */
function summaryOf(state: AppState, members: readonly string[]) {
  const portraits = members
    .flatMap((macAddress) => getAppliance(state, macAddress) ?? [])
    .map((unit) => portraitOf(unit, getStatusOf(state, unit.macAddress)));
  const working = portraits.filter((portrait) => portrait.state === 'working');
  return {
    atWork: working.length,
    variant: working[0]?.variant,
    faulty: portraits.filter((portrait) => portrait.state === 'faulty').length,
    isOffline: portraits.every((portrait) => portrait.state === 'offline'),
  };
}

type Summary = ReturnType<typeof summaryOf>;

/** A fault of a single member must be visible on the group's card too. */
function lookOf({ atWork, faulty, isOffline }: Summary) {
  // `every` is also true for an empty list, so a group without a known member shows as offline.
  // Otherwise all members are offline here, so checking this first can't hide a fault.
  if (isOffline) return ['offline', 'disabled', translate('MY_APPLIANCES.DASHBOARD.OFFLINE')] as const;
  // Has to come before `atWork`: with one faulty and two working members, the card turns to danger
  // and its text counts 1.
  if (faulty > 0) return ['faulty', 'danger', translate('HUBS.CARD.UNITS_FAULTY', { count: faulty })] as const;
  if (atWork > 0) return ['working', 'active', translate('HUBS.CARD.UNITS_ON', { count: atWork })] as const;
  return ['idle', 'default', translate('HUBS.CARD.UNITS_OFF')] as const;
}

export const ActivityInfoAC_GROUP = ({ count, detail }: { count: number; detail: string }) => (
  <ActivityLine text={translate('DS.DASHBOARD.HOME_GROUP_DESCRIPTION', { count })} detail={detail} />
);

/** Several air conditioners: how many they are, and how many of them run. */
export function GroupCard({ members, ...card }: GroupCardProps) {
  // `summaryOf` builds a new object on each run, so its fields are compared; by reference, each
  // store change would re-render the card.
  const summary = useAppSelector((state) => summaryOf(state, members), shallowEqual);
  const [state, workingState, detail] = lookOf(summary);
  const picture = { type: ApplianceGroup.AC_GROUP, state, variant: summary.variant, workingState };
  return (
    <CardLayout
      {...card}
      picture={
        <View>
          <ApplianceActivityStatusFactory {...picture} />
          <NoticeDot members={members} />
        </View>
      }
    >
      <ActivityInfoAC_GROUP count={members.length} detail={detail} />
    </CardLayout>
  );
}
