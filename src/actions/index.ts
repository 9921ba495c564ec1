export type { ActionData, IActionTable } from './actionTable';
export { goBack } from './goBack';
export { actions } from './groups';
export type { IEndpointAnswer } from './groups/endpoint';
export { routeBehindLogin } from './routeBehindLogin';
export { useAppActions } from './useAppActions';
export { useEventSwitch } from './useEventSwitch';
export { useFaqs } from './useFaqs';
export { type IGenericAction, useGenericActions } from './useGenericActions';
