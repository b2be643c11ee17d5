import { NavigationContainer, type NavigationContainerRef } from '@react-navigation/native';
import { useEffect, useState, type ReactNode } from 'react';
import { StatusBar } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { DesignSystemProvider } from '@/_shared/design-system/components/DesignSystemProvider';
import { FullScreenLoader } from '@/_shared/kuv-ui/components/loader/FullScreenLoader';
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
import { restored, store } from './start';

/** Keeps the screens away until the stored state is back in the store. */
function PersistenceGate({ children }: { children: ReactNode }) {
  const [isRestored, setIsRestored] = useState(false);
  useEffect(() => {
    void restored.then(() => setIsRestored(true));
  }, []);
  return isRestored ? children : <FullScreenLoader isLoading noModal logoOnly />;
}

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
        <PersistenceGate>
          <DesignSystemProvider>
            <TutorialsProvider>
              <NavigationContainer ref={navRef} onStateChange={routeChanged}>
                <StatusBar barStyle="dark-content" />
                <GeneralFullSpinnerView />
                <GestureRoot>
                  <SafeAreaProvider>
                    <NotificationProvider>
                      <AuthProvider>
                        <MainView />
                      </AuthProvider>
                    </NotificationProvider>
                  </SafeAreaProvider>
                </GestureRoot>
              </NavigationContainer>
            </TutorialsProvider>
          </DesignSystemProvider>
        </PersistenceGate>
      </Provider>
    </ErrorBoundary>
  );
}
