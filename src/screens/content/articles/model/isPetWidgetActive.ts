/*
 * Tells whether a widget type is the pet one; undefined gives false.
 */
import { WidgetTypeName } from '@/app/frame/widgets/model/widgetCatalogue';

export const isPetWidgetActive = (widgetType?: string) => widgetType === WidgetTypeName.PET;
