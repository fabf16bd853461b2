import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { usePushMessages } from '../app/pushMessages';
import { navigationRef } from './Navigation';
import { popBack } from './popBack';
import { STACK_SCREENS } from './STACK_SCREENS';

const Stack = createNativeStackNavigator();

/** The app's one navigation tree. Each screen draws its own header. */
export function Routes() {
  usePushMessages();
  return (
    <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
      <Stack.Navigator initialRouteName="Splash" screenOptions={{ headerShown: false }} UNSTABLE_router={popBack}>
        {Object.entries(STACK_SCREENS).map(([name, component]) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
