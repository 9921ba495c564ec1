import { API_URL } from '@/config/apiUrl';
import { appAction } from '@/core/actions';
import { list, orElse, record } from '@/core/shape';
import { type IFetch, useFetch } from '@/widgets/data';

export const postFlow = record({ sequence: orElse(list(appAction), []) });

interface IPostFlowOptions extends Omit<IFetch, 'queryKey' | 'url' | 'disabled'> {
  flowId?: string;
  enabled?: boolean;
}

/** What the back end wants to happen after a flow, as app actions. */
export function usePostFlowAction({ flowId = '', enabled = false, ...options }: IPostFlowOptions) {
  const { data, isLoading, error, isError, refetch } = useFetch({
    ...options,
    queryKey: 'post-flow-action',
    url: API_URL.POST_FLOW_SEQUENCE(flowId),
    disabled: !flowId || !enabled,
  });
  // An answer without a body has no steps.
  const body = data && (postFlow(data.data) ?? { sequence: [] });
  return [{ data: body, isLoading, error, isError }, { refetch }] as const;
}
