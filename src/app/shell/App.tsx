import { NavigationContainer, type NavigationContainerRef } from '@react-navigation/native';
import { StatusBar } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { DesignSystemProvider } from '@/_shared/design-system/components/DesignSystemProvider';
import { GeneralFullSpinnerView } from '@/_shared/kuv-ui/components/loader/GeneralFullSpinnerView';
import { AuthProvider } from '@/account/AuthProvider';
import { ErrorBoundary } from '@/app/core/ErrorBoundary';
import { NavigationService, type RouteParams } from '@/app/core/NavigationService';
import { startDeepLinks } from '@/app/frame/deep-links/startDeepLinks';
import { routeChanged } from '@/app/frame/navigation/routeTracking';
import { NotificationProvider } from '@/notifications/NotificationProvider';
import { TutorialsProvider } from '@/screens/content/tutorials/TutorialsProvider';
import { backButton } from '@/platform/back-button/backButton';
import { GestureRoot } from './GestureRoot';
import { MainView } from './MainView';
import { openApp, quickOpening, store } from './start';

const navRef = (reference: NavigationContainerRef<Record<string, RouteParams | undefined>> | null) => {
  if (!reference) return;
  NavigationService.setTopLevelNavigator(reference);
  reference.addListener('state', () => backButton.follow(reference.canGoBack(), NavigationService.goBack));
  startDeepLinks();
};

export function App() {
  return (
    <ErrorBoundary>
      <Provider store={store as never}>
        <AuthProvider open={openApp} quickly={quickOpening}>
          <DesignSystemProvider>
            <TutorialsProvider>
              <NavigationContainer ref={navRef} onStateChange={routeChanged}>
                <StatusBar barStyle="dark-content" />
                <GeneralFullSpinnerView />
                <GestureRoot>
                  <SafeAreaProvider>
                    <NotificationProvider>
                      <MainView />
                    </NotificationProvider>
                  </SafeAreaProvider>
                </GestureRoot>
              </NavigationContainer>
            </TutorialsProvider>
          </DesignSystemProvider>
        </AuthProvider>
      </Provider>
    </ErrorBoundary>
  );
}
