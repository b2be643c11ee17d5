/*
 * Shows cards that lead to content for pet owners: a fixed one that opens the blog's tab, and one
 * for each compatible appliance type the person has. `petAppliances` turns the store's appliances
 * into a list of addresses, and the section looks up each type's address by its index. Both
 * therefore have to go through `compatibleApplianceTypes` in the same order. Pressing an
 * appliance's card dispatches `openAppliance` with the address that was found.
 */
import { shallowEqual } from 'react-redux';
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Strip } from '@/_shared/design-system/components/layout/Strip';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconSvgChar } from '@/_shared/kuv-ui/components/visuals/IconSvgChar';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { openAppliance } from '@/screens/content/tutorials/openAppliance';
import { openPetTab } from '../../components/openPetTab';
import { compatibleApplianceTypes, smartPetData } from '../../model/smartPetData';

interface PetDiscoverCardProps {
  /**
   * One of the entries of `smartPetData`. Its title and description are text keys, which the card
   * translates.
   */
  card: (typeof smartPetData)[keyof typeof smartPetData];
  onPress: () => void;
}

const PetDiscoverCard = ({ card: { title, description, icon }, onPress }: PetDiscoverCardProps) => (
  <CardFrame
    onPress={onPress}
    width={272}
    flexDirection="row"
    alignItems="center"
    gap={12}
    padding={16}
    borderRadius={16}
  >
    <IconSvgChar iconName={icon} width={40} color={colors.veniceBlu} />
    <Box flex={1} gap={4}>
      <Typography variant="body_md_bold">{translate(title)}</Typography>
      <Typography variant="body_sm_regular">{translate(description)}</Typography>
    </Box>
  </CardFrame>
);

/** The first appliance of each type with programs for pets; an empty string if there is none. */
function petAppliances(state: AppState) {
  const all = Object.values(appliancesSlice.selectors.getAppliances(state));
  // The result has one entry per type, so a type without an appliance keeps its place. For types
  // [A, B] and a single appliance of type B, its address is at index 1; dropping the missing entry
  // would put it on A's card.
  return compatibleApplianceTypes.map((type) => all.find((each) => each.applianceTypeName === type)?.macAddress ?? '');
}

/** Programs of the person's appliances that are useful with pets. */
export function DiscoverSection() {
  const dispatch = useAppDispatch();
  // The selector builds a new array at each run, so `shallowEqual` compares the addresses
  // themselves. Without it, the section would render again after unrelated changes in the store.
  const addresses = useAppSelector(petAppliances, shallowEqual);
  return (
    <PageSection title={translate('PET.DASHBOARD.DISCOVER_TITLE')}>
      <Typography variant="body_md_regular">{translate('PET.DASHBOARD.DISCOVER_DESCRIPTION')}</Typography>
      <Strip>
        <PetDiscoverCard card={smartPetData.DISCOVER} onPress={() => openPetTab(Screen.Blog)} />
        {compatibleApplianceTypes.map((type, place) => {
          const address = addresses[place];
          return (
            !!address && (
              <PetDiscoverCard
                key={type}
                card={smartPetData[type]}
                onPress={() => void dispatch(openAppliance(address))}
              />
            )
          );
        })}
      </Strip>
    </PageSection>
  );
}
