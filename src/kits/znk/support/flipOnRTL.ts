export { flipOnRTL } from '@/platform/ZNKImage';
