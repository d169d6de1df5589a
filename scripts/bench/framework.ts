import { AppRegistry, View } from 'react-native';

AppRegistry.registerComponent('Empty', () => View);
