export { DiagnosisEntrypoint, type IDiagnosisEntrypoint } from './DiagnosisEntrypoint';
export { DiagnosisEntrypointGenericWrapper } from './DiagnosisEntrypointGenericWrapper';
