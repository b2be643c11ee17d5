/*
 * Shows the page that the accessibility configuration names in a web view, under a translated
 * title and with an action that goes back.
 */
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { configSlice } from '@/services/configuration/state/configSlice';
import { Webview } from '../components/Webview';

/** What the maker says about the accessibility of its products. */
export function AccessibilityWebviewScreen() {
  // Without a configuration or a url, `uri` is an empty string, not undefined.
  const uri = useAppSelector(configSlice.selectors.getAccessibilityBoxInfoConfig)?.url ?? '';
  const title = translate('GENERAL_SETTINGS.ACCESSIBILITY.TITLE');
  return <Webview navigationTopBar={{ title, rightAction: NavigationService.goBack }} webview={{ source: { uri } }} />;
}
