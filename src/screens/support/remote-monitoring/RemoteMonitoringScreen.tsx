/*
 * Shows the installers' cards from the store and lets the person allow, decline or end the access
 * of each. The screen requests the list when it mounts and picks what to show from two values: the
 * cards, undefined until loaded, and whether the last request failed. Pressing a button on a card
 * sends nothing yet: it records the wanted change, a popup asks for confirmation, and only then is
 * the change submitted. New cards come back through the store, so no copy of the list is held
 * here.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useChange } from '@/_shared/blocks/change/useChange';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageBar } from '@/_shared/design-system/components/page/PageBar';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { CarouselViewReanimated } from '@/_shared/kuv-ui/components/carousel/CarouselViewReanimated';
import type { RemoteMonitoringCard } from '@/account/model/remoteMonitoringCards';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { RemoteMonitoringStatus } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { InstallerProfile } from '@/services/model/records/supportRecords';
import { ContactSheet } from './components/ContactSheet';
import { styles } from './components/gradientBackground';
import { InstallerCard } from './components/InstallerCard';
import { getInstallerCards } from './state/getInstallerCards';
import { installersSlice } from './state/installersSlice';
import { usePrivacyPolicy } from './usePrivacyPolicy';

const { AUTHORIZED, CANCELED } = RemoteMonitoringStatus;
const { retrieveInstallers } = installersSlice.actions;

/**
 * A change awaiting confirmation. The whole card is kept because the popup names its installer,
 * though only the id and the status are submitted.
 */
interface Change {
  card: RemoteMonitoringCard;
  status: RemoteMonitoringStatus;
}

/**
 * Mounted only while there is at least one card. It holds what is open on top of the carousel: the
 * contact sheet and the confirmation popup.
 */
function Installers({ cards }: { cards: readonly RemoteMonitoringCard[] }) {
  const policy = usePrivacyPolicy();
  // One change is tracked for all cards, so while it is being saved the buttons of every card are
  // blocked, not just those of the card concerned.
  const { submit, isSaving, outcome } = useChange({
    textIfLeft: 'REMOTE_MONITORING.CHANGE_FAILED',
    isOnlyShownInDemo: true,
  });
  // Zero until the first layout. The carousel needs a width in points, so it is rendered only
  // after the surrounding view has been measured.
  const [width, setWidth] = useState(0);
  // The profile whose contact row was pressed, which may be the assistance centre's instead of the
  // installer's. Undefined closes the sheet.
  const [contact, setContact] = useState<InstallerProfile>();
  // Undefined means that no popup is open. Cancelling or closing the popup resets it without
  // submitting anything.
  const [asked, setAsked] = useState<Change>();

  // Closes the popup first, then submits. The privacy policy is accepted only if the change was
  // taken for sending and grants access; declining or ending access leaves the acceptance as it
  // was.
  function send({ card, status }: Change) {
    setAsked(undefined);
    const isSent = submit(configSlice.actions.updateInstallerAuthorizationRemoteMonitoring({ id: card.id, status }));
    if (isSent && status === AUTHORIZED) policy.accept();
  }

  // The padding of 4 on both sides offsets the margin of -4 around the carousel. With 328 points
  // of room the carousel measures 336, and a card is 328 wide again, with a gap of 8 to its
  // neighbour.
  const renderCard = ({ item: card }: { item: RemoteMonitoringCard }) => (
    <Box flexGrow={1} paddingHorizontal={4}>
      <InstallerCard
        card={card}
        isChanging={isSaving}
        onContact={setContact}
        onAllow={() => setAsked({ card, status: AUTHORIZED })}
        onCancel={() => setAsked({ card, status: CANCELED })}
      />
    </Box>
  );

  // The status is part of the translation keys, so AUTHORIZED and CANCELED each need a TITLE, a
  // DESCRIPTION and a CONFIRM text. The policy link appears only when access is being granted.
  return (
    <>
      <NotSavedNote outcome={outcome} />
      <View style={{ marginHorizontal: -4 }} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {width > 0 && (
          <CarouselViewReanimated data={cards} renderItem={renderCard} width={width} loop={false} paginated />
        )}
      </View>
      <ContactSheet profile={contact} onClose={() => setContact(undefined)} />
      {asked && (
        <Popup.Standard
          isVisible
          contents={[
            {
              title: translate(`REMOTE_MONITORING.${asked.status}.TITLE`, { name: asked.card.installer?.fullName }),
              description: translate(`REMOTE_MONITORING.${asked.status}.DESCRIPTION`),
              link: asked.status === AUTHORIZED && policy.link,
            },
          ]}
          primaryButton={{
            label: translate(`REMOTE_MONITORING.${asked.status}.CONFIRM`),
            variant: asked.status === AUTHORIZED ? undefined : 'dangerPrimary',
            // The popup is rendered only while a change is set, so there is a change to pass on
            // here.
            onPress: () => send(asked),
          }}
          secondaryButton={{ label: translate('GLOBALS.GENERAL.CANCEL'), onPress: () => setAsked(undefined) }}
          onCloseHandler={() => setAsked(undefined)}
        />
      )}
    </>
  );
}

