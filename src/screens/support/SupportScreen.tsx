/*
 * Shows what help there is for the active appliance and leads on to the pages with the details.
 * useHelpLoader fetches, the support slice holds the results, and each row appears once its own
 * data is there. The guide and video pages read the same slice, while tutorials and error codes
 * travel as route parameters. A failed request adds a warning with a retry but doesn't hide what
 * has arrived.
 */
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import type { Appliance } from '@/appliances/model/Appliance';
import { errorCodesInSight, typeInSight } from '@/appliances/model/laundryUnits';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { Guides, Repair, Videos, Walkthroughs } from '@/generated/icons/support';
import { TutorialParamsApplianceHelp } from '@/notifications/model/TutorialParamsApplianceHelp';
import { currentLanguage } from '@/session/configuration/currentLanguage';
import { faultCodesOf } from './appliance-help/model/faults';
import { AppliancePlate } from './components/AppliancePlate';
import { Contacts } from './components/Contacts';
import { LeadingRow } from './components/LeadingRow';
import { ManualRow } from './components/ManualRow';
import { RowsSkeleton } from './components/RowsSkeleton';
import { manualIn } from './model/manualIn';
import { supportSlice } from './state/supportSlice';
import { useHelpLoader } from './useHelpLoader';
import { useTutorialCards } from './useTutorialCards';

const { navigate } = NavigationService;
const { selectors } = supportSlice;

/**
 * The rows have three states. With neither categories nor a failure, a skeleton stands in for
 * them. With categories, even an empty list, they are shown, and [] merely leaves out the guides
 * row. After a failure they are shown as well, so troubleshooting can be reached without any
 * answer from the cloud. The contacts are outside this choice and are there from the start.
 */
function Help({ appliance }: { appliance: Appliance }) {
  const { brand } = useKuvRoute<'Support'>().params;
  // The loader also supplies the code by which the manual is picked below, and the reload that the
  // warning's button calls.
  const { reload, manualCode } = useHelpLoader(appliance, brand);
  // Depends on the app's language as well as on the appliance. Without a match there is no manual
  // row. The link is the row's key, so another manual starts with a fresh row instead of
  // inheriting the state of the last one.
  const manual = manualIn(useAppSelector(selectors.getManuals), manualCode, currentLanguage());
  // Undefined means that no answer has been stored yet, which the skeleton depends on. Defaulting
  // to [] here would show the rows too early.
  const categories = useAppSelector(selectors.getSupportCategories)?.categories;
  const videos = useAppSelector(selectors.getVideoTutorials);
  // These cards carry functions and are passed on as route parameters, not through the store. The
  // list page can't rebuild them by itself.
  const tutorials = useTutorialCards(appliance);
  const hasFailed = useAppSelector(selectors.hasAnyFailed);
  const outsideDemo = useOutsideDemo();
  // Changes only the title of the warning. Being offline doesn't raise the warning unless a
  // request has failed.
  const isOffline = useIsOffline();
  // One list serves both the text and the next page, so they name the same faults. With the codes
  // E1 and E2, the description gets a count of 2 and "E1, E2", and ApplianceHelp receives both
  // codes. An empty list selects the text for no fault.
  const errorCodes = faultCodesOf({ errorCode: errorCodesInSight(appliance) }, typeInSight(appliance));

  return (
    <PageFrame>
      <AppliancePlate appliance={appliance} />
      {hasFailed && (
        <InfoBox.Standalone
          type="warning"
          title={translate(isOffline ? 'DS.PAGE.OFFLINE_TITLE' : 'SUPPORT.INCOMPLETE_TITLE')}
          description={translate('SUPPORT.INCOMPLETE_DESCRIPTION')}
          button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: reload }}
        />
      )}
      {!categories && !hasFailed ? (
        <RowsSkeleton />
      ) : (
        <List.Item>
          <LeadingRow
            icon={Repair}
            title={translate('GLOBALS.GENERAL.TROUBLESHOOTING')}
            description={
              errorCodes.length > 0
                ? translate('SUPPORT.FAULT_DESCRIPTION', { count: errorCodes.length, codes: errorCodes.join(', ') })
                : translate('SUPPORT.NO_FAULT_DESCRIPTION')
            }
            onPress={() =>
              navigate(Screen.ApplianceHelp, {
                tutorial: TutorialParamsApplianceHelp.TROUBLESHOOTING,
                errorCode: errorCodes,
              })
            }
            testID="troubleshooting"
          />
          {appliance.applianceTypeName === 'MW' && (
            <LeadingRow
              icon="icon.cross.help"
              title={translate('MW.TROUBLESHOOTING.TITLE')}
              description={translate('MW.TROUBLESHOOTING.DESCRIPTION')}
              onPress={() => navigate('MicrowaveTroubleshootingScreen')}
              testID="common-problems"
            />
          )}
          {manual && <ManualRow key={manual.link} manual={manual} />}
          {!!categories?.length && (
            <LeadingRow
              icon={Guides}
              title={translate('SUPPORT.GUIDES.TITLE')}
              description={translate('SUPPORT.GUIDES.DESCRIPTION')}
              onPress={() => navigate('ConnectionsManagement', { brand })}
              testID="guides"
            />
          )}
          {!!videos?.length && (
            <LeadingRow
              icon={Videos}
              title={translate('SUPPORT.VIDEO_TUTORIALS_TITLE')}
              description={translate('SUPPORT.VIDEO_TUTORIALS_DESCRIPTION')}
              onPress={() => navigate('VideoTutorials')}
              testID="videos"
            />
          )}
          {tutorials.length > 0 && (
            <LeadingRow
              icon={Walkthroughs}
              title={translate('SUPPORT.TUTORIAL_LIST.HEADER')}
              description={translate('SUPPORT.TUTORIAL_LIST.DESCRIPTION')}
              onPress={() => navigate('SupportTutorialList', { supportTemplateData: tutorials })}
              testID="tutorials"
            />
          )}
        </List.Item>
      )}
      <Contacts>
        <LeadingRow
          icon="icon.cross.desk-service"
          title={translate('SUPPORT.HAND_OVER.TITLE')}
          description={translate('SUPPORT.HAND_OVER.DESCRIPTION')}
          onPress={() => outsideDemo(() => navigate('ProblemAnalysis', { macAddress: appliance.macAddress }))}
          testID="hand-over"
        />
      </Contacts>
    </PageFrame>
  );
}

/** Manual, guides, videos, tutorials and contacts, as far as the active appliance has them. */
export function SupportScreen() {
  const appliance = useAppSelector(appliancesSlice.selectors.getActiveAppliance);
  // Help is a component of its own because its hooks need an appliance, and hooks can't be skipped
  // conditionally. It has no key, so when another appliance becomes active the same instance goes
  // on with a new prop.
  return appliance && <Help appliance={appliance} />;
}
