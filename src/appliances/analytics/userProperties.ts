import { getStore } from '@/app/core/storeHandle';
import { appliancesSlice } from '../state/appliancesSlice';
import type { HubWidget } from '@/services/model/records/HubWidget';
import { WidgetTypeName } from '@/app/frame/widgets/model/widgetCatalogue';
import { HttpService } from '@/services/HttpService';
import { mixpanel } from '@/app/frame/analytics/MixpanelService';
import { MixpanelUserProperties as Property } from '@/app/frame/analytics/model/vocabulary';

/** Sets a property of the person who uses the app. In the demo nothing is set. */
export function setUserProperty(name: keyof typeof Property, value: unknown) {
  if (!HttpService.getInstance().getIsDemoMode()) mixpanel.setUserProperty(Property[name], value);
}

/** Which appliances the person has. Pets stand among them, but have no type or model. */
export function updateMpEnrolledUserProps() {
  const all = Object.values(appliancesSlice.selectors.getAppliances(getStore().getState()));
  const appliances = all.filter(({ applianceTypeName }) => (applianceTypeName as string) !== WidgetTypeName.PET);
  setUserProperty('APPLIANCE_TYPE_ENROLLED', [...new Set(appliances.map((known) => known.applianceTypeName))]);
  setUserProperty('APPLIANCE_NUMBER_ENROLLED', all.length);
  setUserProperty(
    'APPLIANCE_MODEL_ENROLLED',
    appliances.map(({ modelName }) => modelName),
  );
}

/** Which widgets the person has switched on. */
export function updateMpWidgetsUserProperties(widgets: readonly HubWidget[]) {
  const activated = widgets.filter((widget) => !widget.default);
  setUserProperty('WIDGET_NUMBER_ACTIVATED', activated.length);
  setUserProperty(
    'WIDGET_TYPE_ACTIVATED',
    activated.map(({ name }) => name),
  );
}
