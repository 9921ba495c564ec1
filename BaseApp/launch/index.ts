export { BaseApp } from './BaseApp';
export { startApp } from './start';
