import { AppRegistry } from 'react-native';
import { PromoRoot } from '@/promo/root/PromoRoot';

AppRegistry.registerComponent('PROMO', () => PromoRoot);
