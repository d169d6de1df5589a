import './standInHost';
import '@/packages/shared';
