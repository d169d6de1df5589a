import { AppRegistry } from 'react-native';
import { SurveyRoot } from '@/survey/root/SurveyRoot';

AppRegistry.registerComponent('SURVEY', () => SurveyRoot);
