export { getAppIconModule } from './appIcon';
