export { routes } from './routes';
export { installTestBridge } from './testBridge';
export { widgets } from './widgets';
