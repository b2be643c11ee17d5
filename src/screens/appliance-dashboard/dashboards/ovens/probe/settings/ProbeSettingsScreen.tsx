/*
 * Lets the person choose a temperature scale and stores it for one probe. The choice is a draft in
 * local state until save dispatches it, so going back without saving changes nothing in the store.
 */
import { useState } from 'react';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useOpenProbeId } from '../components/useProbe';
import { TempScale } from '../model/Probe';
import { scaleNames } from '../model/temperatures';
import { probeActions, probeSelectors } from '../state/accessoriesSlice';

/** Selects the unit for a probe's temperatures. */
export function ProbeSettingsScreen() {
  // This hook is called even if the route names a probe, since hooks can't be called
  // conditionally. The route's id wins, and the open probe is used only if that is undefined.
  const openId = useOpenProbeId();
  const { activeProbeId: id = openId, onGoBack } = useKuvRoute<'TemperatureScale'>().params;
  const dispatch = useAppDispatch();
  const settings = useAppSelector((state) => probeSelectors.getProbeSettingsOf(state, id));
  // Only the first render's value is taken, so a later change in the store doesn't overwrite the
  // draft.
  const [temperatureScale, setTemperatureScale] = useState(settings.temperatureScale);

  function save() {
    // The reducer replaces the whole settings object, so the other fields have to be copied along.
    dispatch(probeActions.setProbeSettings({ id, settings: { ...settings, temperatureScale } }));
    // Called only after a save, and before the page closes.
    onGoBack?.();
    NavigationService.goBack();
  }

  return (
    <PageFrame
      title={translate('ACCESSORY.PROBE_DASHBOARD_MORE_MENU.TEMPERATURE_SCALE')}
      subtitle={translate('PROBE.SCALE.SUBTITLE')}
      buttons={{ buttonPrimary: { label: translate('BLOCKS.DRAFT.SAVE'), onPress: save } }}
    >
      <List.Item>
        {Object.values(TempScale).map((scale) => (
          <Item.Select
            key={scale}
            title={translate(scaleNames[scale])}
            isSelected={scale === temperatureScale}
            onPress={() => setTemperatureScale(scale)}
          />
        ))}
      </List.Item>
      <InfoBox.Standalone type="suggestion" description={translate('PROBE.SCALE.SUGGESTION')} />
    </PageFrame>
  );
}
