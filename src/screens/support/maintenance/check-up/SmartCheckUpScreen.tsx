/*
 * Lets the user start a check of the active appliance, follow it and read the outcome.
 * `useCheckUpRun` supplies the stage, and `useSmartCheckup` the present faults with the catalogue
 * that explains them. The idle and running stages share one layout, while the finished stage
 * replaces it with a summary and the result rows. The faults are read from the appliance's current
 * values, not handed over by the run.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { CardsSkeleton } from '../components/CardsSkeleton';
import { lastCheckText } from '../lastCheckText';
import { Results } from './components/Results';
import { useCheckUpRun } from './components/useCheckUpRun';
import { useSmartCheckup } from './components/useSmartCheckup';
import { allEntries } from './model/checkUpResults';

/** Runs a check of the active appliance, and tells for each fault that it can report whether it's there. */
export function SmartCheckUpScreen() {
  const appliance = useApplianceRecord();
  // Also requests the catalogue when the screen mounts. If that request ends with nothing,
  // `isLoading` turns off and the check can still be used.
  const { catalogue, errorsArray, errorCount, thereIsAnError, isLoading } = useSmartCheckup();
  // The run is judged by this time: it has finished once `lastCheckUp` differs from what it was at
  // the start.
  const { stage, start } = useCheckUpRun(appliance?.lastCheckUp);
  const today = useToday();
  // The hooks above have to run before this return, whether there is an appliance or not.
  if (!appliance) return null;

  const title = translate('SMART_CHECK_UP.TITLE');
  // The check needs no catalogue: that only explains the faults.
  if (isLoading && allEntries(catalogue).length === 0)
    return <PageFrame title={title} status="loading" skeleton={<CardsSkeleton />} />;

  // Both layouts use this text: as the description of the result, and as the title of the info row
  // before it.
  const lastCheck = lastCheckText(appliance.lastCheckUp, today, 'SMART_CHECK_UP');
  // This stage has no start button. Another check begins after the screen has been left and opened
  // again, since the stage is local to the mounted screen.
  if (stage === 'finished') {
    // Leaving is the primary button when nothing was found. With a fault, getting help takes that
    // place and this one becomes the ghost button.
    const done = { label: translate('SMART_CHECK_UP.DONE'), onPress: NavigationService.goBack };
    const help = {
      label: translate('SMART_CHECK_UP.GET_HELP'),
      // Goes to the support screen, where the finding can be followed up.
      onPress: () => NavigationService.navigate(Screen.Support),
    };
    return (
      <PageFrame
        title={title}
        buttons={thereIsAnError ? { buttonPrimary: help, buttonGhost: done } : { buttonPrimary: done }}
      >
        <InfoBox.Standalone
          type={thereIsAnError ? 'error' : 'success'}
          title={translate('SMART_CHECK_UP.FOUND', { count: errorCount })}
          description={lastCheck}
        />
        <Results
          catalogue={catalogue}
          errorsArray={errorsArray}
          installationType={appliance.applianceInstallationType}
        />
      </PageFrame>
    );
  }

  // The values of an offline appliance are outdated, so they aren't shown as results.
  const isConnected = appliance.connectionStatus?.category === 'CONNECTED';
  // Looked at before the connection when the drawing's state is chosen. An appliance that goes
  // offline during a run is thus still drawn as working, although the button is disabled by then.
  const isRunning = stage === 'running';
  return (
    <PageFrame
      title={title}
      buttons={{
        buttonPrimary: {
          label: translate('SMART_CHECK_UP.START'),
          isLoading: isRunning,
          isDisabled: !isConnected,
          disabledReason: translate('MAINTENANCE.NOT_NOW.OFFLINE'),
          onPress: start,
        },
      }}
    >
      <Box alignItems="center" gap={12} paddingTop={24}>
        <ApplianceDrawing
          type={appliance.applianceTypeName}
          state={isRunning ? 'working' : isConnected ? 'idle' : 'offline'}
          size={200}
        />
        <Typography variant="title_md" textAlign="center" headingLevel={2}>
          {translate(isRunning ? 'SMART_CHECK_UP.RUNNING' : 'SMART_CHECK_UP.HEADLINE')}
        </Typography>
        <Typography variant="body_md_regular" textAlign="center">
          {translate('SMART_CHECK_UP.INTRODUCTION')}
        </Typography>
      </Box>
      <List.Item>
        <Item.Info
          title={lastCheck}
          leadingIcon={{ iconMonochromeName: appliance.lastCheckUp ? 'icon.cross.check' : 'icon.cross.time' }}
        />
      </List.Item>
    </PageFrame>
  );
}
