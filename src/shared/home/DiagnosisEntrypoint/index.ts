export { DiagnosisEntrypoint } from './DiagnosisEntrypoint';
export { DiagnosisEntrypointGenericWrapper } from './DiagnosisEntrypointGenericWrapper';
