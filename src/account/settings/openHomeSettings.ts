import { hasRoute } from '@/app/frame/navigation/hasRoute';
import { homeSettings } from './model/homeSettings';

/** The settings whose pages the app has. */
export const openHomeSettings = () => homeSettings.filter(({ route }) => hasRoute(route));
