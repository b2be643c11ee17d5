/*
 * Lists the linked providers and, below them, those that can still be linked. Pressing a linked
 * one opens ProviderDrawer, from which a confirmation popup leads to the unlinking request.
 * Pressing another one resets the linking state in the store, requests a sign-in link and opens
 * LinkDrawer. The store holds the providers, the link and the statuses; this screen holds which
 * drawer is open and who has signed in.
 */
import { useState } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { providerName } from '@/screens/content/energy-providers/model/providerName';
import { isProvider } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { isSmartTariffProvider, linkableProviders } from '../model/providers';
import { modalContent, unlinkingContent } from '../model/unlinkingTexts';
import { LinkDrawer } from './LinkDrawer';
import { ProviderDrawer } from './ProviderDrawer';
import { useLinkedProviders } from './useLinkedProviders';

const { actions, selectors } = configSlice;
const { UNLINKING_CONFIRMATION } = NotificationIds.GENERAL_ID;

/**
 * Shared by both lists, so a provider looks the same before and after it is linked. `as const`
 * keeps values such as 'navigation' as literal types.
 */
const rowOf = (name: string) =>
  ({
    title: providerName(name),
    description: translate(isSmartTariffProvider(name) ? 'SMART_SOLAR.KIND.TARIFF' : 'SMART_SOLAR.KIND.SOLAR'),
    leadingIcon: { iconMonochromeName: isSmartTariffProvider(name) ? 'icon.cross.time' : 'icon.cross.sun' },
    interactionType: 'navigation',
    testID: `provider-${name}`,
  }) as const;

/** The linked energy providers, and those that can be linked. */
export function SmartSolarScreen() {
  const dispatch = useAppDispatch();
  const { providers, page } = useLinkedProviders();
  const { immersivePopup, toastMessageV2 } = useNotification();
  const outsideDemo = useOutsideDemo();
  const isUnlinking = useAppSelector(selectors.getSmartSolarLoader);
  // A failed unlinking isn't reported here by itself; it changes the texts of the next
  // confirmation.
  const hasFailed = useAppSelector(selectors.getUnlinkingResponseStatus) === 'error';
  // One value for both drawers, so they can't be open at the same time.
  const [drawer, setDrawer] = useState<'linked' | 'linking'>();
  // Kept when the drawer closes, so LinkDrawer stays mounted and the same provider can be resumed.
  const [linking, setLinking] = useState<string>();
  /** Where somebody has signed in without finishing. */
  const [signedIn, setSignedIn] = useState<readonly string[]>([]);
  const close = () => setDrawer(undefined);

  function link(name: string) {
    setDrawer('linking');
    // Somebody who closed the drawer after signing in continues where they were, with the link and
    // status kept. Choosing provider B after A fails this test, so B starts afresh, and so does A
    // when it is chosen again.
    if (linking === name && signedIn.includes(name)) return;
    // Reset before setLinking: a 'linked' status left from an earlier provider would make a newly
    // mounted LinkDrawer report success at once.
    dispatch(actions.setLinkingStatus(null));
    // The earlier provider's link must go too, or the sign-in button would open it until the new
    // one arrives.
    dispatch(actions.storeEnergyProviderLoginLink(undefined));
    dispatch(actions.storeSelectedEnergyProvider(name));
    dispatch(actions.retrieveEnergyProviderLoginLink({ providerName: name }));
    setLinking(name);
  }
  // With onConfirm the popup is a red question; without it, a plain notice. A missing
  // secondaryButton in the texts, as in unlinkingContent, hides that button.
  function tell(texts: typeof unlinkingContent & { secondaryButton?: string }, onConfirm?: () => void) {
    immersivePopup(UNLINKING_CONFIRMATION, {
      title: translate(texts.title),
      description: translate(texts.description),
      primaryButtonText: translate(texts.primaryButton),
      secondaryButtonText: texts.secondaryButton && translate(texts.secondaryButton),
      noSecondaryButton: !texts.secondaryButton,
      isBgRed: !!onConfirm,
      onPressPrimaryButton: onConfirm,
    });
  }
  function askToUnlink() {
    close();
    // All providers are unlinked together, so the first one's name selects the tariff or solar
    // wording. The request is sent only from the popup's primary button, through outsideDemo.
    tell(modalContent(hasFailed, providers[0]?.name), () => outsideDemo(() => dispatch(actions.setSmartSolar())));
  }

  // Leaves out what is already linked: with one of the seven linkable providers linked, six
  // remain. When none remain, the section isn't shown.
  const others = linkableProviders.filter((name) => !isProvider(name, ...providers.map((linked) => linked.name)));
  return (
    <>
      <PageFrame {...page} title={translate('GENERAL_SETTINGS.SMART_SOLAR')}>
        {providers.length > 0 ? (
          <PageSection title={translate('SMART_SOLAR.LINKED')}>
            <List.Item>
              {providers.map(({ name }) => (
                <Item.Semantic
                  key={name}
                  {...rowOf(name)}
                  state={isUnlinking ? 'waiting' : undefined}
                  onPress={() => setDrawer('linked')}
                />
              ))}
            </List.Item>
          </PageSection>
        ) : (
          <EmptyState
            illustrationName="SMART_GRID_HOME"
            title={translate('SMART_SOLAR.NONE_TITLE')}
            description={translate('SMART_SOLAR.NONE_DESCRIPTION')}
          />
        )}
        {others.length > 0 && (
          <PageSection title={translate('SMART_SOLAR.LINK_ONE')}>
            <List.Item>
              {others.map((name) => (
                <Item.Semantic key={name} {...rowOf(name)} onPress={() => outsideDemo(() => link(name))} />
              ))}
            </List.Item>
          </PageSection>
        )}
      </PageFrame>
      <ProviderDrawer
        providers={providers}
        isVisible={drawer === 'linked' && providers.length > 0}
        isUnlinking={isUnlinking}
        onUnlink={askToUnlink}
        onPressUnderWay={() => tell(unlinkingContent)}
        onClose={close}
      />
      {linking && (
        <LinkDrawer
          provider={linking}
          isVisible={drawer === 'linking'}
          hasSignedIn={signedIn.includes(linking)}
          onSignIn={() => setSignedIn([...signedIn, linking])}
          onClose={close}
          onLinked={() => {
            close();
            // Removes every copy of the name, as signing in twice adds it twice. Linking this
            // provider again later then starts from the first step.
            setSignedIn(signedIn.filter((name) => name !== linking));
            toastMessageV2('', { text: translate('SMART_SOLAR.LINK.DONE', { name: providerName(linking) }) });
          }}
        />
      )}
    </>
  );
}