/** The installers who monitor the person's appliances remotely, or have requested it. */
export function RemoteMonitoringScreen() {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  // Undefined means not loaded yet, an empty array means loaded with nobody to show. The two lead
  // to different contents below.
  const cards = useAppSelector(getInstallerCards);
  const hasFailed = useAppSelector(installersSlice.selectors.hasListFailed);
  // The request also clears the failure flag in its reducer, so a retry turns the failed status
  // back into loading at once.
  const retry = () => dispatch(retrieveInstallers());
  // The void drops what dispatch returns, as React would otherwise take a returned value for the
  // effect's cleanup.
  useEffect(() => void dispatch(retrieveInstallers()), [dispatch]);

  // If an assistance centre is authorized, only its installer is shown, so no other one may be added.
  const hasCentre = cards?.some(({ status, installer }) => status === AUTHORIZED && installer?.dealer);

  // A failure without cards fills the page with the failed status; a failure with cards keeps them
  // and adds a warning that they may be old. The explanation and the button for adding appear once
  // a list is loaded, even an empty one.
  return (
    <Box flex={1} backgroundColorKey="kuv_sem_color_surface_low">
      <PageBar title={translate('REMOTE_MONITORING.TITLE')} leftAction={NavigationService.goBack} />
      <DSScrollView style={styles.page} contentContainerStyle={[styles.column, { paddingBottom: 16 + bottom }]}>
        <View style={styles.picture}>
          <Picture source={{ uri: packagedAddress('remote-monitoring') }} />
        </View>
        {!cards && (
          <PageStatus
            status={hasFailed ? 'failed' : 'loading'}
            onRetry={retry}
            skeleton={<SkeletonBlock height={240} />}
          />
        )}
        {cards && hasFailed && (
          <InfoBox.Standalone
            type="warning"
            description={translate('REMOTE_MONITORING.MAY_BE_OLD')}
            button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: retry }}
          />
        )}
        {cards?.length === 0 && (
          <EmptyState
            title={translate('REMOTE_MONITORING.EMPTY_TITLE')}
            description={translate('REMOTE_MONITORING.EMPTY_DESCRIPTION')}
          />
        )}
        {!!cards?.length && <Installers cards={cards} />}
        {cards && (
          <>
            <InfoBox.Standalone description={translate('REMOTE_MONITORING.EXPLANATION')} />
            <Box flexGrow={1} justifyContent="flex-end">
              <Button.Action
                label={translate('REMOTE_MONITORING.ADD')}
                isFullWidth
                isDisabled={hasCentre}
                disabledReason={translate('REMOTE_MONITORING.ONLY_ONE')}
                onPress={() => NavigationService.navigate('AddInstaller')}
                testID="add-installer"
              />
            </Box>
          </>
        )}
      </DSScrollView>
    </Box>
  );
}
