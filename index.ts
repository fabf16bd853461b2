import '@expo/metro-runtime'; // first: phones get a `location` from it, the address that the script came from
import { registerRootComponent } from 'expo';
import { preventAutoHideAsync } from 'expo-splash-screen';
import { AppWrapper } from './src/app/AppWrapper';

// The system's launch screen covers the start until the first screen takes it off.
preventAutoHideAsync().catch(() => {});
registerRootComponent(AppWrapper);
