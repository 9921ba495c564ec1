export { Stepper, Stepper as StepperWidget } from './Stepper';
