import { registerRootComponent } from 'expo';
import { AppWrapper } from './src/core/app/AppWrapper';

registerRootComponent(AppWrapper);
