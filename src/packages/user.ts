import { AppRegistry } from 'react-native';
import { UserRoot } from '@/user/explore/root/UserRoot';

AppRegistry.registerComponent('USER', () => UserRoot);
