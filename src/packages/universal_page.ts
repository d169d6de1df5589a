import { AppRegistry } from 'react-native';
import { UniversalPageRoot } from '@/universal_page/UniversalPageRoot';

AppRegistry.registerComponent('UNIVERSAL_PAGE', () => UniversalPageRoot);
