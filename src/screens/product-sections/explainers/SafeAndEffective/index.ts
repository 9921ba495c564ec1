export { type ISafeAndEffectiveProps, SafeAndEffective as default } from './SafeAndEffective';
