export { RootAppShell } from './RootAppShell';
