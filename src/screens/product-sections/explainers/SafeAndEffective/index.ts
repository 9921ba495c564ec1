export { SafeAndEffective as default } from './SafeAndEffective';
