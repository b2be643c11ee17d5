/*
 * Builds the root of the app: the providers around the main view, and the wiring that starts once
 * navigation exists. The store and the opening steps come from the start module. When the
 * navigation container hands over its reference, the back button, page tracking and deep links are
 * attached to it, so none of them runs before there is a navigator.
 */
import { NavigationContainer } from '@react-navigation/native';
import { StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { GestureRoot } from '@/_shared/design-system/components/overlay/GestureRoot';
import { TapShield } from '@/_shared/design-system/components/taps/TapShield';
import { GeneralFullSpinnerView } from '@/_shared/kuv-ui/components/loader/GeneralFullSpinnerView';
import { AuthProvider } from '@/account/session/AuthProvider';
import { ErrorBoundary } from '@/app/core/ErrorBoundary';
import { NavigationService, type Navigator } from '@/app/core/NavigationService';
import { startDeepLinks } from '@/session/deep-links/startDeepLinks';
import { countBack } from '@/app/frame/navigation/model/routes';
import { routeChanged } from '@/app/frame/navigation/routeTracking';
import { NotificationProvider } from '@/notifications/NotificationProvider';
import { TutorialsProvider } from '@/app/frame/tutorials/TutorialsProvider';
import { backButton } from '@/platform/back-button/backButton';
import { keepRunning } from '@/platform/errors/keepRunning';
import { followPages } from '@/platform/page-focus/followPages';
import { AppDesign } from './AppDesign';
import { MainView } from './MainView';
import { SafeArea } from './SafeArea';
import { openApp, quickOpening, store } from './start';

/**
 * Defined outside the component so that it stays the same function. React calls a new ref function
 * after every render, which would add the listeners again and again.
 */
const navRef = (reference: Navigator | null) => {
  // React passes null when the container is removed.
  if (!reference) return;
  // Comes first, because going back and opening links need the navigator to be known.
  NavigationService.setTopLevelNavigator(reference);
  keepRunning();
  // The way back is counted anew from the root state after each navigation, so the back button
  // keeps up with the pages.
  reference.addListener('state', () =>
    backButton.follow(countBack(reference.getRootState()), NavigationService.goBack),
  );
  followPages(reference);
  // End-to-end tests on the development server set this to get the URLs of a production build.
  if (__DEV__ && !('KUV_LINKS_ONLY' in globalThis)) {
    // Loaded on demand, so a production build doesn't run it. Deep links are handed over as a
    // function here instead of being started directly.
    void import('./routesByAddress').then(({ openRoutesByAddress }) => openRoutesByAddress(reference, startDeepLinks));
  } else startDeepLinks();
};

export function App() {
  // The order of nesting matters. The error boundary is outermost to catch what fails while
  // rendering below it, and the store surrounds the providers that may read it. The tap shield
  // comes after the safe area, since later siblings are drawn on top.
  return (
    <ErrorBoundary>
      <Provider store={store as never}>
        <AuthProvider open={openApp} quickly={quickOpening}>
          <AppDesign>
            <TutorialsProvider>
              <NavigationContainer ref={navRef} onStateChange={routeChanged} documentTitle={{ enabled: false }}>
                <StatusBar barStyle="dark-content" />
                <GeneralFullSpinnerView />
                <GestureRoot>
                  <SafeArea>
                    <NotificationProvider>
                      <MainView />
                    </NotificationProvider>
                  </SafeArea>
                  <TapShield />
                </GestureRoot>
              </NavigationContainer>
            </TutorialsProvider>
          </AppDesign>
        </AuthProvider>
      </Provider>
    </ErrorBoundary>
  );
}
