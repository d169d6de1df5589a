export { default } from './PROPERTY_DAILY';
