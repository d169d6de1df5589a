import { AppRegistry } from 'react-native';
import { CxRoot } from '@/cx/root/CxRoot';

AppRegistry.registerComponent('CX', () => CxRoot);
