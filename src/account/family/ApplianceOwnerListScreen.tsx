/*
 * Lists the appliances of the store, each with a line that says whose it is. That line is worked
 * out while rendering, from the appliance, the family group and the identity of the person signed
 * in. The screen itself only reads the store and requests nothing. The list does its own
 * scrolling, so the frame's is off: inside a scroll view of the same direction it would lose its
 * windowing.
 */
import { FlatList, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { authSlice } from '@/account/state/authSlice';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { OwnedApplianceCard } from './components/OwnedApplianceCard';
import { byKind } from './model/applianceKinds';
import { getApplianceOwnerInfo } from './model/getApplianceOwnerInfo';
import { multiAccountSlice } from './state/multiAccountSlice';

/**
 * Defined outside the screen, so that it stays the same component between renders and the gaps
 * aren't mounted anew.
 */
const Gap = () => <View style={{ height: 8 }} />;

/** Which appliance of the home is whose. */
export function ApplianceOwnerListScreen() {
  const { bottom } = useSafeAreaInsets();
  const appliances = byKind(Object.values(useAppSelector(appliancesSlice.selectors.getAppliances)));
  const group = useAppSelector(multiAccountSlice.selectors.getMultiAccountMyGroupInfo);
  // Undefined while there is no user data.
  const identity = useAppSelector((state) => authSlice.selectors.userInfoData(state)?.cognitoIdentityId);

  // The first case that fits wins. With the identity 'abc', an appliance whose PK is 'user#abc' is
  // the person's own, and the group isn't asked. Otherwise the owner found through the group is
  // named, by email if there's no name. If none is found, the text says only that it belongs to
  // others.
  const ownerOf = (appliance: Appliance) => {
    if (appliance.PK === `user#${identity}`) return translate('MULTI_ACCOUNT.OWNED_BY_YOU');
    const owner = getApplianceOwnerInfo(appliance, group);
    return owner
      ? translate('MULTI_ACCOUNT.OWNED_BY', { name: owner.name ?? owner.email })
      : translate('MULTI_ACCOUNT.OWNED_BY_OTHERS');
  };
  return (
    <PageFrame
      title={translate('MULTI_ACCOUNT.OWNERS_TITLE')}
      subtitle={translate('MULTI_ACCOUNT.OWNERS_SUBTITLE')}
      isScrollable={false}
      status={appliances.length === 0 ? 'empty' : undefined}
      emptyState={{
        illustrationName: 'NO_APPLIANCES',
        title: translate('MULTI_ACCOUNT.NO_OWNERS_TITLE'),
        description: translate('MULTI_ACCOUNT.NO_OWNERS_DESCRIPTION'),
      }}
    >
      <FlatList
        data={appliances}
        keyExtractor={({ macAddress }) => macAddress}
        renderItem={({ item }) => <OwnedApplianceCard appliance={item} owner={ownerOf(item)} />}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={
          <View style={{ paddingBottom: 16 }}>
            <Typography variant="body_md_regular">{translate('MULTI_ACCOUNT.OWNERS_DESCRIPTION')}</Typography>
          </View>
        }
        contentContainerStyle={{ paddingBottom: bottom + 16 }}
        showsVerticalScrollIndicator={false}
      />
    </PageFrame>
  );
}
