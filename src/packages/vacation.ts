import { AppRegistry } from 'react-native';
import { VacationRoot } from '@/vacation/root/VacationRoot';

AppRegistry.registerComponent('VACATION', () => VacationRoot);
