import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {InboxTabBar} from './InboxTabBar';
import {getScreens} from './pageTable';
import {getTabStore} from './TabStore';
import {inboxTabs} from './tabs';

const Tab = createBottomTabNavigator();

const renderTabBar = () => <InboxTabBar />;

export const InboxTabs = () => (
  <Tab.Navigator
    id="InboxTabs"
    backBehavior="history"
    initialRouteName={getTabStore().inboxSelectedTab}
    screenOptions={{headerShown: false}}
    tabBar={renderTabBar}
  >
    {getScreens(inboxTabs).map(([name, screen]) => (
      <Tab.Screen key={name} name={name} getComponent={screen} />
    ))}
  </Tab.Navigator>
);
