/*
 * Leads the user from an explanation of what gets lost, through an optional guide, to a confirmed
 * removal of the appliance. The cards depend on a mode, which starts from the kind of appliance
 * and changes to the guide on request. The family's settings can replace the general texts with
 * their own. The remove button only opens a popup; the request is submitted from there, and its
 * progress and outcome come back through `useChange`.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useChange } from '@/_shared/blocks/change/useChange';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Carousel } from '@/_shared/design-system/components/contents/Carousel';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { Typography } from '@/_shared/design-system/components/Typography';
import { FullScreenLoader } from '@/_shared/kuv-ui/components/loader/FullScreenLoader';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { disenrollmentOf } from '@/appliances/maintenance/model/disenrollmentOf';
import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useFamilySettings } from '../components/useFamilySettings';
import { useIsShared } from '../info/useIsShared';
import { cardsOf, UnpairingMode } from './model/unpairingCards';
import { UnpairingCardView } from './UnpairingCardView';

/**
 * Cards take 80% of the window up to this width: 320 in a window of 400, but 480 in one of 700,
 * where 80% would be 560.
 */
const WIDEST_CARD = 480;

function Unpairing({ appliance }: { appliance: Omit<Appliance, 'lastShadow'> }) {
  // A shared appliance can't be removed here: the button is disabled and gives the reason.
  const isShared = useIsShared();
  const { width } = useWindowDimensions();
  const [isGuided, setIsGuided] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  const { submit, isSaving, outcome } = useChange();
  const endGuide = () => setIsGuided(false);
  // While the guide is open, stepping back ends it and returns to the first cards. The page's own
  // back button gets the same handler below.
  useStepBack(isGuided, endGuide);
  const { family, facts } = useFamilySettings({ id: appliance.macAddress, menuType: appliance.applianceTypeName });
  // Undefined while the family is loading or when it has no card of its own; the texts below then
  // fall back to the general ones.
  const own = family.value?.unpairingCard?.(facts);

  const name = getApplianceLabel(appliance);
  // An appliance with contents only starts with `WARNS`, for which the card view shows no button
  // to the guide.
  const firstMode = isContentsOnly(appliance) ? UnpairingMode.WARNS : UnpairingMode.OFFERS_GUIDE;
  const mode = isGuided ? UnpairingMode.GUIDES : firstMode;
  // `flat` lets the family's description be one key or a list. A family question replaces the
  // general description: a description 'A' gives 'A' plus the general text without a question, and
  // just 'A' with one.
  const told = [own?.description ?? [], own?.question ? [] : 'APPLIANCE_DASHBOARD.REMOVE_DESCRIPTION'].flat();
  // The popup is closed first, so that the loader and, after a failure, the note on the page
  // aren't covered by it.
  const remove = () => {
    setIsAsking(false);
    // The page redirects home when its appliance has been removed from the store.
    submit(appliancesSlice.actions.submitApplianceDisenrollment(disenrollmentOf(appliance)));
  };

  // The key on the carousel remounts it when the mode changes, so the guide opens at its first
  // card and not at the position reached in the cards before.
  return (
    <PageFrame
      title={translate('APPLIANCE_UNPAIRING.TITLE')}
      // Nobody should decide before all is known that would be lost.
      status={family.status === 'loading' || family.status === 'failed' ? family.status : undefined}
      onRetry={family.status === 'failed' ? family.retry : undefined}
      onBack={isGuided ? endGuide : undefined}
      buttons={{
        buttonPrimary: {
          label: translate('APPLIANCE_DASHBOARD.REMOVE'),
          variant: 'dangerPrimary',
          isLoading: isSaving,
          isDisabled: isShared,
          disabledReason: translate('APPLIANCE_DASHBOARD.SHARED_DESCRIPTION'),
          // Nothing is removed yet. The popup asks first, with a required checkbox.
          onPress: () => setIsAsking(true),
        },
      }}
    >
      <Box gap={16}>
        <NotSavedNote outcome={outcome} />
        <Box gap={8} alignItems="flex-start">
          <Typography variant="title_sm">{translate('APPLIANCE_UNPAIRING.HEADING', { name })}</Typography>
          {!own?.question && (
            <Typography variant="body_md_regular">{translate('APPLIANCE_UNPAIRING.DESCRIPTION')}</Typography>
          )}
          <Button.Link
            label={translate('APPLIANCE_UNPAIRING.LINK')}
            onPress={() => NavigationService.navigate(Screen.Support)}
          />
        </Box>
        <Carousel.Card
          key={mode}
          data={cardsOf(mode, own)}
          width={Math.min(width * 0.8, WIDEST_CARD)}
          renderItem={(card) => <UnpairingCardView card={card} mode={mode} onGuide={() => setIsGuided(true)} />}
          showPageControls
        />
      </Box>
      <FullScreenLoader isLoading={isSaving} />
      {isAsking && (
        <Popup.Standard
          onCloseHandler={() => setIsAsking(false)}
          contents={[
            {
              title: translate(own?.question?.title ?? 'APPLIANCE_DASHBOARD.REMOVE_TITLE', { name }),
              description: told.map((text) => translate(text)).join(' '),
              checkbox: {
                label: translate(own?.question?.checkbox ?? 'APPLIANCE_UNPAIRING.CHECKBOX'),
                errorMessage: translate('APPLIANCE_UNPAIRING.CARDS.FINISH.THEN'),
                required: true,
                // The page keeps no state for the tick; the popup is given `required` and the
                // error text instead.
                onPress: () => {},
              },
            },
          ]}
          primaryButton={{
            label: translate('GLOBALS.GENERAL.REMOVE'),
            variant: 'dangerPrimary',
            onPress: remove,
            testID: 'confirm-removal',
          }}
          ghostButton={{ label: translate('GLOBALS.GENERAL.CANCEL'), onPress: () => setIsAsking(false) }}
        />
      )}
    </PageFrame>
  );
}

/** Removes an appliance from the account. Explains which data is deleted, and how to reset its Wi-Fi credentials. */
export function ApplianceUnpairingScreen() {
  // Once the appliance has left the store there is no record, and nothing is rendered while the
  // page redirects.
  const appliance = useApplianceRecord();
  return appliance && <Unpairing appliance={appliance} />;
}
