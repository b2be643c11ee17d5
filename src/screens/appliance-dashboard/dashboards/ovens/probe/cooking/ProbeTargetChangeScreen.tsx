/*
 * Asks for confirmation before the target of a running cooking is changed. The new target comes
 * with the route in °C, the old one from the cooking in the store, and both are converted only for
 * display. Nothing is changed until the person confirms; keeping the old target just closes the
 * page.
 */
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { ProbePicture } from '../components/ProbePicture';
import { useCooking, useOpenProbeId, useScale, useTemperature } from '../components/useProbe';
import { probeTemperatureText } from '../model/temperatures';
import { getShowInsertProbeStep } from '../state/activeProbe';
import { changeTarget } from '../state/cookings';

/** Confirms a new target temperature during cooking. Shows the old and the new one. */
export function ProbeTargetChangeScreen() {
  const { targetTemperature } = useKuvRoute<'ProbeTargetChange'>().params;
  const dispatch = useAppDispatch();
  const id = useOpenProbeId();
  const scale = useScale(id);
  // Undefined if the cooking has ended while this page is open.
  const current = useCooking(id)?.targetTemperature;
  // Both sides are in °C. A reading of 63 against a new target of 63 already counts as passed.
  // Without a signal the reading counts as -Infinity, so no warning is shown.
  const isPassed = (useTemperature(id) ?? -Infinity) >= targetTemperature;
  // The same selector decides in beginCooking whether the instructions come first.
  const showInsertProbeStep = useAppSelector(getShowInsertProbeStep);

  // The temperature page was replaced by this one, so going back skips it and leads to the page
  // before it.
  function confirm() {
    dispatch(changeTarget(id, targetTemperature));
    NavigationService.goBack();
  }

  return (
    <PageFrame
      title={translate('PROBE.CHANGE.TITLE')}
      isLeftClose
      buttons={{
        buttonPrimary: { label: translate('PROBE.CHANGE.CONFIRM'), onPress: confirm },
        buttonSecondary: { label: translate('PROBE.CHANGE.KEEP'), onPress: NavigationService.goBack },
      }}
    >
      <ProbePicture asset="IMAGES.SP.CHANGE_TARGET" />
      <List.Item>
        <Item.Inline
          title={translate('ACCESSORY.MANUAL_COOKING.CURRENT_TARGET')}
          feedback={probeTemperatureText(current, scale)}
        />
        <Item.Inline
          title={translate('ACCESSORY.MANUAL_COOKING.NEW_TARGET')}
          feedback={probeTemperatureText(targetTemperature, scale)}
        />
      </List.Item>
      {isPassed && <InfoBox.Standalone type="warning" description={translate('PROBE.CHANGE.PASSED')} />}
      {showInsertProbeStep && <InfoBox.Standalone type="suggestion" description={translate('PROBE.CHANGE.LEAVE_IN')} />}
    </PageFrame>
  );
}
