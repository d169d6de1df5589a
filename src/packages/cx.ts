import { AppRegistry, LogBox } from 'react-native';
import { CxRoot } from '@/cx/root/CxRoot';

// A page hands functions to its header through its parameters, which are never saved.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

AppRegistry.registerComponent('CX', () => CxRoot);
