/*
 * Decides whether to explain scanning before the camera is used, and which of two tutorials does
 * so. A physical cellar gets a tutorial with a checkbox, and is spared it later only if that was
 * ticked, which is stored as a hidden popup. Elsewhere the general tutorial is recorded as seen
 * once it is done. Both report their end to the same local state, which removes the tutorial at
 * once.
 */
import { useState } from 'react';
import { Tutorial } from '@/_shared/blocks/tutorial/Tutorial';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useTutorials } from '@/app/frame/tutorials/useTutorials';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { useTurn } from '@/notifications/useTurn';
import { ApplianceTutorialSwitch } from '@/screens/content/tutorials/components/ApplianceTutorialSwitch';
import { mayShowTutorials } from '@/screens/content/tutorials/state/mayShowTutorials';
import { WINE_HOW_TO_SCAN_POPUP } from '../../../../settings/notifications/model/popupMarks';
import { isPhysicalCellar } from '../../model/cellarKinds';

const { actions, selectors } = popupsSlice;

/** This tutorial can be enabled again in a cellar's settings. */
function CellarTutorial({ onEnd }: { onEnd: () => void }) {
  const dispatch = useAppDispatch();
  // The tick stays local until the tutorial is completed; ticking alone stores nothing.
  const [isTicked, setIsTicked] = useState(false);
  // Serves both the confirm button and the tutorial's own completion, so the tick counts whichever
  // way it ends.
  const complete = () => {
    if (isTicked) dispatch(actions.hidePopup(WINE_HOW_TO_SCAN_POPUP));
    onEnd();
  };
  return (
    <Tutorial
      isVisible={useTurn(true)}
      items={[
        {
          title: translate('WC.ADD_BOTTLE.SCAN_TUTORIAL_TITLE'),
          description: translate('WC.ADD_BOTTLE.SCAN_TUTORIAL_DESCRIPTION'),
          ownPicture: packagedAddress('wine-scan'),
        },
      ]}
      titleMaxLines={3}
      hidePageNumber
      confirmButtonText={translate('GLOBALS.GENERAL.NEXT')}
      confirmButtonAction={complete}
      checkboxText={translate('GLOBALS.GENERAL.DONT_SHOW_THIS_MESSAGE_AGAIN')}
      checkboxValue={isTicked}
      checkboxAction={() => setIsTicked(!isTicked)}
      label={translate('WC.EDIT_BOTTLE.POWERED_BY')}
      labelIcon={<Typography variant="body_sm_bold">{translate('WC.ADD_BOTTLE.WINE_SERVICE')}</Typography>}
      completeTutorial={complete}
    />
  );
}

/** Explains how to scan a label, the first time the camera is opened. */
export function ScanTutorial() {
  const mayShow = useAppSelector(mayShowTutorials);
  const isHidden = useAppSelector((state) => selectors.getPopup(state, WINE_HOW_TO_SCAN_POPUP));
  const isInCellar = useFromAppliance(isPhysicalCellar);
  const { isTutorialAlreadySeenByUser, completeTutorial } = useTutorials();
  // Needed besides the stored marks: a cellar's tutorial that ends without a tick leaves
  // `isHidden` as it was, and would otherwise stay on the screen.
  const [isOver, setIsOver] = useState(false);
  // The two kinds of mark are independent: having seen the general tutorial doesn't suppress the
  // one in a cellar, nor the other way round.
  const isSeen = isInCellar ? isHidden : isTutorialAlreadySeenByUser(TutorialTypeKeys.ScanWine);
  // This return has to stay below all the hooks, as React needs them called in the same order on
  // each render.
  if (!mayShow || isSeen || isOver) return null;

  const end = () => setIsOver(true);
  if (isInCellar) return <CellarTutorial onEnd={end} />;
  return (
    <ApplianceTutorialSwitch
      visible
      applianceType="WC"
      isScan
      onDone={() => {
        // Not awaited: the tutorial closes right away, whether or not the mark has been stored
        // yet.
        void completeTutorial(TutorialTypeKeys.ScanWine);
        end();
      }}
    />
  );
}
