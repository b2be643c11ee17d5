/*
 * Shows the page for a probe search that found nothing: a picture, two numbered hints and two
 * buttons. The primary button starts a new search by way of the navigation history, and the
 * secondary one opens the troubleshooting page. The page keeps no state of its own.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { ProgressStepper } from '@/_shared/design-system/components/page/ProgressStepper';
import { MultiStepFlow } from '@/_shared/kuv-ui/components/flows/MultiStepFlow';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { ProbePage } from '../components/ProbePage';
import { ProbePicture } from '../components/ProbePicture';

const progress = { variant: 'discrete', currentStep: 0, steps: 2, currentProgress: 100 } as const;
/**
 * The order counts, as each key's place gives its label: the first is shown as 1, the second as 2.
 */
const solutions = ['ACCESSORY.PAIRING.SOLUTION_STEP_1', 'ACCESSORY.PAIRING.SOLUTION_STEP_2'];

/** Removes the previous search from the history, so that going back leaves the flow. */
function searchAgain() {
  // The history goes from [search, this page] to [search] and then to [new search]. Without the
  // step back, the replace would swap only this page and leave the old search below the new one.
  if (NavigationService.isOpen('BleRadarAccessory')) NavigationService.goBack();
  NavigationService.replace('BleRadarAccessory');
}

export function BleRadarAccessoryNotFoundScreen() {
  return (
    <ProbePage title="PROBE.PAIRING.TITLE" drawerContentType="STANDALONE_PROBE_ERROR">
      <ProgressStepper {...progress} />
      <MultiStepFlow
        subtitle={translate('ACCESSORY.PAIRING.NOT_FOUND')}
        description={translate('ACCESSORY.PAIRING.NOT_FOUND_SUBTITLE')}
        stickyBottomPrimary={{
          label: translate('GLOBALS.GENERAL.TRY_AGAIN'),
          variant: 'primaryNeutral',
          onPress: searchAgain,
        }}
        stickyBottomSecondary={{
          label: translate('PROBE.GET_HELP'),
          onPress: () => NavigationService.navigate('TroubleshootingSP'),
        }}
      >
        <ProbePicture asset="IMAGES.SP.RANGE" />
        <List.Step>
          {solutions.map((key, place) => (
            <Item.Step key={key} step={{ label: String(place + 1) }} description={translate(key)} />
          ))}
        </List.Step>
      </MultiStepFlow>
    </ProbePage>
  );
}
