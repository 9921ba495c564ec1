export { DiagnosisEntrypoint as default, type IDiagnosisEntrypoint } from './DiagnosisEntrypoint';
export { DiagnosisEntrypointGenericWrapper } from './DiagnosisEntrypointGenericWrapper';
