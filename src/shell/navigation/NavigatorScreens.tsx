import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {getStackScreens} from './pageTable';

const Stack = createNativeStackNavigator<Record<string, object | undefined>, 'NavigatorScreens'>();

/** Replacing the whole stack looks like going back. */
export const NavigatorScreens = () => (
  <Stack.Navigator id="NavigatorScreens" initialRouteName="welcome" screenOptions={{animationTypeForReplace: 'pop', headerShown: false}}>
    {getStackScreens().map(([name, screen]) => (
      <Stack.Screen key={name} name={name} getComponent={screen} />
    ))}
  </Stack.Navigator>
);
