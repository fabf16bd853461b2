import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { useSelector } from '../../core/store/hooks';
import { RootView } from '../../theme/controls/RootView';
import { useLook } from '../../theme/useLook';
import { KCAll } from './KCAll';
import { KCTopBar } from './KCTopBar';
import { BlogsList } from './lists/BlogsList';
import { knowledgeCentreRoutes } from './routes';

const Tab = createBottomTabNavigator();

/** What the distributor publishes: an overview, and a list of each category. */
export function KnowledgeCenter() {
  const { theme } = useLook();
  const categories = useSelector(({ Blacklist }) => Blacklist.KCCategories);
  useEffect(() => void knowledgeCentreRoutes.Blog.preload().catch(() => {}), []); // opening it tries again

  return (
    <RootView>
      <Tab.Navigator
        initialRouteName="KCAll"
        screenOptions={{ headerShown: false, tabBarPosition: 'top', sceneStyle: { backgroundColor: theme.backgroundColor } }}
        tabBar={props => <KCTopBar {...props} />}>
        <Tab.Screen name="KCAll" component={KCAll} />
        {categories.map(({ path }) => (
          <Tab.Screen key={path} name={path} component={BlogsList} />
        ))}
      </Tab.Navigator>
    </RootView>
  );
}
