// The stand-in's samples `satisfies` the app's shapes, which the app's own project checks. Node's projects reach the
// stand-in too, but can't compile the app behind it.
declare module '@/core/shape' {
  export type Sent<_Shape> = unknown;
}
declare module '@/screens/onboarding/steps/step' {
  export type SentStep<_Shape> = unknown;
}
declare module '@/*';
