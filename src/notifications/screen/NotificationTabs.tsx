import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {getScreens} from '../../shell/navigation/pageTable';
import {notificationTabs} from '../../shell/navigation/tabs';
import {NotificationTabBar} from './NotificationTabBar';

const Tab = createBottomTabNavigator();

const renderTabBar = () => <NotificationTabBar />;

/** Each tab loads its list, and counts as seen, only when it is first shown. */
export const NotificationTabs = () => (
  <Tab.Navigator
    id="NotificationsTab"
    backBehavior="history"
    initialRouteName="general"
    screenOptions={{headerShown: false}}
    tabBar={renderTabBar}
  >
    {getScreens(notificationTabs).map(([name, screen]) => (
      <Tab.Screen key={name} name={name} getComponent={screen} />
    ))}
  </Tab.Navigator>
);
