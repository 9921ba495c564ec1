export { widgets } from './long-page';
export { routes } from './routes';
export { installTestBridge } from './testBridge';
