/*
 * Shows help for a probe that sends no signal: usual problems with pictures, a contact, the
 * probe's id to copy, and a button that searches again. The active probe's id comes from the store
 * and decides what the page can offer. The search hook reports whether it is searching, has found
 * the probe or has failed, and the page turns that into a loading button or a note at the top.
 * Without an active probe only the general help remains.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { callNumber } from '@/app/core/callNumber';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { contactsOf } from '@/screens/enrollment/help/model/contactsOf';
import { useAssistance } from '@/screens/support/useAssistance';
import { ProbePicture } from '../components/ProbePicture';
import { getFilteredAssistance } from '../model/getFilteredAssistance';
import { probeSelectors } from '../state/accessoriesSlice';
import { Clipboard } from './Clipboard';
import { useForcedSearch } from './useForcedSearch';

/**
 * The asset names the picture and is also the React key of its card, so each entry needs its own.
 */
const problems = [
  { asset: 'IMAGES.SP.CHARGE', title: 'PROBE.TROUBLE.CHARGE_TITLE', text: 'PROBE.TROUBLE.CHARGE' },
  { asset: 'IMAGES.SP.RANGE', title: 'PROBE.TROUBLE.RANGE_TITLE', text: 'PROBE.TROUBLE.RANGE' },
  { asset: 'IMAGES.SP.CLEAN', title: 'PROBE.TROUBLE.CONTACTS_TITLE', text: 'PROBE.TROUBLE.CONTACTS' },
];

/**
 * 'as const' keeps the literal types of the keys, which a plain object would widen to string.
 */
const card = {
  borderRadiusKey: 'kuv_sem_border_radius_lg',
  backgroundColorKey: 'kuv_sem_color_surface_containerLow',
} as const;

/** Help for a probe without a signal, or one that can't be paired. */
export function TroubleshootingSPScreen() {
  // Undefined while no probe is active, since the dashboard clears it on leaving. The search
  // button and the id at the bottom are then left out.
  const id = useAppSelector(probeSelectors.getActiveProbeId);
  // Reduced to the contacts for 'SP'. The two results are checked separately below: one shows a
  // note about local contacts, the other a row that dials the number.
  const { isLocal, phone } = contactsOf(getFilteredAssistance(useAssistance(), 'SP'));
  // Hooks must run in each render, so this one is called without an id too. Its start function
  // isn't reachable then, as the page offers only the button that goes back.
  const { isSearching, isFound, hasFailed, start } = useForcedSearch(id ?? '');

  // Shows its loading state while the search runs. After a failed search the same button stays, so
  // the user can try again.
  const search = { label: translate('PROBE.TROUBLE.SEARCH'), isLoading: isSearching, onPress: start };
  // Replaces the search once the probe is found, and is the only button when there is no probe to
  // search for.
  const done = { label: translate('GLOBALS.GENERAL.GOT_IT'), onPress: NavigationService.goBack };
  // The frame itself doesn't scroll: the notes on the search stay in view above the scrolling
  // part, next to the button that caused them. The id is put in capitals for display, and the copy
  // button takes that same form.
  return (
    <PageFrame
      title={translate('GLOBALS.GENERAL.TROUBLESHOOTING')}
      isScrollable={false}
      buttons={{ buttonPrimary: id && !isFound ? search : done }}
    >
      {isFound && <InfoBox.Standalone type="success" description={translate('PROBE.TROUBLE.FOUND')} />}
      {hasFailed && <InfoBox.Standalone type="warning" description={translate('PROBE.TROUBLE.NOT_FOUND')} />}
      <DSScrollView contentContainerStyle={{ gap: 16 }}>
        {problems.map(({ asset, title, text }) => (
          <Box key={asset} {...card} minHeight={260} gap={8} padding={16}>
            <SectionTitle variant="title_xs">{translate(title)}</SectionTitle>
            <Typography variant="body_md_regular">{translate(text)}</Typography>
            <ProbePicture asset={asset} width={272} height={200} />
          </Box>
        ))}
        {isLocal && (
          <PageSection title={translate('PROBE.TROUBLE.STILL')}>
            <InfoBox.Standalone description={translate('AC.TROUBLESHOOTING.CONTACT_LOCAL')} />
          </PageSection>
        )}
        {!!phone && (
          <PageSection title={translate('PROBE.TROUBLE.STILL')}>
            <List.Item>
              <Item.Semantic
                interactionType="navigation"
                title={translate('ENROLLMENT_COMMON.ADD_APPLIANCE_ERROR.ASSISTANCE_OPERATOR')}
                description={phone}
                leadingIcon={{ iconMonochromeName: 'icon.cross.call' }}
                onPress={() => callNumber(phone)}
              />
            </List.Item>
          </PageSection>
        )}
        {!!id && <Clipboard label={translate('PROBE.INFO.ID')} value={id.toUpperCase()} />}
      </DSScrollView>
    </PageFrame>
  );
}
