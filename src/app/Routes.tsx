import { NavigationContainer } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { countSteps } from '../core/navigation/backPresses';
import { createStack } from '../core/navigation/createStack';
import { navigationRef } from '../core/navigation/Navigation';
import { popBack } from '../core/navigation/popBack';
import { stackLayout } from '../core/navigation/stackLayout';
import { usePushMessages } from './pushMessages';
import { STACK_SCREENS } from './STACK_SCREENS';

const Stack = createStack();

/** The app's one navigation tree. Each screen draws its own header. */
export function Routes() {
  usePushMessages();
  return (
    <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }} onReady={countSteps} onStateChange={countSteps}>
      <Stack.Navigator initialRouteName="Splash" screenOptions={{ headerShown: false }} UNSTABLE_router={popBack} layout={stackLayout}>
        {Object.entries<ComponentType<any>>(STACK_SCREENS).map(([name, component]) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
