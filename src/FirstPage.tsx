import {Text, View} from 'react-native';
export const FirstPage = () => (<View style={{flex: 1, alignItems: 'center', justifyContent: 'center'}}><Text>Vontera</Text></View>);
