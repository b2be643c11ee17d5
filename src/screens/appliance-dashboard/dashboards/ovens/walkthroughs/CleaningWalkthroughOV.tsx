/*
 * Shows the steps of one cleaning method with up to two buttons, one to start the program and one
 * to report the cleaning as done. The title from the route is the key to everything: it finds the
 * start program, selects the steps and decides whether the counter can be reset. The outcome of a
 * reset comes back through the maintenance state, while the local state only keeps the button
 * loading until then.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { CardCarousel } from '@/_shared/design-system/components/contents/CardCarousel';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { activeApplianceMaintenance } from '@/appliances/maintenance/state/activeApplianceMaintenance';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import { CommandName, requestOf } from '@/appliances/model/CommandPayload';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { FailureNote } from '../../../components/FailureNote';
import { OvenPictureCard } from '../dashboard/OvenPictureCard';
import { getOvenStartCommandPayload } from '../ovenPayloads';
import { isRemoteVisible } from '../programs/model/programFamilies';
import { useCookingStart } from '../programs/start/useCookingStart';
import { getCleaningType } from '../state/ovenFacts';
import { cleaningStepsOf, cleansInside } from './model/cleaningSteps';

const { actions } = maintenanceSlice;

/**
 * Instructions for one method of cleaning the oven. If the oven supports it, the program can be started here. At the
 * end it's marked as done.
 */
export function CleaningWalkthroughOV() {
  const dispatch = useAppDispatch();
  const { data, genericPrograms, dataTitle, dataDescription } = useKuvRoute<'OVCleaningWalkFWalkthrough'>().params;
  // The data is either an object with both text keys or a list whose first entry is the title. In
  // the second case the description's key is derived from it, so 'X' gives 'X_DESCRIPTION'.
  const { title, description } = 'title' in data ? data : { title: data[0], description: `${data[0]}_DESCRIPTION` };
  const macAddress = useMacAddress();
  // For generic programs none is looked up, and so there is no start button.
  const program = useAppSelector((state) => (genericPrograms ? undefined : getStartProgram(state)?.[title]));
  const cleaningType = useAppSelector(getCleaningType);
  const hasFailed = useAppSelector((state) => !!activeApplianceMaintenance(state)?.hasChangeFailed);
  const { start, obstacle, isStarting } = useCookingStart();
  const isFocused = useIsFocused();
  // Set on the press and taken back during rendering, once the reset has failed or the screen has
  // lost the focus. React then renders again at once. The check of isResetting in the condition is
  // needed, because without it the state would be set on every such render.
  const [isResetting, setIsResetting] = useState(false);
  // After a success the counters are opened.
  if (isResetting && (hasFailed || !isFocused)) setIsResetting(false);

  function startCleaning() {
    // The fallback only satisfies the types here, since the button that calls this exists only if
    // there is a program.
    const { parameters, ancillaryParameters } = program ?? {};
    start(
      requestOf(
        getOvenStartCommandPayload(macAddress, CommandName.startProgram, parameters, ancillaryParameters, title),
      ),
    );
  }
  function resetCounterCleaningOV() {
    // The old failure has to be cleared first. Otherwise hasFailed would still be true from the
    // last attempt and would end the loading state of the new one straight away.
    dispatch(actions.setHasChangeFailed({ macAddress, value: false }));
    dispatch(actions.startResetCounterCleaningManteinance({ applianceId: macAddress }));
    setIsResetting(true);
  }

  // A button that doesn't apply becomes false and is filtered out, so the next one moves up:
  // without a program that can be started remotely, "done" is the primary button. The double
  // negation turns a missing program into false, as the filter wouldn't remove undefined. If none
  // is left, the page gets no buttons.
  const [buttonPrimary, buttonSecondary] = [
    !!program &&
      isRemoteVisible(program) && {
        label: translate('OV.CLEANING.START'),
        isDisabled: !!obstacle,
        disabledReason: obstacle,
        isLoading: isStarting,
        onPress: startCleaning,
        testID: 'start-cleaning',
      },
    cleansInside(title) && {
      label: translate('OV.CLEANING.DONE'),
      isLoading: isResetting,
      onPress: resetCounterCleaningOV,
      testID: 'reset-counter',
    },
  ].filter((button) => button !== false);

  return (
    <PageFrame title={translate(dataTitle ?? title)} buttons={buttonPrimary && { buttonPrimary, buttonSecondary }}>
      <FailureNote state={hasFailed ? 'failed' : undefined} />
      <Typography variant="body_md_regular">{translate(dataDescription ?? description)}</Typography>
      <CardCarousel
        showPageControls
        data={cleaningStepsOf(title, program, cleaningType)}
        renderItem={(step, place) => (
          <OvenPictureCard
            picture={packagedAddress(`oven-cleaning-${step}`)}
            pictureHeight={280}
            title={`${place + 1}. ${translate(`OV.CLEANING.${step}_TITLE`)}`}
            description={translate(`OV.CLEANING.${step}_DESCRIPTION`)}
          />
        )}
      />
    </PageFrame>
  );
}
