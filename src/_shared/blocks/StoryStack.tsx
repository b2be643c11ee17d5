/*
 * Puts a story's content on top of a real navigation stack, so that going back from it leads
 * somewhere. One list of routes serves as the initial state and as the source of the screens,
 * which keeps their names in agreement. The container's ref is handed to NavigationService.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';

const Stack = createNativeStackNavigator();
/**
 * The last route is the one in front: going back from "Story" shows "Before", then "First".
 */
const initialState = { routes: [{ name: 'First' }, { name: 'Before' }, { name: 'Story' }] };

/** For stories: a stack with two pages, "First" and "Before", below the story's own. */
export const StoryStack = ({ children }: { children: ReactNode }) => (
  <Box flex={1} margin={-16}>
    <NavigationContainer ref={NavigationService.setTopLevelNavigator} initialState={initialState}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        {initialState.routes.map(({ name }) => (
          <Stack.Screen key={name} name={name}>
            {() => (name === 'Story' ? children : <Typography variant="title_lg">{name}</Typography>)}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  </Box>
);
