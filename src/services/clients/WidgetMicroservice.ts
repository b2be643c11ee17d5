/*
 * Ties the widget endpoints to the 'widget' service and imports the demo's answers only when
 * needed.
 */
import { defineMicroservice } from '../defineMicroservice';
import { widgetEndpoints } from '../model/widgetEndpoints';

export const WidgetMicroservice = defineMicroservice({
  service: 'widget',
  contentType: 'application/json;charset=utf-8',
  endpoints: widgetEndpoints,
  demo: async () => (await import('./WidgetDemoAnswers')).widgetDemoAnswers,
});
