export { AskForConfirmation } from './AskForConfirmation';
